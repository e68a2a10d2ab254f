import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { AddressList, DeleteressAdd, lotteryReceive } from '../../core/api/shopPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { KeyedLatch } from '../../core/screen/KeyedLatch';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asRecords, type Id } from '../../core/util/read';
import { fromWire, type DeliveryAddress } from '../shared/deliveryAddress';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;

export type AddressBookParams = {
  /** Receives the address that the member taps. */
  refresh?: (address: DeliveryAddress) => void;
  /** The one that the opener uses now. */
  address?: DeliveryAddress;
  /** Only managed: nobody waits for an address. */
  isPersonal?: boolean;
  /** 1: a tap has a won prize sent to that address. */
  type?: number;
  lotteryId?: Id;
  refreshLottery?: () => void;
};

const claimsPrize = 1;
const asMember = { as: 'member' } as const;

/** The member's delivery addresses, and what a tap on one of them does for the screen below. */
export class AddressBook {
  readonly book: Loader<DeliveryAddress[]>;
  readonly claiming = new Latch();
  private readonly deleting = new KeyedLatch<Id>();

  constructor(
    private readonly needs: Needs,
    private readonly params: AddressBookParams,
  ) {
    makeModel(this);
    this.book = new Loader(needs, {
      ask: (api) => api.post(LunvikShopBaseUrl + AddressList),
      accept: (outcome) => isOk(outcome, 'status'),
      read: ({ data }) => asRecords(data).map(fromWire),
      member: true,
    });
  }

  start(): void {
    void this.book.load();
  }

  select(address: DeliveryAddress): void {
    const { refresh, isPersonal, type } = this.params;
    if (type === claimsPrize) void this.claiming.run(() => this.claim(address));
    else if (!isPersonal && refresh && this.needs.navigator.isTop()) {
      refresh(address);
      this.needs.navigator.pop();
    }
  }

  add(): void {
    this.needs.navigator.push('addAddress', { type: 1, refresh: this.start });
  }

  /** The opener goes on with the address as it is now. */
  edit(item: DeliveryAddress): void {
    const refresh = (saved: DeliveryAddress) => {
      this.start();
      if (this.isInUse(saved)) this.params.refresh?.(saved);
    };
    this.needs.navigator.push('addAddress', { type: 2, item, refresh });
  }

  async remove(address: DeliveryAddress): Promise<void> {
    const { api, HUD } = this.needs;
    const { addressId } = address;
    if (this.isInUse(address)) {
      HUD.showOnTop('地址使用中，无法删除!');
      return;
    }
    await this.deleting.run(addressId, async () => {
      const outcome = await api.post(LunvikShopBaseUrl + DeleteressAdd, { addressId }, asMember);
      if (isOk(outcome, 'status')) {
        this.book.set((this.book.value ?? []).filter((other) => other.addressId !== addressId));
      } else {
        HUD.showOnTop(messageOf(outcome));
      }
      // A list asked for before the deletion would bring the row back. Without a yes only the book knows: it may be gone already.
      if (this.book.busy || !isOk(outcome, 'status')) this.start();
    });
  }

  private isInUse({ addressId }: DeliveryAddress): boolean {
    return String(this.params.address?.addressId) === String(addressId);
  }

  private async claim({ receiverName, mobile, cityName, zoneName, address }: DeliveryAddress): Promise<void> {
    const { api, HUD, navigator } = this.needs;
    const body = {
      lottery_id: this.params.lotteryId,
      receive_name: receiverName,
      receive_mobile: mobile,
      receive_address: cityName + zoneName + address,
    };
    const outcome = await api.post(LunvikShopBaseUrl + lotteryReceive, body, asMember);
    HUD.showOnTop(messageOf(outcome));
    if (isOk(outcome)) navigator.pop();
    // After a lost answer only the list of prizes knows.
    if (isOk(outcome) || outcome.kind === 'none') this.params.refreshLottery?.();
  }
}
