import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import { withLinksOnce, withPlainHttp, withUprightTablets, withWholeTexts } from './scripts/android';
import { withFirebase } from './scripts/firebase';

const {
  ANDROID_PACKAGE = 'com.example.tessaron',
  IOS_BUNDLE_ID = 'com.example.tessaron',
  BUILD_NUMBER = '1',
  NON_EXEMPT_ENCRYPTION,
  LINK_DOMAIN,
  EXPO_PUBLIC_BASE_URL = '',
} = process.env;

/** What an iPhone gives as the reason when it asks for the user's leave. Android asks without one. */
const reasons = {
  en: {
    NSCameraUsageDescription: 'Tessaron takes your profile picture and reads the code of your saliva kit.',
    NSPhotoLibraryUsageDescription: 'Tessaron reads the picture that you choose for your profile.',
    NSPhotoLibraryAddUsageDescription: 'Tessaron saves the pictures and films that you want to keep.',
  },
  vi: {
    NSCameraUsageDescription: 'Tessaron chụp ảnh đại diện và quét mã trên bộ lấy mẫu nước bọt của bạn.',
    NSPhotoLibraryUsageDescription: 'Tessaron đọc ảnh mà bạn chọn làm ảnh đại diện.',
    NSPhotoLibraryAddUsageDescription: 'Tessaron lưu những hình ảnh và video mà bạn muốn giữ lại.',
  },
  'zh-Hans': {
    NSCameraUsageDescription: 'Tessaron 使用相机拍摄您的头像，并扫描唾液采样盒的编号。',
    NSPhotoLibraryUsageDescription: 'Tessaron 读取您选作头像的照片。',
    NSPhotoLibraryAddUsageDescription: 'Tessaron 保存您想要保留的图片和视频。',
  },
};

const config: ExpoConfig = {
  name: 'Tessaron',
  slug: 'tessaron',
  version,
  scheme: 'tessaron',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  icon: './src/assets/app/icon.png',
  locales: { vi: { ios: reasons.vi }, 'zh-Hans': { ios: reasons['zh-Hans'] } },
  ios: {
    bundleIdentifier: IOS_BUNDLE_ID,
    buildNumber: BUILD_NUMBER,
    supportsTablet: false,
    // Unanswered, the store asks at each upload
    ...(NON_EXEMPT_ENCRYPTION && { config: { usesNonExemptEncryption: NON_EXEMPT_ENCRYPTION === 'yes' } }),
    // Free accounts can't sign it
    ...(LINK_DOMAIN && { associatedDomains: [`applinks:${LINK_DOMAIN}`] }),
    // The system's own menus speak the phone's language, too
    infoPlist: { ...reasons.en, CFBundleAllowMixedLocalizations: true },
  },
  android: {
    package: ANDROID_PACKAGE,
    versionCode: Number(BUILD_NUMBER),
    // Invitations alone: other pages of the site, which the client opens in the browser, would come back to it
    ...(LINK_DOMAIN && {
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          category: ['BROWSABLE', 'DEFAULT'],
          data: [{ scheme: 'https', host: LINK_DOMAIN, path: '/' }],
        },
      ],
    }),
    adaptiveIcon: { foregroundImage: './src/assets/app/adaptive-icon.png', backgroundColor: '#5086f2' },
    // Libraries ask for more than the client does: it draws over no other app and reads no pictures but chosen ones
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'com.google.android.gms.permission.AD_ID',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/app/favicon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    'expo-font',
    // Built with Xcode 27, an app without a scene ends at its start
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-image-picker', { microphonePermission: false }],
    ['expo-camera', { microphonePermission: false, recordAudioAndroid: false }],
    ['expo-media-library', { granularPermissions: [] }],
    ['expo-splash-screen', { image: './src/assets/app/splash.png', backgroundColor: '#ffffff', imageWidth: 200 }],
  ],
};

export default withFirebase(
  withPlainHttp(withLinksOnce(withUprightTablets(withWholeTexts(config))), EXPO_PUBLIC_BASE_URL),
);
