import HomePagePlaceholder from '../../components/skeletons/HomePagePlaceholder';

/** What every user has on the home page, whichever it is. */
export default function HomeLoading() {
  return (
    <>
      <HomePagePlaceholder.HeaderView />
      <CardsLoading />
    </>
  );
}

/** The same without the greeting. */
export function CardsLoading() {
  return (
    <>
      <HomePagePlaceholder.ListCardReport />
      <HomePagePlaceholder.ProductBanner />
    </>
  );
}
