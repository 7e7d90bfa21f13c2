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
    [
      'expo-image-picker',
      {
        cameraPermission: 'Tessaron takes the picture for your profile with the camera.',
        photosPermission: 'Tessaron reads the picture that you choose for your profile.',
        microphonePermission: false,
      },
    ],
    ['expo-splash-screen', { image: './src/assets/app/splash.png', backgroundColor: '#ffffff', imageWidth: 200 }],
  ],
};

export default withFirebase(config);
