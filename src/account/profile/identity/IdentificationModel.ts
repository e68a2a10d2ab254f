import { askPhoto } from '../../../components/photos/askPhoto';
import { BaseUrl } from '../../../core/api/hosts';
import { getIsIdentifyInfo2, IdentifyCheckUrl } from '../../../core/api/mainPaths';
import { isOk, messageOf } from '../../../core/request/reply';
import { Latch } from '../../../core/screen/Latch';
import { Loader } from '../../../core/screen/Loader';
import type { ScreenContext } from '../../../core/screen/screenContext';
import { makeModel } from '../../../core/util/makeModel';
import { asNumber, asRecord, asText, type Json } from '../../../core/util/read';
import { photosKey, RealNameModel } from './RealNameModel';

type Needs = Pick<
  ScreenContext,
  'alerts' | 'api' | 'appStore' | 'events' | 'HUD' | 'life' | 'navigator' | 'requireLogin' | 'session' | 'storage'
>;

export const photoSlots = ['foregroundImage', 'backgroundImage', 'holdImage'] as const;
export type PhotoSlot = (typeof photoSlots)[number];
type Photos = Record<PhotoSlot, string>;

const noPhotos: Photos = { foregroundImage: '', backgroundImage: '', holdImage: '' };
const missing: Record<PhotoSlot, string> = {
  foregroundImage: '请上传身份证正面照',
  backgroundImage: '请上传身份证背面照',
  holdImage: '请上传手持证件照',
};
const mostAttempts = 5;

/** The server reads name and number from three photos; the member then confirms them. */
export class IdentificationModel {
  /** The server's word on this member; it may ask for the name instead of photos. */
  readonly status: Loader<{ isVerified: boolean }>;
  /** In place of the photos for members who are verified or have used up their attempts. */
  realName: RealNameModel | undefined = undefined;
  photos = noPhotos;
  /** Photos are being read, here or by the server. */
  readonly reading = new Latch();
  /** The slot that a photo is being chosen for. */
  choosing: PhotoSlot | undefined = undefined;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.status = new Loader(needs, {
      ask: (api) => api.get(BaseUrl + getIsIdentifyInfo2),
      read: ({ data }) => {
        // Once it is there it stays, with what was typed: its own success makes this page ask again, and so does a login.
        this.realName ??= this.realNameFor(asRecord(data));
        return { isVerified: asNumber(asRecord(data).isIdentifyCheck) === 1 };
      },
      member: true,
    });
  }

  async start(): Promise<void> {
    await Promise.all([this.status.load(), this.reading.run(this.readCache)]);
  }

  choose(slot: PhotoSlot | undefined): void {
    this.choosing = slot;
  }

  async pick(from: 'camera' | 'album'): Promise<void> {
    const slot = this.choosing;
    this.choose(undefined);
    if (!slot) return;
    const photo = await askPhoto(this.needs, from);
    if (photo) this.setImage(slot, photo);
  }

  async next(): Promise<void> {
    const empty = photoSlots.find((slot) => !this.photos[slot]);
    if (empty) this.needs.HUD.show(missing[empty]);
    else await this.reading.run(this.recognise);
  }

  private async recognise(): Promise<void> {
    const { api, HUD, life, navigator, session } = this.needs;
    const { foregroundImage: frontImg, backgroundImage: backImg, holdImage: thirdImg } = this.photos;
    const answer = api.post(BaseUrl + IdentifyCheckUrl, { frontImg, backImg, thirdImg }, { as: 'member' });
    const outcome = await session.unlessChanged(answer);
    if (!outcome) return;
    if (!isOk(outcome)) return HUD.show(messageOf(outcome));
    if (!outcome.reply.data) return HUD.show('智能识别身份失败, 请重新上传证件照');
    const { identifyNo, trueName } = asRecord(outcome.reply.data);
    navigator.push('IdentificationConfirmPage', {
      idNumber: asText(identifyNo),
      userName: asText(trueName),
      type: 0,
    });
    // Only from that page: who comes back from a login goes on with what they typed.
    const stop = life.onReturn(() => {
      stop();
      void this.leaveWhenVerified();
    });
  }

  private setImage(slot: PhotoSlot, photo: string): void {
    this.photos = { ...this.photos, [slot]: photo };
    this.needs.storage.saveJsonObject(photosKey, this.photos).catch(() => undefined);
  }

  /** Name and number were confirmed on the page above. */
  private async leaveWhenVerified(): Promise<void> {
    await this.status.load();
    if (this.status.value?.isVerified) this.needs.navigator.pop();
  }

  private realNameFor({ identifyNum, isIdentifyCheck, cardId2 }: Json): RealNameModel | undefined {
    if (asNumber(isIdentifyCheck) === 1) return new RealNameModel(this.needs, asText(cardId2));
    return asNumber(identifyNum) >= mostAttempts ? new RealNameModel(this.needs) : undefined;
  }

  private async readCache(): Promise<void> {
    const { appStore, storage } = this.needs;
    const { token } = appStore;
    const cached = asRecord(await storage.getJsonObject(photosKey).catch(() => undefined));
    if (token !== appStore.token) return;
    this.photos = {
      foregroundImage: asText(cached.foregroundImage),
      backgroundImage: asText(cached.backgroundImage),
      holdImage: asText(cached.holdImage),
    };
  }
}
