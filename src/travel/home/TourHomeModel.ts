/*
 * Runs the travel home page: it decides the departure city, loads the city's content and the
 * member tiles, and leads presses to other screens. The city comes from the phone's location until
 * the member picks one; both ways end in a new load, which reads the city at that moment.
 * Separately, a signed-in member is asked about coins shortly after the start.
 */
import { BaseUrl, NewBaseUrl } from '../../core/api/hosts';
import { JiFenOutTimeUrl } from '../../core/api/mainPaths';
import { LineHomeUrl, LineMianList } from '../../core/api/tourPaths';
import type { Place } from '../../core/events/appEvents';
import type { JumpRecord } from '../../core/navigation/jumpTable';
import { isOk, pathSegment } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecord, asText } from '../../core/util/read';
import { departCityOf, firstCity } from '../shared/departCity';
import { levelTours } from '../shared/levelTours';
import { readTourHome, readTourTiles, type TourHome, type TourTheme, type TourTile } from './tourHome';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;
export type CoinReminder = { total: number; content: string };

const pageName = '线路首页';
/** Themes that are no lists of tours. */
const madeToOrder = 2;
/**
 * Compared after Number(), so an id of 888 or '888' leads to the same page.
 */
const memberFree = 888;

export class TourHomeModel {
  city = firstCity;
  /**
   * Once true it stays so, and locate leaves the city alone from then on.
   */
  private isCityChosen = false;
  reminder: CoinReminder | undefined = undefined;
  readonly home: Loader<TourHome>;
  /** Where members travel for free. */
  readonly tiles: Loader<TourTile[]>;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.home = new Loader(needs, {
      ask: (api) => api.get(NewBaseUrl + LineHomeUrl + pathSegment(this.city)),
      read: readTourHome,
    });
    // The address has no city in it, so these tiles are the same wherever the tours start.
    this.tiles = new Loader(needs, { ask: (api) => api.get(NewBaseUrl + LineMianList), read: readTourTiles, renews: true });
  }

  /**
   * The known location is taken before the first load, so that load already asks for the right
   * city.
   */
  start(): void {
    const { appStore, life } = this.needs;
    this.locate(appStore.location);
    // A place that was not taken over causes no new request.
    life.on('changeLocation', (place) => {
      if (this.locate(place)) this.load();
    });
    // The reminder waits half a second and runs beside the page's own loading.
    life.later(500, () => void this.remindOfCoins());
    life.visit(pageName);
    this.load();
  }

  load(): void {
    void this.home.load();
    void this.tiles.load();
  }

  chooseCity(): void {
    this.needs.navigator.push('travelCityList', {
      city: this.city,
      refreshData: (city) => {
        // The city must be set before load, because the request's address is built from it.
        this.city = city;
        this.isCityChosen = true;
        this.load();
      },
    });
  }

  search(): void {
    this.needs.navigator.push('travelDestination', { location: this.city });
  }

  open(banner: JumpRecord): void {
    this.needs.navigator.open(banner);
  }

  /**
   * Two ids have pages of their own; another one, such as 5, opens the list for the current city
   * with type 1.
   */
  openTheme({ id, name }: TourTheme): void {
    const { navigator } = this.needs;
    if (Number(id) === madeToOrder) navigator.push('customTourFirst');
    else if (Number(id) === memberFree) navigator.push('memberFreePage');
    else navigator.push('traveClassifyList', { name, id, city: this.city, type: 1 });
  }

  openTile({ level, name }: TourTile): void {
    this.needs.navigator.push('traveClassifyList', levelTours(name, level, this.city));
  }

  closeReminder(): void {
    this.reminder = undefined;
  }

  /** The phone is found again whenever the app comes back; a city that the member chose lasts. */
  private locate(place: Place): boolean {
    // A place without a city keeps the present one. Otherwise departCityOf turns it into a
    // departure city: 杭州市 becomes 杭州.
    if (!place.city || this.isCityChosen) return false;
    this.city = departCityOf(place.city);
    return true;
  }

  private async remindOfCoins(): Promise<void> {
    const { api, appStore, life } = this.needs;
    if (!appStore.isLogin) return;
    // Kept from before the request, to be compared when the reply is in.
    const member = appStore.id;
    const outcome = await api.post(BaseUrl + JiFenOutTimeUrl, {}, { as: 'member', isQuiet: true });
    // A reply is dropped if it failed, if the screen has ended, or if another member is signed in
    // by now, who would see someone else's coins.
    if (!isOk(outcome) || life.ended || appStore.id !== member) return;
    const { total, content } = asRecord(outcome.reply.data);
    // With a total of zero the reminder stays undefined and no dialog appears.
    if (asNumber(total) > 0) this.reminder = { total: asNumber(total), content: asText(content) };
  }
}
