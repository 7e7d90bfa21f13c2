import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';

/** In place of a screen whose code could not be fetched. */
export default function LoadFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useTexts();
  return (
    <View style={styles.page}>
      <Text>{t('no_internet')}</Text>
      <Pressable accessibilityRole="button" onPress={onRetry}>
        <Text>{t('update')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
