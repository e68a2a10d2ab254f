import { DeviceEventEmitter, TurboModuleRegistry, type TurboModule } from 'react-native';

import type { LinkCard, MiniProgramCard, ShareResult, ShareScene, WeChatPayRequest } from './types';
import { untilReturn } from './untilReturn';

type Message = { type: 'imageUrl'; imageUrl: string; thumbImage: string } | ({ type: 'news' } & LinkCard);

/** What the phone project's module around the WeChat SDK offers. */
interface WeChatModule extends TurboModule {
  registerApp(openAppId: string): Promise<boolean>;
  isWXAppInstalled(): Promise<boolean>;
  sendAuthRequest(scope: string, state: string): Promise<{ code?: string } | undefined>;
  pay(request: WeChatPayRequest): Promise<unknown>;
  shareToSession(message: Message): Promise<unknown>;
  shareToTimeline(message: Message): Promise<unknown>;
}

interface CardModule extends TurboModule {
  shareToWXMiniProgram(
    openAppId: string,
    webpageUrl: string,
    path: string,
    title: string,
    desc: string,
    picture: string,
    userName: string,
  ): void;
}

const sdk = () => TurboModuleRegistry.get<WeChatModule>('WeChat');

export async function registerApp(openAppId: string): Promise<void> {
  await sdk()
    ?.registerApp(openAppId)
    .catch(() => false);
}

export async function isWeChatInstalled(): Promise<boolean> {
  const answer = await sdk()
    ?.isWXAppInstalled()
    .catch(() => false);
  return answer === true;
}

/** The code to log in with; none when the user refuses or WeChat fails. */
export async function authorize(scope: string, state: string): Promise<string | undefined> {
  const answer = sdk()?.sendAuthRequest(scope, state);
  const result = answer && (await untilReturn(answer).catch(() => undefined));
  return result?.code || undefined;
}

/** The SDK's own answer; rejects when it stays unknown, and is undefined when nothing could open. */
export function pay(request: WeChatPayRequest): Promise<unknown> | undefined {
  const answer = sdk()?.pay(request);
  return answer && untilReturn(answer);
}

/** Whether the card was handed over; how the share ends comes through `onShareResult`. */
export async function shareMiniProgram(card: MiniProgramCard): Promise<boolean> {
  const module = TurboModuleRegistry.get<CardModule>('ShareToWXMiniProgram');
  if (!module) return false;
  const { openAppId, webpageUrl, path, title, desc, picture, userName } = card;
  module.shareToWXMiniProgram(openAppId, webpageUrl, path, title, desc, picture, userName);
  return true;
}

export const sharePicture = (address: string, scene: ShareScene) =>
  send({ type: 'imageUrl', imageUrl: address, thumbImage: address }, scene);

export const shareLink = (link: LinkCard, scene: ShareScene) => send({ type: 'news', ...link }, scene);

async function send(message: Message, scene: ShareScene): Promise<boolean> {
  const module = sdk();
  if (!module) return false;
  // Its promise may wait for the share itself, so only a refusal to start is of interest.
  const sent = scene === 'session' ? module.shareToSession(message) : module.shareToTimeline(message);
  sent.catch(() => DeviceEventEmitter.emit('SendMessageToWX.Resp', { errCode: -1 }));
  return true;
}

export function onShareResult(handler: (result: ShareResult) => void): () => void {
  const subscription = DeviceEventEmitter.addListener('SendMessageToWX.Resp', handler);
  return () => subscription.remove();
}
