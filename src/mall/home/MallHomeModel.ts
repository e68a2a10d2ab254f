import { reaction } from 'mobx';

import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { shopMall, ShopHomeListURL } from '../../core/api/shopPaths';
import { IS_SHOW_WX_MINI } from '../../core/env/editions';
import type { Api } from '../../core/request/api';
import { isOk, messageOf, refusalOf, type Outcome } from '../../core/request/reply';
import { pageEnd } from '../../core/screen/pages';
import { Pager } from '../../core/screen/Pager';
import { retryCutOff } from '../../core/screen/retryCutOff';
import type { Latest } from '../../core/screen/ScreenLife';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecord } from '../../core/util/read';
import { goodsTarget, readGoodsList, type GoodsListItem } from '../shared/goodsListItem';
import { onTopOfHour } from '../shared/onTopOfHour';
import { withLoginCheck } from '../shared/withLoginCheck';
import { FlashSale } from './FlashSale';
import type { Entry } from '../shared/entry';
import { emptyHome, mergeHome, type HomeContent, type SaleGoods } from './homeContent';

const pageName = '商城首页';
const pageSize = 10;

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'events' | 'HUD' | 'life' | 'navigator' | 'requireLogin' | 'session'>;

/** The mall's front page: what its editors chose, the sales of the day, and goods without end. */
export class MallHomeModel {
  content: HomeContent = emptyHome;
  refreshing = false;
  /** The server's words, when it was the server that gave nothing. */
  refusal = '';
  readonly flash: FlashSale;
  readonly liked: Pager<GoodsListItem>;
  private loading = true;
  private readonly api: Api;
  private readonly latest: Latest;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    const { life } = needs;
    const api = withLoginCheck(needs);
    this.api = api;
    this.latest = life.latest();
    this.flash = new FlashSale({ api, life });
    this.liked = new Pager<GoodsListItem>(needs, {
      ask: (_, page) => api.get(`${LunvikShopBaseUrl + ShopHomeListURL}/v2`, { page, pageSize }),
      rows: ({ data }) => readGoodsList(asRecord(data).goodsInfo),
      end: pageEnd.total(({ data }) => asRecord(data).totalPage),
    });
  }

  get state(): 'loading' | 'failed' | 'ready' {
    if (this.loading) return 'loading';
    return this.content !== emptyHome ? 'ready' : 'failed';
  }

  get isCutOff(): boolean {
    return this.state === 'failed' && this.refusal === '';
  }

  start(): void {
    const { appStore, life } = this.needs;
    life.visit(pageName);
    life.on('DEVICE_EVENT_USER_LOGIN_CHANGE', this.load);
    life.on('setReaded', this.load);
    life.on('reloadFlashTimeData', () => this.state === 'ready' && void this.flash.load());
    life.onEnd(
      reaction(
        () => this.state,
        (state) => state === 'ready' && void this.flash.load(),
      ),
    );
    onTopOfHour(life, this.load);
    retryCutOff(life, this);
    // Until it is known who is there, the login event is what starts the first load.
    if (appStore.isLoaded) void this.load();
    void this.liked.load();
  }

  refresh(): void {
    this.refreshing = true;
    this.reload();
  }

  /** Everything anew, as at the end of a sale. */
  reload(): void {
    void this.load();
    void this.liked.refresh();
    this.needs.events.emit('reloadFlashTimeData');
  }

  open(entry: Entry): void {
    this.needs.navigator.open(entry.jump);
  }

  openSaleGoods(goods: SaleGoods): void {
    this.needs.navigator.push('NewGoodsDetail', { ...goodsTarget(goods), goodsIsFlash: true, isBuy: goods.isBuy });
  }

  openGoods(goods: GoodsListItem): void {
    this.needs.navigator.push('NewGoodsDetail', goodsTarget(goods));
  }

  openSales(): void {
    this.needs.navigator.push('flashSalePage');
  }

  search(): void {
    this.needs.navigator.backToShell();
    this.needs.events.emit('lookPrePage', 2);
  }

  openMembership(): void {
    if (!this.needs.requireLogin({ delay: 200 })) return;
    this.needs.navigator.backToShell();
    this.needs.events.emit('switchNavBar_2');
  }

  async load(): Promise<void> {
    const { appStore } = this.needs;
    if (this.state === 'failed') this.loading = true;
    const outcome = await this.latest(this.api.post(`${LunvikShopBaseUrl + shopMall}/V2`, { uid: appStore.id || 0 }));
    if (outcome) this.settle(outcome);
  }

  /** All at once: in between, the page would look as if it had failed. */
  private settle(outcome: Outcome): void {
    this.loading = false;
    this.refreshing = false;
    if (!isOk(outcome)) {
      this.refusal = refusalOf(outcome);
      // Over what is shown already, the words appear as a toast.
      if (this.state === 'ready') this.needs.HUD.show(messageOf(outcome));
      return;
    }
    const { appStore } = this.needs;
    const data = asRecord(outcome.reply.data);
    appStore.shopCarNum = asNumber(data.cartTotal, appStore.shopCarNum);
    const before = this.content.seckill.deadline;
    this.content = mergeHome(this.content, data, IS_SHOW_WX_MINI);
    // After hours away, the next sale may be here before the countdown has noticed the end of the last one.
    if (before?.left === 0 && this.content.seckill.deadline?.left) void this.flash.load();
  }
}
