import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import LoadingPicture from '../../components/loading/LoadingPicture';
import { Colors } from '../../foundation/theme/Colors';

/** Milliseconds that nobody takes for waiting. */
const UNNOTICED = 300;

/** In place of a screen whose code is on its way. */
export default function ScreenLoading() {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), UNNOTICED);
    return () => clearTimeout(timer);
  }, []);
  return <View style={styles.page}>{isSlow && <LoadingPicture />}</View>;
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white },
});
