import { useState } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Touchable from '../../components/elements/Touchable';
import Carousel from '../../components/lists/Carousel';
import PageDots from '../../components/lists/PageDots';
import Picture from '../../components/pictures/Picture';
import HomePagePlaceholder from '../../components/skeletons/HomePagePlaceholder';
import { packagedBanners } from '../../components/vouchers/packagedBanners';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useActivePayment, useAppSelector, useCanAccessFeature } from '../../core/store/hooks';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import type { TextKey } from '../../foundation/texts/keys';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useFailedPictures } from '../cardParts/useFailedPictures';
import { isNewHome } from '../homePage/conditions';

interface Slide {
  route: 'VoucherScreen' | 'ReferralScreen';
  /** For screen readers: the words are part of the picture. */
  label: TextKey;
  picture: ImageSourcePropType | string;
}

const TURN_MS = 5000;

function Banner({ route, label, picture, onFailed }: Slide & { onFailed: (picture: Slide['picture']) => void }) {
  const { t } = useTexts();
  return (
    <Touchable
      style={styles.banner}
      onPress={() => NavigationHelper.navigate(route)}
      accessibilityLabel={t(label)}
      testID={`banner-${route}`}
    >
      <Picture source={picture} style={styles.picture} contentFit="fill" onError={() => onFailed(picture)} />
    </Touchable>
  );
}

/** The way to the user's vouchers, and to the referral programme while it runs. */
export default function VoucherBanner() {
  const { language } = useTexts();
  const [shown, setShown] = useState(0);
  const config = useAppSelector(({ global }) => global.configData.global_config);
  const isPaying = useActivePayment();
  const isNew = useAppSelector(isNewHome);
  const mayRefer = useCanAccessFeature(USER_PEMISSION.ACCESS_NEW_REFERRAL);

  const { isLoadable, onFailed } = useFailedPictures<Slide['picture']>(config);

  if (config && Object.keys(config).length === 0) return <HomePagePlaceholder.ShareReceiveBanner />;
  if (!isPaying) return null;

  const packaged = packagedBanners(language);
  const offers: Slide[] = [
    { route: 'VoucherScreen', label: 'vouchers', picture: config?.voucher_banner || packaged.codes },
  ];
  if (config?.enable_share_and_receive && mayRefer) {
    const picture = config.share_and_receive_section_banner || packaged.sharing;
    offers.push({ route: 'ReferralScreen', label: 'referral', picture });
  }
  const slides = offers.filter(({ picture }) => isLoadable(picture));
  if (!slides.length) return null;

  if (!isNew) {
    return (
      <View style={styles.column}>
        {slides.map((slide) => (
          <Banner key={slide.route} {...slide} onFailed={onFailed} />
        ))}
      </View>
    );
  }
  return (
    <View style={styles.section}>
      <Carousel
        items={slides}
        renderItem={(slide) => <Banner {...slide} onFailed={onFailed} />}
        loop
        autoplay={TURN_MS}
        onChange={setShown}
      />
      <PageDots count={slides.length} active={shown} style={styles.dots} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: scale(30) },
  column: { gap: scale(15), marginTop: scale(10), marginBottom: scale(30) },
  banner: { alignSelf: 'center' },
  picture: { width: percentOfWidth(89.33), height: percentOfWidth(26.67), borderRadius: 8 },
  dots: { marginTop: scale(10) },
});
