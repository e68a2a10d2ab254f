import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { QuiloAddBank, QuiloBankList } from '../../core/api/shopPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { onMemberChange } from '../../core/screen/onMemberChange';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asId, asRecords, asText, type Id } from '../../core/util/read';

type BankType = { bankId: Id; bankName: string };

export class AddBankModel {
  banks: BankType[] = [];
  place = 0;
  isWheelOpen = false;
  bank: BankType | undefined = undefined;
  branch = '';
  cardNumber = '';
  holder = '';
  /** Stays set once the card is added: the form is spent. */
  private isAdding = false;

  constructor(private readonly needs: Pick<ScreenContext, 'api' | 'appStore' | 'HUD' | 'life' | 'navigator'>) {
    makeModel(this);
    onMemberChange(needs, () => {
      this.isAdding = false;
      this.branch = '';
      this.cardNumber = '';
      this.holder = '';
    });
  }

  async start(): Promise<void> {
    const outcome = await this.needs.api.get(LunvikShopBaseUrl + QuiloBankList, {}, { as: 'member' });
    const types = asRecords(outcome.reply?.data).map((row) => ({ bankId: asId(row.bankId), bankName: asText(row.bankName) }));
    if (types[0]?.bankName) this.banks = types;
  }

  set(field: 'branch' | 'cardNumber' | 'holder', text: string): void {
    this[field] = text;
  }

  showWheel(visible: boolean): void {
    this.isWheelOpen = visible;
    // The banks may not have come when the page was opened.
    if (visible && !this.banks.length) void this.start();
  }

  /** Where the wheel stands, also when nothing is taken from it. */
  turn(index: number): void {
    this.place = index;
  }

  take(): void {
    this.isWheelOpen = false;
    this.bank = this.banks[this.place] ?? this.bank;
  }

  async submit(): Promise<void> {
    const { api, HUD, life } = this.needs;
    const fault = this.fault();
    if (fault) return HUD.show(fault);
    const { branch: bankOpen, cardNumber: bankCardCode, holder: name } = this;
    this.isAdding = true;
    const body = { bankId: this.bank?.bankId, bankOpen, bankCardCode, name };
    const outcome = await api.post(LunvikShopBaseUrl + QuiloAddBank, body, { as: 'member' });
    HUD.show(messageOf(outcome));
    if (isOk(outcome)) life.later(1500, this.showCards);
    else this.isAdding = false;
  }

  /** The list that led here, or a new one for who came by a link. */
  private showCards(): void {
    const { navigator } = this.needs;
    void navigator.popToRouteId('selectBank').catch(() => navigator.replace('selectBank'));
  }

  private fault(): string | undefined {
    if (this.isAdding) return '添加中';
    if (!this.bank) return '银行卡类型未选择';
    if (!this.branch) return '开户支行未填';
    if (!this.cardNumber) return '银行卡号未填';
    return this.holder ? undefined : '持卡人姓名未填';
  }
}
