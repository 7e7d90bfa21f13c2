import { StyleSheet, View } from 'react-native';
import { useButtonsStill } from '../../components/floating/freeScreens';
import LoadingPicture from '../../components/loading/LoadingPicture';
import { useIsLate } from '../../components/loading/useIsLate';
import { Colors } from '../../foundation/theme/Colors';

/** Milliseconds that nobody takes for waiting. */
const UNNOTICED = 300;

/** In place of a screen whose code is on its way. */
export default function ScreenLoading() {
  useButtonsStill(true);
  return <View style={styles.page}>{useIsLate(UNNOTICED) && <LoadingPicture />}</View>;
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white },
});
