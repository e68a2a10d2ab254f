import { DeviceEventEmitter, NativeEventEmitter, NativeModules, Platform, type NativeModule } from 'react-native';

import type { NativeJumpPayload, NativeJumpEvent } from './types';

/** Hands on the targets that a push message or a shared link brought to the phone. */
export function onNativeJump(handler: (event: NativeJumpEvent, jump: NativeJumpPayload) => void): () => void {
  if (Platform.OS === 'android') {
    const subscription = DeviceEventEmitter.addListener('share', (jump: NativeJumpPayload) => handler('share', jump));
    return () => subscription.remove();
  }
  const bridge = NativeModules.NativeBridge as NativeModule | undefined;
  if (!bridge) return () => undefined;
  const subscription = new NativeEventEmitter(bridge).addListener('sendValue', (jump: NativeJumpPayload) =>
    handler('sendValue', jump),
  );
  return () => subscription.remove();
}
