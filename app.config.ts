import type { ExpoConfig } from 'expo/config';

import { release, version } from './src/core/env/version.json';

/** Apps that the app hands over to: payment, sharing, navigation. */
const otherApps = ['weixin', 'alipays', 'androidamap', 'iosamap', 'baidumap', 'qqmap'];

const whyLocation = '用于推荐您附近的酒店、线路和加油站';

/** What a generated phone project is made from. */
const config: ExpoConfig = {
  name: 'Quilo',
  slug: 'quilo',
  version,
  scheme: 'quilo',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/resource/app/icon.png',
  plugins: [
    ['expo-splash-screen', { image: './src/resource/app/splash.png', imageWidth: 200, backgroundColor: '#EE7849' }],
    ['./plugins/rootName.ts', 'newBrantis'],
    ['./plugins/queriedApps.ts', otherApps],
    './plugins/lightTheme.ts',
    ['expo-image-picker', { microphonePermission: false }],
  ],
  android: {
    package: 'com.quilo.app',
    versionCode: Number(process.env.ANDROID_VERSION_CODE ?? release),
    adaptiveIcon: { foregroundImage: './src/resource/app/adaptive-foreground.png', backgroundColor: '#EE7849' },
    allowBackup: false,
    permissions: ['ACCESS_FINE_LOCATION', 'ACCESS_COARSE_LOCATION', 'CAMERA'],
    // Asked for by modules, for things the app does not do.
    blockedPermissions: [
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_AUDIO',
      'android.permission.READ_MEDIA_VIDEO',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
  },
  ios: {
    bundleIdentifier: 'com.quilo.app',
    buildNumber: process.env.IOS_BUILD_NUMBER ?? String(release),
    infoPlist: {
      // The phone's own windows speak the app's language.
      CFBundleDevelopmentRegion: 'zh-Hans',
      CFBundleLocalizations: ['zh-Hans'],
      LSApplicationQueriesSchemes: [...otherApps, 'weixinULAPI'],
      NSLocationWhenInUseUsageDescription: whyLocation,
      // Never asked for. The store wants words for whatever a module could ask.
      NSLocationAlwaysAndWhenInUseUsageDescription: whyLocation,
      NSLocationAlwaysUsageDescription: whyLocation,
      NSMotionUsageDescription: '本应用不使用运动数据',
      NSCameraUsageDescription: '用于拍摄头像和证件照片',
      NSPhotoLibraryUsageDescription: '用于选择图片',
      NSPhotoLibraryAddUsageDescription: '用于保存图片到相册',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/resource/app/favicon.png' },
};

export default config;
