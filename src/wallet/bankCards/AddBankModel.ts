/*
 * Adds a bank card without adding it twice when an answer is lost. The form fields and the wheel
 * fill the model, `submit` checks them, and `add` sends them under a latch. If no answer comes,
 * the card counts as unsure and is looked up in the member's list by its number; until such a look
 * succeeds, nothing more is sent. A card that was added, or is found, leads to the list of cards.
 */
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { QuiloAddBank, QuiloBankList, QuiloGetBank } from '../../core/api/shopPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asId, asRecords, asText, type Id, type Json } from '../../core/util/read';
import { isNumberOf, readListedCard } from './bankCard';

type BankType = { bankId: Id; bankName: string };

/**
 * A first row without a name makes the whole list count as empty, which also lets the wheel ask
 * again when it is opened.
 */
function readBanks({ data }: Json): BankType[] {
  const banks = asRecords(data).map((row) => ({ bankId: asId(row.bankId), bankName: asText(row.bankName) }));
  return banks[0]?.bankName ? banks : [];
}

export class AddBankModel {
  readonly banks: Loader<BankType[]>;
  place = 0;
  isWheelOpen = false;
  bank: BankType | undefined = undefined;
  branch = '';
  cardNumber = '';
  holder = '';
  readonly adding = new Latch();
  /** A card was sent, and nobody knows whether it arrived. */
  private isUnsure = false;

  constructor(private readonly needs: LoadNeeds & Pick<ScreenContext, 'navigator'>) {
    makeModel(this);
    this.banks = new Loader(needs, { ask: (api) => api.get(LunvikShopBaseUrl + QuiloBankList), read: readBanks, member: true });
  }

  start(): void {
    void this.banks.load();
  }

  set(field: 'branch' | 'cardNumber' | 'holder', text: string): void {
    this[field] = text;
  }

  showWheel(visible: boolean): void {
    this.isWheelOpen = visible;
    // The banks may not have come when the page was opened.
    if (visible && !this.banks.value?.length) void this.banks.load();
  }

  /** Where the wheel stands, also when nothing is taken from it. */
  turn(index: number): void {
    this.place = index;
  }

  /**
   * Takes the bank at the wheel's place, so confirming without turning takes the first one. While
   * no banks are loaded, an earlier choice is kept.
   */
  take(): void {
    this.isWheelOpen = false;
    this.bank = this.banks.value?.[this.place] ?? this.bank;
  }

  async submit(): Promise<void> {
    const fault = this.fault();
    if (fault) this.needs.HUD.show(fault);
    else await this.adding.run(this.add);
  }

  private async add(): Promise<void> {
    const { api, HUD } = this.needs;
    // Copied before the first await, so that typing in the meantime can't change which number is
    // sent and then looked up.
    const { branch: bankOpen, cardNumber: bankCardCode, holder: name } = this;
    // `isMissing` is false both when the card was found and when the look failed, and neither may
    // lead to another post.
    if (this.isUnsure && !(await this.isMissing(bankCardCode))) return;
    const body = { bankId: this.bank?.bankId, bankOpen, bankCardCode, name };
    const outcome = await api.post(LunvikShopBaseUrl + QuiloAddBank, body, { as: 'member' });
    // No answer doesn't mean that nothing was added. The member is asked to submit again only once
    // the list shows that the card isn't there.
    if (outcome.kind === 'none') {
      this.isUnsure = true;
      if (await this.isMissing(bankCardCode)) HUD.show('银行卡未添加成功，请重新提交', 1.5);
    } else {
      HUD.show(messageOf(outcome));
      if (isOk(outcome)) await this.showCards();
    }
  }

  /** Looks whether a card was added although its answer was lost; if so, that was it. */
  private async isMissing(number: string): Promise<boolean> {
    const { api, HUD } = this.needs;
    const outcome = await api.get(LunvikShopBaseUrl + QuiloGetBank, {}, { as: 'member' });
    // The card stays unsure, so the next tap looks again before it sends anything.
    if (!isOk(outcome)) {
      HUD.show(messageOf(outcome));
      return false;
    }
    // The list has come and settles the question either way; a card that is missing may then be
    // sent without another look.
    this.isUnsure = false;
    if (!asRecords(outcome.reply.data).some((row) => isNumberOf(readListedCard(row), number))) return true;
    HUD.show('添加成功');
    await this.showCards();
    return false;
  }

  /** The list that led here, or a new one for who came by a link. */
  private async showCards(): Promise<void> {
    const { life, navigator } = this.needs;
    // Leaves the message up for 1.5 seconds. The latch is still held meanwhile, so a tap during
    // the pause can't send the card again.
    await life.pause(1500);
    await navigator.popToRouteId('selectBank').catch(() => navigator.replace('selectBank'));
  }

  /**
   * Gives only the first fault, in the order of the form. The fields are checked for being filled,
   * not for their form.
   */
  private fault(): string | undefined {
    if (this.adding.busy) return '添加中';
    if (!this.bank) return '银行卡类型未选择';
    if (!this.branch) return '开户支行未填';
    if (!this.cardNumber) return '银行卡号未填';
    return this.holder ? undefined : '持卡人姓名未填';
  }
}
