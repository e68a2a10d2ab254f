/*
 * Joins the loaded member record with one choice of gender or region that is still being saved.
 * The getters read the choice first, then the record, then a default. `save` sets the choice
 * before it posts, drops it on a refusal and reloads after a success; `start` makes the first
 * load.
 */
import type { Regions } from '../../components/regions/regionLevels';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { MemberEdit } from '../../core/api/shopPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { memberRecord, type MemberRecord } from '../../core/session/memberRecord';
import { genders } from '../../core/util/genders';
import { makeModel } from '../../core/util/makeModel';

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'events' | 'HUD' | 'life' | 'navigator' | 'requireLogin'>;
type Choice = { sex?: number; address?: string };
type Sheet = 'gender' | 'region';

/** The member's profile. A choice shows at once, and goes again when the server refuses it. */
export class ProfileModel {
  readonly member: Loader<MemberRecord>;
  /** What is being chosen. */
  sheet: Sheet | undefined = undefined;
  /** What was chosen over which record: the next record replaces it. */
  private chosen: { over: MemberRecord | undefined; choice: Choice } | undefined = undefined;
  private readonly saving = new Latch();

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.member = memberRecord(needs, true);
  }

  start(): void {
    const { events, life } = this.needs;
    // Sent when the screen ends, whether or not anything was saved.
    life.onEnd(() => {
      events.emit('newMemberDetails');
      events.emit('shareSuccess');
    });
    this.reload();
  }

  get currentGender(): number {
    // `??` lets a chosen 0 stand over a recorded 1, where `||` would fall through to the record.
    return this.choice.sex ?? this.member.value?.sex ?? 0;
  }

  get genderText(): string {
    // A number outside the list shows the first entry.
    return genders[this.currentGender] ?? genders[0];
  }

  get address(): string {
    return this.choice.address ?? this.member.value?.address ?? '';
  }

  private get choice(): Choice {
    // Compared by identity: another record object ends the choice even if its fields are equal.
    return this.chosen && this.chosen.over === this.member.value ? this.chosen.choice : {};
  }

  reload(): void {
    void this.member.load();
  }

  editNickname(): void {
    // `reload` is handed over bare, so it must already be bound to this model.
    this.needs.navigator.push('memberInfoDetermine', { type: 'nickname', refreshData: this.reload });
  }

  /** Nothing else is chosen until the last choice is saved. */
  open(sheet: Sheet): void {
    if (!this.saving.busy) this.sheet = sheet;
  }

  close(): void {
    this.sheet = undefined;
  }

  async chooseGender(sex: number): Promise<void> {
    this.close();
    await this.save({ sex });
  }

  async chooseRegion({ province, city, area }: Regions): Promise<void> {
    this.close();
    // A region without a province name closes the sheet and saves nothing. Otherwise the names are
    // joined without a separator: 广东省, 深圳市 and 南山区 give 广东省深圳市南山区.
    if (province.name) await this.save({ address: [province, city, area].map(({ name }) => name ?? '').join('') });
  }

  private save(choice: Choice): Promise<void> {
    const { api, HUD } = this.needs;
    return this.saving.run(async () => {
      this.chosen = { over: this.member.value, choice };
      const outcome = await api.post(LunvikShopBaseUrl + MemberEdit, choice, { as: 'member' });
      HUD.showOnTop(isOk(outcome) ? '保存成功' : messageOf(outcome));
      // After a success the choice stays until the load brings the new record, so the old value
      // does not flash up in between.
      if (!isOk(outcome)) this.chosen = undefined;
      // A lost answer may have been a yes.
      if (isOk(outcome) || outcome.kind === 'none') await this.member.load();
    });
  }
}
