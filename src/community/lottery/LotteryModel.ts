/*
 * Holds the state of the prize grid and carries a draw from the tap to the result card. Grid,
 * chances and news load independently, so one can fail while the others show. A draw asks the
 * server while the light runs, and the answer sets both the remaining chances and the cell where
 * the light rests. The card opens only after that.
 */
import { BaseUrl } from '../../core/api/hosts';
import { lotteryDoing } from '../../core/api/mainPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { Loader } from '../../core/screen/Loader';
import { onMemberChange } from '../../core/screen/onMemberChange';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import type { PageShare } from '../../components/share/PageShare';
import { lotteryShare } from './lotteryShare';
import { drawChances, lotteryNews, prizeGrid, readDraw, type Grid } from './prizeGrid';
import { RunningLight } from './RunningLight';

/**
 * The kind is also the key of the card's picture in the grid, so a new kind needs a picture there
 * too.
 */
type ResultCard = { kind: keyof Grid['cards']; title: string; note: string };

/** The middle cells of both sides hold no prize. */
const isPrize = (cell: number) => cell % 4 !== 0;

/** The prize grid: a tap spends one chance, and the server says where the light stops. */
export class LotteryModel {
  readonly grid: Loader<Grid>;
  /** Not known after a lost answer, until they have been read again. */
  readonly chances: ReturnType<typeof drawChances>;
  readonly news: ReturnType<typeof lotteryNews>;
  readonly light: RunningLight;
  readonly share: PageShare;
  card: ResultCard | undefined = undefined;
  private readonly latch = new Latch();

  constructor(private readonly needs: ScreenContext) {
    makeModel(this);
    this.grid = prizeGrid(needs);
    this.chances = drawChances(needs);
    this.news = lotteryNews(needs);
    this.light = new RunningLight(needs.life);
    this.share = lotteryShare(needs);
    onMemberChange(needs, this.closeCard);
  }

  /**
   * While a draw holds the latch, a look at the screen does not reload the chances, because the
   * draw updates them itself.
   */
  start(): void {
    // A new day and new friends bring chances.
    this.needs.life.onLook(() => void (this.latch.busy || this.chances.load()));
    void this.grid.load();
    void this.chances.load();
    void this.news.load();
  }

  closeCard(): void {
    this.card = undefined;
  }

  invite(): void {
    this.closeCard();
    void this.share.open();
  }

  openPrizes(): void {
    this.needs.navigator.push('MyGift');
  }

  /**
   * With the chances unknown, a tap only reads them, and it takes another tap to draw. With 0 left
   * it opens the noChance card and asks the server for nothing.
   */
  draw(): Promise<void> {
    return this.latch.run(async () => {
      const { value } = this.chances;
      if (!value) await this.readChances();
      else if (value.left < 1) this.card = { kind: 'noChance', ...value.over };
      else await this.spin(value.left);
    });
  }

  /**
   * The request and the light start together. For cell 3 the light passes 1 to 8 once and stops at
   * step 11 if the answer is in by then; 3 counts as won, 4 and 8 as missed. No draw becomes cell
   * 0, which puts the light out.
   */
  private async spin(left: number): Promise<void> {
    const asked = this.ask(left);
    await this.light.run(asked.then((draw) => draw?.cell ?? 0));
    const draw = await asked;
    if (!draw) return;
    const { title, note } = draw;
    if (this.light.cell) this.card = { kind: isPrize(this.light.cell) ? 'won' : 'missed', title, note };
    else this.needs.HUD.show(title);
  }

  private async ask(before: number) {
    const { alerts, api, appStore, HUD, life } = this.needs;
    const member = appStore.id;
    const outcome = await api.get(BaseUrl + lotteryDoing, {}, { as: 'member' });
    // The answer belongs to whoever asked, so after a change of member it must not touch the new
    // member's chances.
    if (life.ended || appStore.id !== member) return undefined;
    if (isOk(outcome)) {
      const draw = readDraw(outcome.reply);
      if (this.chances.value) this.chances.set({ ...this.chances.value, left: draw.left });
      return draw;
    }
    HUD.show(messageOf(outcome));
    // Whether it cost a chance, only the server knows.
    this.chances.reset();
    await this.readChances();
    // If the chances could not be read, the old count stands in, and the alert below stays away.
    // With 3 before and 2 now, a draw was counted although its answer never came.
    const left = this.chances.value?.left ?? before;
    if (outcome.kind === 'none' && left < before) void alerts.tell('抽奖已完成', '结果请在“我的奖品”中查看');
    return undefined;
  }

  private async readChances(): Promise<void> {
    await this.chances.load();
    if (!this.chances.value) this.needs.HUD.show(this.chances.refusal);
  }
}
