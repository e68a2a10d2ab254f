import type { Regions } from '../../components/regions/regionLevels';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { AddressAdd, AddressList } from '../../core/api/shopPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asId, asNumber, asRecords } from '../../core/util/read';
import { fromWire, hasRegion, type DeliveryAddress } from '../shared/deliveryAddress';

type Needs = Pick<ScreenContext, 'api' | 'HUD' | 'life' | 'navigator'>;

export type AddressFormParams = {
  /** 1 a new address, 2 a change of `item`. */
  type?: number;
  item?: DeliveryAddress;
  refresh?: (address: DeliveryAddress) => void;
};

type TypedField = 'receiverName' | 'mobile' | 'address';

const samePlace = (a: DeliveryAddress, b: DeliveryAddress) =>
  (['receiverName', 'mobile', 'address', 'proviceId', 'cityId', 'zoneId'] as const).every(
    (field) => String(a[field]) === String(b[field]),
  );

/** One address being written, new or changed. */
export class AddressForm {
  readonly isEdit: boolean;
  draft: DeliveryAddress = fromWire({});
  readonly saving = new Latch();
  isChoosing = false;
  /** A new address whose answer was lost: the book may have it all the same. */
  private unsure: DeliveryAddress | undefined = undefined;

  constructor(
    private readonly needs: Needs,
    private readonly params: AddressFormParams,
  ) {
    makeModel(this);
    this.isEdit = params.type === 2 && params.item !== undefined;
    const stored = this.isEdit ? fromWire(params.item) : { ...fromWire({}), isDefault: 1 };
    this.draft = asNumber(stored.townId) ? stored : { ...stored, townName: '', townId: 0 };
  }

  type(field: TypedField, text: string): void {
    this.change({ [field]: text });
  }

  setDefault(isDefault: boolean): void {
    this.change({ isDefault: isDefault ? 1 : 0 });
  }

  private change(fields: Partial<DeliveryAddress>): void {
    this.draft = { ...this.draft, ...fields };
  }

  openRegions(): void {
    this.isChoosing = true;
  }

  closeRegions(): void {
    this.isChoosing = false;
  }

  choose({ province, city, area, town }: Regions): void {
    this.isChoosing = false;
    this.change({
      proviceName: province.name ?? '',
      proviceId: province.id ?? '',
      cityName: city.name ?? '',
      cityId: city.id ?? '',
      zoneName: area.name ?? '',
      zoneId: area.id ?? '',
      townName: town.name ?? '',
      townId: town.id ?? 0,
    });
  }

  /** What keeps the address from being saved. */
  get problem(): string | undefined {
    const { receiverName, mobile, address } = this.draft;
    if (!receiverName) return '姓名不能为空';
    if (!/^1[3456789]\d{9}$/.test(mobile)) return '请输入正确的11位手机号';
    if (!address) return '请输入详细地址';
    return hasRegion(this.draft) ? undefined : '请选择您的所在区域';
  }

  async save(): Promise<void> {
    if (this.problem) this.needs.HUD.showOnTop(this.problem);
    else await this.saving.run(this.send);
  }

  /** Ends when the screen has closed, so that a second tap cannot make a second address. */
  private async send(): Promise<void> {
    const { api, HUD, life, navigator } = this.needs;
    if (this.unsure && !(await this.findUnsure(this.unsure))) return;
    const record = { ...this.draft };
    const outcome = await api.post(LunvikShopBaseUrl + AddressAdd, record, { as: 'member' });
    if (!isOk(outcome, 'status')) {
      if (outcome.kind === 'none' && !record.addressId) this.unsure = record;
      if (outcome.reply) HUD.showOnTop(`操作失败：${messageOf(outcome)}`);
      return;
    }
    HUD.showOnTop('操作成功！');
    record.addressId ||= asId(outcome.reply.addressId);
    await life.pause(200);
    this.params.refresh?.(record);
    navigator.pop();
  }

  /** Looks whether the lost address was saved; if so, saving goes on as a change of it. */
  private async findUnsure(lost: DeliveryAddress): Promise<boolean> {
    const outcome = await this.needs.api.post(LunvikShopBaseUrl + AddressList, {}, { as: 'member' });
    if (!isOk(outcome, 'status')) {
      if (outcome.reply) this.needs.HUD.showOnTop(`操作失败：${messageOf(outcome)}`);
      return false;
    }
    const saved = asRecords(outcome.reply.data)
      .map(fromWire)
      .find((address) => samePlace(address, lost));
    if (saved) this.change({ addressId: saved.addressId });
    this.unsure = undefined;
    return true;
  }
}
