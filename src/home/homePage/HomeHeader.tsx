import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useOneByOne } from '../../components/lists/useOneByOne';
import { useAppSelector, useCanAccessFeature } from '../../core/store/hooks';
import { hasWallets } from '../../core/wallet/loads';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { isHomeReady, isNewHome, isWaiting } from './conditions';
import { CardsLoading } from './HomeLoading';
import { shownRows } from './homeRows';
import RowBoundary from './RowBoundary';
import { useStanding } from './useStanding';

/** The picture behind the first cards. */
function Background() {
  const isNew = useAppSelector(isNewHome);
  const isWaitingForReport = useAppSelector(isWaiting);
  const mayOpenWallets = useCanAccessFeature(USER_PEMISSION.ACCESS_GENE_WALLET);
  const isOwner = useAppSelector(hasWallets);

  if (isNew && isWaitingForReport) return <View style={styles.strip} />;
  if (!isNew && !(mayOpenWallets && isOwner)) return null;
  return (
    <>
      <Image source={Images.home_page_bg} style={[styles.picture, !isNew && styles.onOldHome]} resizeMode="stretch" />
      {/* The picture fades to white, which this page is not */}
      {isNew && <LinearGradient colors={[`${Colors.azure}00`, Colors.azure]} style={styles.fade} />}
    </>
  );
}

/** The cards of the home page. What lies below them comes last: it would jump down with each card. */
export default function HomeHeader({ children }: { children: ReactNode }) {
  const rows = useAppSelector(shownRows, shallowEqual);
  const drawn = useOneByOne(rows.length);
  const isReady = useAppSelector(isHomeReady);
  const standing = useStanding(rows, isReady);
  const shown = Math.min(drawn, standing);
  // A card that comes later takes nothing away
  const [hasAll, setHasAll] = useState(false);
  if (!hasAll && isReady && shown >= rows.length) setHasAll(true);
  const isGreeted = useAppSelector((state) => !isHomeReady(state) || !isNewHome(state) || !isWaiting(state));

  return (
    <>
      <View style={[styles.header, !isGreeted && styles.withoutGreeting]}>
        {isReady && <Background />}
        {rows.slice(0, shown).map(({ name, Card }) => (
          <RowBoundary key={name}>
            <Card />
          </RowBoundary>
        ))}
        {standing < rows.length && <CardsLoading />}
      </View>
      {hasAll && isReady && children}
    </>
  );
}

const PICTURE_HEIGHT = percentOfWidth(47.2);

const styles = StyleSheet.create({
  header: { paddingTop: Dimens.navBarPaddingTop },
  // The first card keeps off the window's edge
  withoutGreeting: { paddingTop: Dimens.navBarPaddingTop + scale(16) },
  picture: { position: 'absolute', top: 0, width: Dimens.screenWidth, height: PICTURE_HEIGHT },
  fade: {
    position: 'absolute',
    top: PICTURE_HEIGHT / 2,
    width: Dimens.screenWidth,
    height: PICTURE_HEIGHT / 2,
  },
  onOldHome: { backgroundColor: Colors.zumthor },
  strip: {
    position: 'absolute',
    top: 0,
    width: Dimens.screenWidth,
    height: Dimens.navBarPaddingTop,
    backgroundColor: Colors.white,
  },
});
