import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

const config: ExpoConfig = {
  name: 'Tessaron',
  slug: 'tessaron',
  version,
  scheme: 'tessaron',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  ios: { bundleIdentifier: 'com.example.tessaron', supportsTablet: false },
  android: { package: 'com.example.tessaron' },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
  plugins: ['expo-font', 'expo-secure-store'],
};

export default config;
