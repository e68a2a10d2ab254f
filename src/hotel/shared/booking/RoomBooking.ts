import { OrderKeeper, type KeeperNeeds } from '../../../components/pay/OrderKeeper';
import type { Stay } from '../../../components/stay/stayDays';
import { Latch } from '../../../core/screen/Latch';
import type { ScreenContext } from '../../../core/screen/screenContext';
import { makeModel } from '../../../core/util/makeModel';
import { bookingLine, hotelCashier } from './hotelCashier';

type Booking = {
  hotelName: string;
  roomName: string;
  stay: Stay;
  /** In yuan, as the form shows it. */
  amount: string;
  url: string;
  body: object;
  /** Opens the page where the order is paid. */
  pay: (orderSn: string) => void;
};

/** From the button of an order form to the payment. An unpaid order for the same booking is opened again instead of made twice. */
export class RoomBooking {
  private readonly latch = new Latch();
  private readonly keeper: OrderKeeper;
  private room = { hotelName: '', roomName: '' };

  constructor(private readonly needs: KeeperNeeds & Pick<ScreenContext, 'api' | 'navigator'>) {
    makeModel(this);
    this.keeper = new OrderKeeper(
      needs,
      hotelCashier(needs.api, () => this.room),
    );
  }

  get busy(): boolean {
    return this.latch.busy;
  }

  book({ hotelName, roomName, stay, amount, url, body, pay }: Booking): Promise<void> {
    return this.latch.run(async () => {
      const { api, navigator } = this.needs;
      this.room = { hotelName, roomName };
      const order = await this.keeper.order({
        goods: [bookingLine(this.room, stay.from, stay.to)],
        amount,
        details: JSON.stringify(body),
        create: () => api.post(url, { ...body }, { as: 'member' }),
      });
      if (!order) return;
      const { orderSn, isPaid } = order;
      if (isPaid) navigator.push('payStatusCallback', { openType: 0, orderSn, payStatus: 1, isHotel: true });
      else pay(orderSn);
    });
  }
}
