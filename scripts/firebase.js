const { existsSync } = require('node:fs');
const { join } = require('node:path');
const { withEntitlementsPlist, withPodfileProperties } = require('expo/config-plugins');

/** The key files from Firebase's console lie in the project's folder. Its plugins stop a build that lacks them. */
const keyFiles = { android: './google-services.json', ios: './GoogleService-Info.plist' };
const hasFirebase = Object.values(keyFiles).every((file) => existsSync(join(__dirname, '..', file)));

/**
 * The library for notifications claims push messages by itself, and a free Apple account may not sign such a build.
 * @param {import('expo/config').ExpoConfig} config
 */
const withoutPush = (config) =>
  withEntitlementsPlist(config, (mod) => {
    delete mod.modResults['aps-environment'];
    return mod;
  });

/**
 * Adds push messages and analytics to the app, if it has the keys.
 * @param {import('expo/config').ExpoConfig} config
 */
function withFirebase(config) {
  if (!hasFirebase) return withoutPush(config);
  const complete = {
    ...config,
    ios: { ...config.ios, googleServicesFile: keyFiles.ios },
    android: { ...config.android, googleServicesFile: keyFiles.android },
    extra: { ...config.extra, firebase: true },
    plugins: [
      ...(config.plugins ?? []),
      // Before Firebase's: otherwise Android finds two colours for notifications, and its build stops
      ['expo-notifications', { icon: './src/assets/app/notification-icon.png', color: '#498EFC', mode: 'production' }],
      '@react-native-firebase/app',
      '@react-native-firebase/messaging',
      // Nobody is shown advertising here, and both stores would ask about it
      ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
    ],
  };
  // On iPhones Firebase comes as dynamic frameworks
  return withPodfileProperties(complete, (podfile) => {
    podfile.modResults['ios.useFrameworks'] = 'dynamic';
    return podfile;
  });
}

module.exports = { hasFirebase, withFirebase };
