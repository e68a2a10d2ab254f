import { onMemberChange } from '../../core/screen/onMemberChange';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { hasRegion, type DeliveryAddress } from '../../orders/shared/deliveryAddress';

type Needs = Pick<ScreenContext, 'appStore' | 'HUD' | 'life' | 'navigator' | 'requireLogin'>;
type Options = {
  /** The answer that may bring the member's address has not come. */
  isMissing: () => boolean;
  /** The member chose another address. */
  onChosen?: () => void;
  /** Somebody logged in or out; an address of another member is gone by then. */
  onLogin?: () => void;
};

/** Where a goods page would send the goods to. It belongs to the member who was there when it came. */
export class DeliveryPlace {
  address: DeliveryAddress | undefined = undefined;

  constructor(
    private readonly needs: Needs,
    private readonly options: Options,
  ) {
    makeModel(this);
    onMemberChange(needs, () => {
      this.address = undefined;
    });
    // eslint-disable-next-line no-restricted-syntax -- visitors see goods too, at prices of their own
    needs.life.on('setLogin', () => options.onLogin?.());
  }

  /** The member may well have an address: no reason to ask them for one. */
  get isAwaited(): boolean {
    return !hasRegion(this.address) && this.needs.appStore.isLogin && this.options.isMissing();
  }

  /** The mall's proposal counts only until there is an address. */
  propose(address: DeliveryAddress): void {
    if (!this.address && hasRegion(address)) this.address = address;
  }

  choose(): void {
    const { navigator, requireLogin } = this.needs;
    if (requireLogin({ delay: 500 })) navigator.push('addressAdmin', { refresh: this.onRefresh, address: this.address });
  }

  onRefresh(address: DeliveryAddress): void {
    this.address = address;
    this.options.onChosen?.();
  }

  /** Says so when there is none. */
  require(toast = '请选择配送地址'): boolean {
    if (hasRegion(this.address)) return true;
    this.needs.HUD.show(toast);
    return false;
  }
}
