import * as NativeSplash from 'expo-splash-screen';
import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { useAppSelector } from './core/store/hooks';
import { persistor, startWorkers, store } from './core/store/store';
import { buildKeys } from './foundation/config';
import { changeLanguage } from './foundation/texts/i18n';
import SplashScreen from './navigation/splash/SplashScreen';
import { crashReporter } from './platform/crashReporter';
import { GestureRoot } from './platform/gestureRoot';

crashReporter.start(buildKeys.DSN_SENTRY);

/** The stored state and the chosen language: nothing is drawn before both are there. */
const restored = persistor.ready.then(() => changeLanguage(store.getState().app.language));

/** All that the splash doesn't need loads while it shows: the screens, and the workers that bring their data. */
async function loadNavigation() {
  const { RootStack, rootSaga } = await import('./afterSplash');
  startWorkers(rootSaga);
  return RootStack;
}

function Screens() {
  const isSplashOver = useAppSelector((state) => state.insist.appState === 1);
  const [Navigation, setNavigation] = useState<ComponentType>();

  useEffect(() => {
    loadNavigation().then((loaded) => setNavigation(() => loaded));
  }, []);

  return isSplashOver && Navigation ? <Navigation /> : <SplashScreen />;
}

function App() {
  const [isRestored, setRestored] = useState(false);

  useEffect(() => {
    NativeSplash.hideAsync().catch(() => undefined);
    restored.then(() => setRestored(true));
  }, []);

  return (
    <GestureRoot style={styles.fill}>
      <Provider store={store}>{isRestored && <Screens />}</Provider>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

export default crashReporter.wrap(App);
