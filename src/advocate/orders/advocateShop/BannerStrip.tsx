import { StyleSheet } from 'react-native';
import Touchable from '../../../components/elements/Touchable';
import CardRow from '../../../components/lists/CardRow';
import Picture from '../../../components/pictures/Picture';
import { Fading, Media } from '../../../components/skeletons/blocks';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { bannerPicture } from '../../../core/shop/bannerPicture';
import { useBanners } from '../../../core/shop/loads';
import type { Banner } from '../../../core/shop/records';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { openExternal } from '../../../platform/openExternal';
import { TILE_SIDE } from '../../../shop/categories/TileRow';

/** Opens the first of what the banner names. */
function open({ test_category, page_link, product }: Banner): void {
  if (test_category) NavigationHelper.navigate('ShopDetailScreen', { serviceItem: test_category });
  else if (page_link) openExternal(page_link);
  else if (product) NavigationHelper.navigate('NewShopDetailScreen', { serviceItem: product });
}

/** What the service advertises at the moment. */
export default function BannerStrip() {
  const { language } = useTexts();
  const { content: banners = [], isLoading } = useBanners();
  // What stands below keeps its place when they come
  if (isLoading) {
    return (
      <Fading style={[styles.row, styles.loading]}>
        <Media style={styles.place} />
      </Fading>
    );
  }
  if (banners.length === 0) return null;
  return (
    <CardRow
      items={banners}
      cardWidth={WIDTH + GAP}
      side={TILE_SIDE}
      style={styles.row}
      renderItem={(banner) => (
        <Touchable
          key={banner.id}
          style={[styles.place, styles.banner]}
          onPress={() => open(banner)}
          accessibilityLabel={banner.name}
          eventName={AnalyticTracking.shop.CLICK_BANNER_SHOP}
          testID={`banner-${banner.id}`}
        >
          <Picture source={bannerPicture(banner, language)} style={styles.picture} contentFit="fill" />
        </Touchable>
      )}
    />
  );
}

const WIDTH = percentOfWidth(84);
const GAP = scale(12);
/** The service sends pictures of this shape. */
const HEIGHT = (WIDTH * 132) / 315;

const styles = StyleSheet.create({
  row: { marginTop: scale(16) },
  loading: { paddingLeft: TILE_SIDE },
  place: { width: WIDTH, height: HEIGHT, marginRight: GAP, borderRadius: scale(10) },
  banner: { overflow: 'hidden', backgroundColor: themeColors.brilliantWhite },
  picture: { width: '100%', height: HEIGHT },
});
