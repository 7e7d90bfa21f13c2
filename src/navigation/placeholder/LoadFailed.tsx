import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import TryAgain from '../../components/loading/TryAgain';
import NavBar from '../../components/navBar/NavBar';
import { Colors } from '../../foundation/theme/Colors';

/** In place of a screen whose code could not be fetched, or that could not be drawn. */
export default function LoadFailed({ onRetry }: { onRetry: () => void }) {
  const isFirst = !useNavigation().canGoBack();
  return (
    <View style={styles.page}>
      <NavBar hideBackButton={isFirst} />
      <View style={styles.middle}>
        <TryAgain onPress={onRetry} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  middle: { flex: 1, justifyContent: 'center' },
});
