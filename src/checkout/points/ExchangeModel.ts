import { OrderKeeper } from '../../components/pay/OrderKeeper';
import { ShopBaseUrl } from '../../core/api/hosts';
import { IntegralShopBuy, IntegralShopConfirmOrder } from '../../core/api/shopPaths';
import { ORDER_FROM } from '../../core/env/editions';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asId, asNumber, asRecord, asText, asTexts, type Json } from '../../core/util/read';
import { fromWire, type DeliveryAddress } from '../../orders/shared/deliveryAddress';
import { saleLine } from '../sale/saleCashiers';
import { pointsCashier } from './pointsCashier';
import { coinName } from './pointsGoods';

function readPreview({ data }: Json) {
  const { item, areaInfo } = asRecord(data);
  const goods = asRecord(item);
  return {
    goodId: asId(goods.goodId),
    name: asText(goods.goodName),
    price: asNumber(goods.goodVipPrice),
    spec: asText(goods.skuName),
    picture: asTexts(goods.picList)[0] ?? '',
    available: asNumber(goods.available),
    address: fromWire(areaInfo),
  };
}

type Preview = ReturnType<typeof readPreview>;

type Params = {
  goodId: string;
  inventory: number;
  limt: number;
  /** Tells the goods' page what was spent. */
  reduceCoin: ((coins: number) => void) | undefined;
};

/** Coins for goods: how many, and where to. The order is paid at once, so that it must be made once only. */
export class ExchangeModel {
  number = 1;
  /** Chosen here, in place of the one that the mall proposes. */
  chosen: DeliveryAddress | undefined = undefined;
  readonly preview: Loader<Preview>;
  readonly creating = new Latch();
  private readonly orders: OrderKeeper;

  constructor(
    private readonly needs: ScreenContext,
    private readonly params: Params,
  ) {
    makeModel(this);
    this.orders = new OrderKeeper(needs, pointsCashier(needs));
    this.preview = new Loader(needs, {
      ask: (api) => api.post(ShopBaseUrl + IntegralShopConfirmOrder, { id: params.goodId }),
      read: readPreview,
      member: true,
      renews: true,
    });
  }

  start(): void {
    void this.preview.load();
  }

  get address(): DeliveryAddress | undefined {
    return this.chosen ?? this.preview.value?.address;
  }

  get total(): number {
    return (this.preview.value?.price ?? 0) * this.number;
  }

  add(): void {
    const { inventory, limt } = this.params;
    if (this.number >= inventory) this.needs.HUD.showOnTop('库存不足!!!');
    else if (this.number >= limt) this.needs.HUD.showOnTop('超出限购数量');
    else this.number += 1;
  }

  reduce(): void {
    if (this.number > 1) this.number -= 1;
    else this.needs.HUD.showOnTop('最少购买数量为1');
  }

  chooseAddress(): void {
    this.needs.navigator.push('addressAdmin', { refresh: this.onRefresh });
  }

  exchange(): Promise<void> {
    const { HUD } = this.needs;
    const { address, preview, total } = this;
    return this.creating.run(async () => {
      if (!preview.value) return;
      if (preview.value.available < total) HUD.showOnTop(`${coinName}不足!`);
      else if (!address?.addressId) HUD.showOnTop('请先选择收货地址!');
      else await this.create(preview.value, address);
    });
  }

  private async create({ goodId, name }: Preview, address: DeliveryAddress): Promise<void> {
    const { api, HUD, life, navigator, purchases } = this.needs;
    const { number, total } = this;
    const body = { id: goodId, num: number, type: 2, area_id: address.addressId, orderFrom: ORDER_FROM };
    const order = await this.orders.order({
      goods: [saleLine({ name, number })],
      variant: String(goodId),
      amount: '',
      details: JSON.stringify(address),
      create: () => api.post(ShopBaseUrl + IntegralShopBuy, body, { as: 'member' }),
    });
    if (!order) return;
    HUD.showOnTop(order.prepared?.msg);
    this.params.reduceCoin?.(total);
    await purchases.paid(order.orderSn);
    if (await life.pause(500)) navigator.push('integralMallOrderDetail', { orderId: order.orderSn, isFromOrderConfirm: true });
  }

  private onRefresh(address: DeliveryAddress): void {
    this.chosen = fromWire(address);
  }
}
