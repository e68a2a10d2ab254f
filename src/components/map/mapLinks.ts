import { settings } from '../../core/env/settings';

export type MapApp = 'gaode' | 'baidu' | 'qq';
type Place = { lon: number; lat: number; name: string };

/** The map app's own address and, where it is missing, a page that shows the same place. */
export function mapLinks(app: string, place: Place, platform: string): { app?: string; web: string } {
  const { lon, lat } = place;
  const name = encodeURIComponent(place.name);
  const ios = platform === 'ios';
  switch (app) {
    case 'gaode':
      return {
        app: `${ios ? 'iosamap' : 'androidamap'}://viewMap?sourceApplication=${ios ? 'applicationName' : 'appname'}&poiname=${name}&lat=${lat}&lon=${lon}&dev=0`,
        web: `https://uri.amap.com/marker?position=${lon},${lat}&name=${name}&src=mypage&coordinate=gaode&callnative=0`,
      };
    case 'baidu':
      return {
        app: ios
          ? `baidumap://map/marker?location=${lat},${lon}&title=${name}&content=${name}&coord_type=gcj02&src=webapp.marker.app.app`
          : `baidumap://map/marker?location=${lat},${lon}&title=${name}&coord_type=gcj02&content=${name}&traffic=on`,
        web: `https://api.map.baidu.com/marker?location=${lat},${lon}&title=${name}&&content=${name}&coord_type=gcj02&output=html&src=yourComponyName|yourAppName`,
      };
    case 'qq':
      return {
        app: `qqmap://map/marker?marker=coord:${lat},${lon};title:${name}&referer=${settings.tencentMapKey}`,
        web: `https://apis.map.qq.com/uri/v1/marker?marker=coord:${lat},${lon};title:${name}&referer=myapp`,
      };
    default:
      return { web: `https://uri.amap.com/navigation?to=${lon},${lat},${name}&mode=bus&coordinate=gaode` };
  }
}
