import * as NativeSplash from 'expo-splash-screen';
import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { useAppSelector } from './core/store/hooks';
import { persistor, startWorkers, store } from './core/store/store';
import { buildKeys } from './foundation/config';
import { changeLanguage } from './foundation/texts/i18n';
import SplashScreen from './navigation/splash/SplashScreen';
import { crashReporter } from './platform/crashReporter';
import { device } from './platform/device';
import { loadFonts } from './platform/fonts';

crashReporter.start(buildKeys.DSN_SENTRY);

/** The stored state, the chosen language and the faces of texts: before they are there only the splash's picture shows. */
const restored = Promise.all([loadFonts(), persistor.ready.then(() => changeLanguage(store.getState().app.language))]);

/** All that the splash doesn't need loads while it shows: the first screen, and the workers that bring its data. */
async function loadNavigation() {
  const { RootStack, rootSaga, startPushService, loadFirstScreen } = await import('./afterSplash');
  startWorkers(rootSaga);
  startPushService();
  await loadFirstScreen(store.getState());
  // Every request tells it, and the first answer takes long
  device.timeZone();
  return RootStack;
}

function Screens() {
  const isSplashOver = useAppSelector((state) => state.insist.appState === 1);
  const [isRestored, setRestored] = useState(false);
  const [Navigation, setNavigation] = useState<ComponentType>();

  useEffect(() => {
    NativeSplash.hideAsync().catch(() => undefined);
    restored.then(() => {
      setRestored(true);
      loadNavigation().then((loaded) => setNavigation(() => loaded));
    });
  }, []);

  return isSplashOver && Navigation ? <Navigation /> : <SplashScreen isRestored={isRestored} />;
}

function App() {
  return (
    <View style={styles.fill}>
      <Provider store={store}>
        <Screens />
      </Provider>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

export default crashReporter.wrap(App);
