import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import TryAgain from '../../components/loading/TryAgain';
import NavBar from '../../components/navBar/NavBar';
import { Colors } from '../../foundation/theme/Colors';

/** In place of a screen whose code could not be fetched, or that could not be drawn. */
export default function LoadFailed({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();
  // Tabs have their bar
  const hasWayBack = navigation.getState()?.type === 'stack' && navigation.canGoBack();
  return (
    <View style={styles.page}>
      <NavBar hideBackButton={!hasWayBack} />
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
