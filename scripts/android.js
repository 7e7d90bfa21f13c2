const { AndroidConfig, withAndroidManifest, withAndroidStyles } = require('expo/config-plugins');

const { Manifest, Styles } = AndroidConfig;

/**
 * From Android 15 on, the system measures a text by its letters' outlines and React Native by their advance: where a
 * box is as wide as its text, the last word would be missing. With this both take the advance.
 * @param {import('expo/config').ExpoConfig} config
 */
const withWholeTexts = (config) =>
  withAndroidStyles(config, (mod) => {
    const xml = Styles.assignStylesValue(mod.modResults, {
      add: true,
      parent: Styles.getAppThemeGroup(),
      name: 'android:textViewStyle',
      value: '@style/TextByAdvance',
    });
    mod.modResults = Styles.assignStylesValue(xml, {
      add: true,
      parent: { name: 'TextByAdvance', parent: 'Widget.AppCompat.TextView' },
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return mod;
  });

/**
 * Android lets a release build reach no address on http. One that is built for such a service may.
 * @param {import('expo/config').ExpoConfig} config
 * @param {string} address
 */
const withPlainHttp = (config, address) =>
  address.startsWith('http:')
    ? withAndroidManifest(config, (mod) => {
        Manifest.getMainApplicationOrThrow(mod.modResults).$['android:usesCleartextTraffic'] = 'true';
        return mod;
      })
    : config;

module.exports = { withPlainHttp, withWholeTexts };
