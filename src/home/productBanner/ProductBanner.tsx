import { StyleSheet, View } from 'react-native';
import Touchable from '../../components/elements/Touchable';
import Carousel from '../../components/lists/Carousel';
import Picture from '../../components/pictures/Picture';
import HomePagePlaceholder from '../../components/skeletons/HomePagePlaceholder';
import { bannerPicture } from '../../core/shop/bannerPicture';
import { useBanners } from '../../core/shop/loads';
import { useActivePayment } from '../../core/store/hooks';
import { AnalyticTrackingParams } from '../../foundation/constants/analyticParams';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { arrayFormat } from '../../foundation/formats/lists';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { useFailedPictures } from '../cardParts/useFailedPictures';
import { openBanner } from './openBanner';

const TURN_MS = 5000;

/** What the service advertises at the moment, turning by itself. */
export default function ProductBanner() {
  const { language } = useTexts();
  const { Common } = useTheme();
  const isPaying = useActivePayment();
  const { content: all = [], isLoading } = useBanners();
  const { isLoadable, onFailed } = useFailedPictures<string>(all);
  const banners = all
    .filter(({ display_positions }) => arrayFormat(display_positions).includes('home_page'))
    .map((banner) => ({ banner, picture: bannerPicture(banner, language) }))
    .filter(({ picture }) => isLoadable(picture));

  if (!isPaying) return <View style={styles.gap} />;
  if (!banners.length) return isLoading ? <HomePagePlaceholder.ProductBanner /> : null;
  return (
    <Carousel
      items={banners}
      renderItem={({ banner, picture }) => (
        <Touchable
          style={[Common.shadowReport, styles.card]}
          onPress={() => openBanner(banner)}
          eventName={AnalyticTracking.shop.CLICK_BANNER_SHOP}
          eventParams={AnalyticTrackingParams.ShopScreen.onClickBanner(banner)}
          accessibilityLabel={banner.name}
          testID={`banner-${banner.id}`}
        >
          <Picture source={picture} style={styles.picture} contentFit="fill" onError={() => onFailed(picture)} />
        </Touchable>
      )}
      slideWidth={percentOfWidth(93)}
      loop
      autoplay={TURN_MS}
      style={styles.row}
    />
  );
}

const ROOM = scale(10);

const styles = StyleSheet.create({
  gap: { height: 20 },
  // The room for the shadows is none between the cards
  row: { marginTop: -ROOM, marginBottom: scale(30) - ROOM },
  card: { alignSelf: 'center', marginVertical: ROOM, borderRadius: 8, backgroundColor: Colors.white },
  picture: { width: percentOfWidth(90), height: percentOfWidth(45), borderRadius: 8 },
});
