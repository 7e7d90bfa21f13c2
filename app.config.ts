import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import { withFirebase } from './scripts/firebase';

const config: ExpoConfig = {
  name: 'Tessaron',
  slug: 'tessaron',
  version,
  scheme: 'tessaron',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  icon: './src/assets/app/icon.png',
  ios: { bundleIdentifier: 'com.example.tessaron', supportsTablet: false },
  android: {
    package: 'com.example.tessaron',
    adaptiveIcon: { foregroundImage: './src/assets/app/adaptive-icon.png', backgroundColor: '#5086f2' },
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/app/favicon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    'expo-font',
    'expo-secure-store',
    ['expo-splash-screen', { image: './src/assets/app/splash.png', backgroundColor: '#ffffff', imageWidth: 200 }],
  ],
};

export default withFirebase(config);
