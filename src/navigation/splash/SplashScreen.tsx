import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { actionUpdateAppState } from '../../core/session/insistSlice';
import { useAppDispatch } from '../../core/store/hooks';
import { useTexts } from '../../foundation/texts/useTexts';

const SPLASH_MS = 1000;

/** Covers the first second; it checks nothing. */
export default function SplashScreen() {
  const dispatch = useAppDispatch();
  const { t } = useTexts();

  useEffect(() => {
    const timer = setTimeout(() => dispatch(actionUpdateAppState(1)), SPLASH_MS);
    return () => clearTimeout(timer);
  }, [dispatch]);

  return (
    <View style={styles.page} testID="splash">
      <Text>{t('checkingVersion')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
