import { NativeEventEmitter, NativeModules, type NativeModule } from 'react-native';

/** Messages of the push service, as long as the native project contains it. */
export function onPushMessage(handler: (message: unknown) => void): () => void {
  const service = NativeModules.PushService as NativeModule | undefined;
  if (!service) return () => undefined;
  const subscription = new NativeEventEmitter(service).addListener('message', handler);
  return () => subscription.remove();
}
