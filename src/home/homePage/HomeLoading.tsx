import HomePagePlaceholder from '../../components/skeletons/HomePagePlaceholder';

/** What every user has on the home page, whichever it is. */
export default function HomeLoading() {
  return (
    <>
      <HomePagePlaceholder.HeaderView />
      <HomePagePlaceholder.ListCardReport />
      <HomePagePlaceholder.ProductBanner />
    </>
  );
}
