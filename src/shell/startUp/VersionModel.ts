import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { UpdateUrl } from '../../core/api/mixedPaths';
import { __IOS__, __VERSION__Name } from '../../core/env/device';
import { settings } from '../../core/env/settings';
import { isOk } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asText, asTexts, type Json } from '../../core/util/read';
import { openStore } from '../../platform/openUrl/openUrl';

export type AppVersionInfo = {
  version: number;
  required: boolean;
  disVersion: string;
  text: string[];
  link: string;
};

function readVersion(reply: Json): AppVersionInfo {
  return {
    version: asNumber(reply.version),
    required: asNumber(reply.isUpdate, 1) !== 0,
    disVersion: asText(reply.disVersion, 'V.1.0.0'),
    text: asTexts(reply.text),
    link: asText(__IOS__ ? reply.ios : reply.android),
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

  async update(): Promise<void> {
    if (!this.info) return;
    const { link, required } = this.info;
    if (!required) this.visible = false;
    // A link that does not open must not lock the member out of an app that insists on its update.
    const opened = link !== '' && (await openStore(link));
    if (!opened) await openStore(__IOS__ ? settings.storeLinkIos : settings.storeLinkAndroid);
  }
}
