/*
 * Holds what a guest sets on the hotel home page and opens the next screen with it. A location
 * goes through locate to the guestCity loader and on to takeCity, which may make that city
 * current. Tabs, the city list and "here" end in the same makeCurrent, so region, city and stay
 * change together. The search getter gathers the state for the list screens. The page follows the
 * guest as long as the current city is the very object in foundCity.
 */
import { Filters } from '../../components/filters/Filters';
import { anyPriceStars, priceStarTitles } from '../../components/stay/priceStars';
import { firstNight, stayFrom, type Stay } from '../../components/stay/stayDays';
import { NewHotelBaseUrl } from '../../core/api/hosts';
import { GetCityObj, HotelHomeAdUrl } from '../../core/api/hotelPaths';
import { isOk, pathSegment } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { addDays, today } from '../../core/util/days';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecord, asText, type Json } from '../../core/util/read';
import { tellEvent } from '../../platform/analytics/analytics';
import { bookableDays } from '../shared/stay/bookableDays';
import { bangkok, beijing, readCity, type HotelCity, type Region } from '../shared/search/hotelCity';
import { anywhere } from '../shared/search/HotelSearch';
import { StayChoice } from '../shared/stay/StayChoice';
import { readHomeAds, type HomeAds } from './homeAds';

const pageName = '酒店首页';
const hongKong: HotelCity = { id: 16_064, title: '香港', isGat: 1 };
/** The server has no hotels where the guest is. */
const notServed = 32_009_001;

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;

/** At home the night that is ending still counts; elsewhere one begins tomorrow. */
const usualStay = (region: Region): Stay => stayFrom(region === 0 ? firstNight() : addDays(today(), 1));

/** "北京市" is known as 北京, "香港特别行政区" as 香港. */
const nameOfCity = (name: string) => (name.includes('市') ? name.replace('市', '') : name.includes('香港') ? '香港' : name);

export class HotelHomeModel {
  readonly priceStars = new Filters(anyPriceStars, () => undefined);
  readonly ads: Loader<HomeAds>;
  /**
   * Holds the dates. Its last constructor argument is called when the guest picks days, which sets
   * isStayChosen.
   */
  readonly days: StayChoice;
  /** What each tab remembers. */
  cities: Record<Region, HotelCity> = { 0: beijing, 1: hongKong, 2: bangkok };
  region: Region = 0;
  keyword = '';
  street = '';
  /** The city row shows the street where the guest is. */
  isShowAddress = false;
  /**
   * Coordinates that go with the search. They are the guest's own while the page follows the guest
   * or shows "here"; another tab, or a city or area from the city list, sets them back to
   * anywhere.
   */
  place = anywhere;
  private locationCity: HotelCity | undefined = undefined;
  /** The city that the page chose by itself: it follows the guest until they choose another. */
  private foundCity = beijing;
  /**
   * Tells days picked by the guest from usual ones, so that a location found later does not
   * overwrite them.
   */
  private isStayChosen = false;
  /**
   * The latest coordinates, kept even while another city is shown, so that showLocationDetail can
   * use them at once.
   */
  private located = anywhere;
  private cityName = '';
  private readonly guestCity: Loader<void>;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    // "usual" is a function because the region changes after construction; it reads the tab that
    // is open when it is called.
    const rule = { ...bookableDays.ordinary, usual: () => usualStay(this.region) };
    this.days = new StayChoice(needs.life, rule, usualStay(0), () => (this.isStayChosen = true));
    this.ads = new Loader(needs, { ask: (api) => api.get(NewHotelBaseUrl + HotelHomeAdUrl), read: readHomeAds });
    this.guestCity = new Loader(needs, {
      // The name is read when the request is made, so locate must set cityName before it calls
      // load.
      ask: (api) => api.get(NewHotelBaseUrl + GetCityObj + pathSegment(this.cityName)),
      // "Not served" is let through as an answer, because takeCity has its own way of handling
      // that code.
      accept: (outcome) => isOk(outcome) || asNumber(outcome.reply?.code) === notServed,
      read: this.takeCity,
    });
  }

  start(): void {
    const { appStore, life } = this.needs;
    life.visit(pageName);
    // The location known so far is tried first, and later ones come by the event. One without a
    // city name ends in locate without a request.
    void this.locate(asRecord(appStore.location));
    void this.ads.load();
    life.on('changeLocation', (location) => void this.locate(asRecord(location)));
    this.days.start();
    life.onForeground(() => void this.ads.load());
  }

  get stay(): Stay {
    return this.days.stay;
  }

  get address(): HotelCity {
    return this.cities[this.region];
  }

  /** Empty while any price and class will do. */
  get starLevelText(): string {
    // A range of 150 to 300 with stars "4,1" reads "￥150-￥300/四星高档,经济". The same range without
    // stars ends in "/不限", and stars without a price stand alone without a slash.
    const { price, stars } = priceStarTitles(this.priceStars.chosen);
    const levels = stars.join(',');
    return price ? `${price}/${levels || '不限'}` : levels;
  }

  async locate({ city, latitude, longitude, address }: Json): Promise<void> {
    if (!city || typeof city !== 'string') return;
    this.located = { lat: asNumber(latitude), lang: asNumber(longitude) };
    // The comparison is by identity. A city that the guest chose is another object, even with the
    // same id, and so keeps its own place.
    if (this.address === this.foundCity) this.place = this.located;
    this.street = asText(address);
    this.cityName = nameOfCity(city);
    await this.guestCity.load();
  }

  private takeCity(reply: Json): void {
    this.locationCity = asNumber(reply.code) === notServed ? undefined : readCity(reply);
    // The guest may have changed the tab or city while the answer was on its way. If 杭州 arrives
    // while 曼谷 is open, it is remembered for "here" and the page stays on 曼谷.
    if (this.address !== this.foundCity) return;
    this.makeCurrent(this.locationCity ?? bangkok, this.isStayChosen);
    // Must follow makeCurrent, since it takes the city just made current. Without it the next
    // location would find a different object and no longer be followed.
    this.foundCity = this.address;
    tellEvent('定位城市', { 城市名: this.address.title });
  }

  onChangeTabTap(tab: Region): void {
    // Tapping the open tab must do nothing, because makeCurrent would throw away the chosen days.
    if (tab === this.region) return;
    this.isShowAddress = false;
    this.place = anywhere;
    this.makeCurrent(this.cities[tab]);
  }

  showLocationDetail(): void {
    if (!this.locationCity) return;
    this.isShowAddress = true;
    this.place = this.located;
    // The guest's city may belong to another region, in which case the tab changes with it.
    this.makeCurrent(this.locationCity);
  }

  clearKeyword(): void {
    this.keyword = '';
  }

  chooseCity(): void {
    this.needs.navigator.push('hotelCityList', {
      openType: this.address.isGat,
      currentCity: this.address,
      street: this.street,
      startDate: this.stay.from,
      endDate: this.stay.to,
      setAddress: (city) => {
        // The old keyword belonged to the old city. An area chosen along with the city must
        // therefore be set after setAddress, or it would be wiped here.
        this.keyword = '';
        this.isShowAddress = false;
        this.place = anywhere;
        this.makeCurrent(city);
        tellEvent('切换城市', { 城市名: city.title });
      },
      setTradingArea: ({ title }) => {
        this.keyword = title;
        this.place = anywhere;
      },
    });
  }

  chooseKeyword(): void {
    this.needs.navigator.push('hotelKeyWord', {
      openType: 0,
      address: this.address,
      startDate: this.stay.from,
      endDate: this.stay.to,
      setTradingArea: ({ title }) => {
        // Just the keyword changes. A search around the guest's own place stays there, unlike
        // after an area from the city list.
        this.keyword = title;
      },
    });
  }

  /** `openType` 4 opens the map of the found hotels. */
  searchHotelList(openType?: 4): void {
    this.needs.navigator.push(this.region === 2 ? 'overSeaHotelList' : 'hotelList', {
      ...this.search,
      ...(openType && { openType }),
    });
  }

  onSamsungListTap(): void {
    this.needs.navigator.push('samsungList', { ...this.search, openType: 5 });
  }

  openOrders(): void {
    this.needs.navigator.push('hotelOrderList', {});
  }

  onStrategyTap(): void {
    const id = this.ads.value?.guideId;
    // Before the ads have loaded there is no id, and the tap does nothing.
    if (id) this.needs.navigator.push('webView', { id });
  }

  /**
   * The keyword goes out twice, as itself and as the title of the trading area. Until the guest's
   * city is known, currentCity is 北京.
   */
  private get search() {
    return {
      startDate: this.stay.from,
      endDate: this.stay.to,
      address: this.address,
      currentCity: this.locationCity ?? beijing,
      tradingArea: { title: this.keyword },
      keyword: this.keyword,
      ...this.place,
      ...this.priceStars.chosen,
      hotelBrandId: '',
      street: this.street,
    };
  }

  /** Another city, even of the same region, begins with its usual stay. */
  private makeCurrent(city: HotelCity, keepsStay = false): void {
    this.region = city.isGat;
    // A copy with one entry replaced, so the other tabs keep their cities.
    this.cities = { ...this.cities, [city.isGat]: city };
    if (keepsStay) return;
    this.isStayChosen = false;
    // Must use the new city's region: on 25 December at noon 杭州 starts on the 25th, 香港 on the
    // 26th.
    this.days.stay = usualStay(city.isGat);
  }
}
