import { WX_OPEN_APPID } from '../../core/env/editions';
import type { Emitter } from '../../core/events/Emitter';
import { onShareResult, registerApp } from '../../platform/wechat/wechat';

/** Once, when the app starts: WeChat learns which app this is, and its share results become app events. */
export function connectWeChat(events: Emitter): () => void {
  void registerApp(WX_OPEN_APPID);
  return onShareResult((result) => events.emit('SendMessageToWX.Resp', result));
}
