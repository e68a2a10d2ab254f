import { LunvikShopBaseUrl } from '../../api/hosts';
import { UpdateUrl } from '../../api/mixedPaths';
import { __IOS__, __VERSION__Name } from '../../env/device';
import { settings } from '../../env/settings';
import { isOk } from '../../request/reply';
import type { ScreenContext } from '../../screen/screenContext';
import { makeModel } from '../../util/makeModel';
import { asNumber, asText, asTexts, type Json } from '../../util/read';
import { openStore } from '../../../platform/openUrl/openUrl';

export type AppVersionInfo = {
  version: number;
  required: boolean;
  disVersion: string;
  text: string[];
  link: string;
};

function readVersion(reply: Json): AppVersionInfo {
  const link = __IOS__ ? asText(reply.ios) || settings.storeLinkIos : asText(reply.android) || settings.storeLinkAndroid;
  return {
    version: asNumber(reply.version),
    required: asNumber(reply.isUpdate, 1) !== 0,
    disVersion: asText(reply.disVersion, 'V.1.0.0'),
    text: asTexts(reply.text),
    link,
  };
}

/** Offers a newer version of the app, and insists when it is required. */
export class VersionModel {
  /** There when it is newer than this one. */
  info: AppVersionInfo | undefined = undefined;
  visible = false;

  constructor(private readonly api: ScreenContext['api']) {
    makeModel(this);
  }

  async check(): Promise<void> {
    const outcome = await this.api.get(LunvikShopBaseUrl + UpdateUrl);
    if (!isOk(outcome)) return;
    const info = readVersion(outcome.reply);
    if (info.version <= __VERSION__Name) return;
    this.info = info;
    this.visible = true;
  }

  update(): void {
    if (!this.info) return;
    if (!this.info.required) this.visible = false;
    void openStore(this.info.link);
  }
}
