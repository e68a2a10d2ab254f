import type { ExpoConfig } from 'expo/config';

/** What a generated phone project is made from. */
const config: ExpoConfig = {
  name: 'Quilo',
  slug: 'quilo',
  version: '2.0',
  scheme: 'quilo',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/resource/app/icon.png',
  android: {
    package: 'com.quilo.app',
    adaptiveIcon: { foregroundImage: './src/resource/app/adaptive-foreground.png', backgroundColor: '#EE7849' },
    permissions: [
      'ACCESS_FINE_LOCATION',
      'ACCESS_COARSE_LOCATION',
      'CAMERA',
      'CALL_PHONE',
    ],
  },
  ios: {
    bundleIdentifier: 'com.quilo.app',
    infoPlist: {
      LSApplicationQueriesSchemes: ['weixin', 'weixinULAPI', 'alipay', 'alipays', 'iosamap', 'baidumap', 'qqmap'],
      NSLocationWhenInUseUsageDescription: '用于推荐您附近的酒店、线路和加油站',
      NSCameraUsageDescription: '用于拍摄头像和证件照片',
      NSPhotoLibraryUsageDescription: '用于选择图片',
      NSPhotoLibraryAddUsageDescription: '用于保存图片到相册',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/resource/app/favicon.png' },
};

export default config;
