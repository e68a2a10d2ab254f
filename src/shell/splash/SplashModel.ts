import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { QuiloStartImg } from '../../core/api/shopPaths';
import { __APP_VERSION__, __IOS__, isIphoneX } from '../../core/env/device';
import { WX_LOGIN_KEY } from '../../core/env/editions';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asList, asWebAddress } from '../../core/util/read';
import { fetchViews } from '../later';
import { launchScreen } from '../../platform/launchScreen/launchScreen';

const versionKey = '__APP_VERSION__';
/** The phone's own picture never covers the app for longer, however slow the server is. */
const longestWait = 2000;

/**
 * The first screen. Who knows this version sees one picture and a countdown; on the first start of a
 * new version there is a guide of several pictures.
 */
export class SplashModel {
  time = 5;
  pictures: string[] = [];
  isKnownVersion = false;
  canSkip = false;
  private isCounting = false;
  private waiting = true;
  private hasAnswer = false;

  constructor(private readonly needs: Pick<ScreenContext, 'api' | 'life' | 'navigator' | 'storage'>) {
    makeModel(this);
    this.isKnownVersion = this.canSkip = needs.storage.peekString(versionKey) === __APP_VERSION__;
    launchScreen.keep();
    needs.life.onEnd(launchScreen.hide);
  }

  /** The list's last picture greets those who know the version; the others are the guide. */
  get greeting(): string | undefined {
    return this.isKnownVersion ? this.pictures.at(-1) : undefined;
  }

  get guide(): string[] {
    return this.isKnownVersion ? [] : this.pictures.slice(0, -1);
  }

  async start(): Promise<void> {
    const { life, storage } = this.needs;
    life.later(longestWait, this.stopWaiting);
    const seen = await storage.getString(versionKey, '').catch(() => '');
    this.isKnownVersion = seen === __APP_VERSION__;
    if (this.isKnownVersion) this.countDown();
    await this.loadPictures();
    this.stopWaiting();
  }

  leave(): void {
    const { navigator, storage } = this.needs;
    if (!navigator.isTop()) return;
    launchScreen.hide();
    if (__IOS__) navigator.resetTo('mainPage');
    else navigator.push('mainPage');
    // A guide that came too late, or not at all, is due at the next start.
    if (this.hasAnswer) storage.saveString(versionKey, __APP_VERSION__).catch(() => undefined);
  }

  private async loadPictures(): Promise<void> {
    const outcome = await this.needs.api.get(`${LunvikShopBaseUrl}${QuiloStartImg}?loginKey=${WX_LOGIN_KEY}`);
    if (!this.isKnownVersion) await fetchViews().catch(this.stopWaiting);
    // A guide that comes after the countdown has begun would be torn away in the middle.
    if (!this.isKnownVersion && !this.waiting) return;
    this.hasAnswer = outcome.reply !== undefined;
    const list = asList(isIphoneX ? outcome.reply?.image2 : outcome.reply?.image);
    this.pictures = list.flatMap((picture) => asWebAddress(picture) ?? []);
  }

  private stopWaiting(): void {
    this.waiting = false;
    launchScreen.hide();
    if (this.guide.length === 0) this.countDown();
  }

  private countDown(): void {
    if (this.isCounting) return;
    this.isCounting = true;
    this.canSkip = true;
    this.needs.life.every(1000, () => {
      this.time--;
      if (this.time === 0) this.leave();
    });
  }
}
