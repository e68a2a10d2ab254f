import { NewBaseUrl } from '../../core/api/hosts';
import { OrderCreateTourist, OrderGetTouristByUserId } from '../../core/api/tourPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asText } from '../../core/util/read';
import { isPhoneAvailable } from '../../core/util/validation';
import { readTourist, readTourists, travelPapers, type Tourist } from '../shared/tourist';

const wholeBook = 100;

type DateField = 'psptEndDate' | 'birthday';

/** Adds somebody to the book of travellers, or changes who stands there. */
export class TravellerEditorModel {
  /** What was changed; an emptied text counts. */
  typed: Partial<Tourist> = {};
  sheet: 'paper' | DateField | undefined = undefined;
  readonly saving = new Latch();
  /** Somebody new, whose answer never came: they may be in the book. */
  private lost: Tourist | undefined = undefined;

  constructor(
    private readonly needs: ScreenContext,
    readonly stored: Tourist = readTourist({}),
    private readonly refresh?: () => void,
  ) {
    makeModel(this);
  }

  get tourist(): Tourist {
    return { ...this.stored, ...this.typed };
  }

  get isForTravel(): boolean {
    return travelPapers.includes(this.tourist.paperType);
  }

  set(change: Partial<Tourist>): void {
    this.typed = { ...this.typed, ...change };
  }

  show(sheet: TravellerEditorModel['sheet']): void {
    this.sheet = sheet;
  }

  cancel(): void {
    this.needs.navigator.pop();
  }

  /** Closed to further taps until the form is gone. */
  save(): Promise<void> {
    return this.saving.run(async () => {
      const { api, HUD, life, navigator, requireLogin } = this.needs;
      if (this.fault) return HUD.showOnTop(this.fault);
      if (!requireLogin() || (this.lost && !(await this.findLost(this.lost)))) return;
      const { touristId, name, sex, paperType, paperNum, touristType, tel, isSelf, ...papers } = this.tourist;
      const { psptEndDate, cardLssueAt, firstName, lastName, birthday } = papers;
      const body = {
        touristId: asText(touristId),
        name,
        sex,
        paperType,
        paperNum,
        touristType,
        tel,
        isSelf: isSelf ? 1 : 0,
        psptEndDate,
        cardLssueAt,
        firstName,
        lastName,
        birthDay: birthday,
      };
      const outcome = await api.post(NewBaseUrl + OrderCreateTourist, body, { as: 'member' });
      if (outcome.kind === 'none' && !touristId) this.lost = this.tourist;
      // After a lost answer the book tells whether the traveller is in it.
      if (isOk(outcome) || outcome.kind === 'none') this.refresh?.();
      if (!isOk(outcome)) return HUD.showOnTop(messageOf(outcome));
      HUD.showOnTop('添加成功');
      if (await life.pause(500)) navigator.pop();
    });
  }

  /** Who is in the book after all is then changed, instead of added twice. */
  private async findLost({ name, paperNum }: Tourist): Promise<boolean> {
    const { api, HUD } = this.needs;
    const outcome = await api.get(`${NewBaseUrl + OrderGetTouristByUserId}1/${wholeBook}`, {}, { as: 'member' });
    if (!isOk(outcome)) {
      HUD.showOnTop(messageOf(outcome));
      return false;
    }
    const stored = readTourists(outcome.reply).find((one) => one.name === name && one.paperNum === paperNum);
    if (stored) this.set({ touristId: stored.touristId });
    this.lost = undefined;
    return true;
  }

  private get fault(): string | undefined {
    const { name, paperNum, tel } = this.tourist;
    if (!name) return '姓名不能为空';
    if (!paperNum) return '证件号不能为空';
    return isPhoneAvailable(tel) ? undefined : '请输入正确的手机号';
  }
}
