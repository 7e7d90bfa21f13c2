import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Touchable from '../../components/elements/Touchable';
import Carousel from '../../components/lists/Carousel';
import PageDots from '../../components/lists/PageDots';
import HomePagePlaceholder from '../../components/skeletons/HomePagePlaceholder';
import OfferBanner from '../../components/vouchers/OfferBanner';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useActivePayment, useAppSelector, useCanAccessFeature } from '../../core/store/hooks';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useFailedPictures } from '../cardParts/useFailedPictures';
import { isNewHome } from '../homePage/conditions';

interface Slide {
  route: 'VoucherScreen' | 'ReferralScreen';
  offer: 'code' | 'referral';
  /** Absent: the client's own. */
  picture?: string;
}

const TURN_MS = 5000;

function Banner({ route, onFailed, ...slide }: Slide & { onFailed: (picture: Slide['picture']) => void }) {
  return (
    <Touchable style={styles.banner} onPress={() => NavigationHelper.navigate(route)} testID={`banner-${route}`}>
      <OfferBanner {...slide} onError={() => onFailed(slide.picture)} />
    </Touchable>
  );
}

/** The way to the user's vouchers, and to the referral programme while it runs. */
export default function VoucherBanner() {
  const [shown, setShown] = useState(0);
  const config = useAppSelector(({ global }) => global.configData.global_config);
  const isPaying = useActivePayment();
  const isNew = useAppSelector(isNewHome);
  const mayRefer = useCanAccessFeature(USER_PEMISSION.ACCESS_NEW_REFERRAL);

  const { isLoadable, onFailed } = useFailedPictures<Slide['picture']>(config);

  if (config && Object.keys(config).length === 0) return <HomePagePlaceholder.ShareReceiveBanner />;
  if (!isPaying) return null;

  const offers: Slide[] = [{ route: 'VoucherScreen', offer: 'code', picture: config?.voucher_banner }];
  if (config?.enable_share_and_receive && mayRefer) {
    offers.push({ route: 'ReferralScreen', offer: 'referral', picture: config.share_and_receive_section_banner });
  }
  const slides = offers.filter(({ picture }) => !picture || isLoadable(picture));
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
  banner: { alignSelf: 'center', width: percentOfWidth(89.33) },
  dots: { marginTop: scale(10) },
});
