import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { settings } from '../../core/env/settings';
import { makeModel } from '../../core/util/makeModel';
import { callPhone } from '../../platform/openUrl/openUrl';
import { askTourOrder, OrderStatus } from '../shared/tourOrders';
import { readOrder, type TourOrder } from './orderRecords';

export class TourOrderModel {
  readonly order: Loader<TourOrder>;

  constructor(
    private readonly needs: ScreenContext,
    orderSn: string,
  ) {
    makeModel(this);
    this.order = new Loader(needs, { ask: (api) => askTourOrder(api, orderSn), read: readOrder, member: true, renews: true });
  }

  start(): void {
    void this.order.load();
  }

  /** To the tour, if the member came from it. */
  back(): void {
    const { navigator } = this.needs;
    void navigator.popToRouteId('lineDetail').catch(navigator.pop);
  }

  call(): void {
    void callPhone(settings.serviceHotline);
  }

  pay(): void {
    const order = this.order.value;
    if (order?.status !== OrderStatus.unpaid) return;
    const { orderSn, name, departDate, days } = order;
    this.needs.navigator.push('travelOrderPay', {
      type: 11,
      outDate: departDate,
      title: name,
      dayNum: days,
      orderSn,
    });
  }
}
