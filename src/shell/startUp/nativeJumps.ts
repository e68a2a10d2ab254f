import { BaseUrl } from '../../core/api/hosts';
import { DistributionUrl } from '../../core/api/mainPaths';
import type { AppEvents } from '../../core/events/appEvents';
import type { Navigator } from '../../core/navigation/navigator';
import { pathSegment } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { addDays, dayParts, today } from '../../core/util/days';
import { asNumber, asText } from '../../core/util/read';

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'events' | 'life'> & {
  /** Moves from whatever screen is in front: the target comes from outside the app. */
  navigator: Navigator;
  showMembership: () => void;
};

const tomorrow = () => addDays(today(), 1);

/** Follows the targets that push messages and shared links bring to the phone. */
export function nativeJumps({ api, appStore, events, life, navigator, showMembership }: Needs) {
  function recordDistribution(id: string): void {
    if (!appStore.isLogin) return;
    const path = [id, appStore.id, 1].map(pathSegment).join('/');
    void api.get(BaseUrl + DistributionUrl + path, {}, { as: 'member' });
  }

  return ({ type, id, typeId }: AppEvents['share']): void => {
    switch (asNumber(type)) {
      case 1:
        return navigator.push('hotelDetail', { startDate: today(), endDate: tomorrow(), hotelId: id });
      case 2: {
        const timer = setTimeout(() => {
          recordDistribution(asText(id));
          navigator.push('lineDetail', { id });
        }, 500);
        return void life.onEnd(() => clearTimeout(timer));
      }
      case 3: {
        const { year, month, date } = dayParts(tomorrow());
        return navigator.push('hourHotelDetail', { hotelId: id, year, month, day: date });
      }
      case 4:
        return navigator.push('discountHotelDetail', { hotelId: id, typeId });
      case 6:
        showMembership();
        return events.emit('shareMemberCard');
    }
  };
}
