import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';
import { Dimens } from '../../foundation/theme/Dimens';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth } from '../../foundation/theme/sizes';
import { useIsConnected } from '../../platform/network/useIsConnected';
import Text from '../elements/Text';
import { useTransitionEnd } from './useTransitionEnd';

interface Placing {
  /** Places the banner just under the navigation bar. */
  paddingHeader?: boolean;
  /** Its distance from the top otherwise. */
  marginTopDimen?: number;
}

/** How high the banner is below a bar. A page with a headline there moves down by it. */
const BANNER_HEIGHT = 50;

interface StripProps extends Placing {
  /** It has a place of its own, and covers nothing. */
  isInFlow?: boolean;
}

/** Says that the device is offline. Always there, though hidden: its picture couldn't be fetched once that is so. */
export function ConnectionStrip({ isInFlow = false, paddingHeader = false, marginTopDimen = 0 }: StripProps) {
  const { t } = useTexts();
  const isConnected = useIsConnected();
  const hasArrived = useTransitionEnd();
  const place = isInFlow ? styles.inFlow : paddingHeader ? styles.underBar : { top: marginTopDimen };
  return (
    <View
      style={[styles.banner, place, (isConnected || !hasArrived) && styles.hidden]}
      role="alert"
      testID="no-connection"
    >
      <Image source={Images.IC_CAUTION} />
      <Text style={GlobalStyles.txtConnect}>{t('no_internet')}</Text>
    </View>
  );
}

/** A white screen that says when the device is offline. */
export default function Wrapper({ children, ...placing }: Placing & { children?: ReactNode }) {
  return (
    <View style={styles.screen}>
      {children}
      <ConnectionStrip {...placing} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  banner: {
    position: 'absolute',
    width: Dimens.screenWidth,
    backgroundColor: '#434343',
    flexDirection: 'row',
    alignItems: 'center',
    // Keeps the text clear of the system's own bar
    paddingTop: Dimens.navBarPaddingTop + 5,
    paddingBottom: 15,
    paddingHorizontal: percentOfWidth(6.67),
  },
  hidden: { display: 'none' },
  inFlow: { position: 'relative', minHeight: BANNER_HEIGHT, paddingTop: 15 },
  underBar: { top: Dimens.navBarHeight, minHeight: BANNER_HEIGHT, paddingTop: 15 },
});
