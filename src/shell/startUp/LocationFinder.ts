import { BaseUrl } from '../../core/api/hosts';
import { regeoUrl } from '../../core/api/mainPaths';
import { isOk } from '../../core/request/reply';
import type { Latest } from '../../core/screen/ScreenLife';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecord, asText } from '../../core/util/read';
import { locate } from '../../platform/location/location';

/** Finds out where the device is, and tells the screens that recommend what is near. */
export class LocationFinder {
  private readonly latest: Latest;

  constructor(private readonly needs: Pick<ScreenContext, 'api' | 'appStore' | 'events' | 'life'>) {
    this.latest = needs.life.latest();
  }

  async find(): Promise<void> {
    const { api, appStore, events } = this.needs;
    const fix = await this.latest(locate());
    if (!fix) return;
    if (fix.city) {
      events.emit('changeLocation', fix);
      appStore.undataLocation(fix);
      return;
    }
    const { latitude, longitude } = fix;
    const outcome = await this.latest(api.get(`${BaseUrl}${regeoUrl}${longitude}/${latitude}`));
    if (!outcome || !isOk(outcome)) return;
    const { city, address } = asRecord(outcome.reply.data);
    const place = { latitude, longitude, city: asText(city), address: asText(address) };
    appStore.undataLocation(place);
    events.emit('changeLocation', place);
  }
}
