import { NativeEventEmitter, NativeModules, type NativeModule } from 'react-native';

import type { UpdatePrompt, UpdateReport } from './types';

type BundleUpdates = NativeModule & {
  disallowRestart(): void;
  /** Checks now and at every return to the foreground; reports by the event "report". */
  sync(options: { installMode: 'immediate'; checkFrequency: 'onAppResume'; updateDialog: UpdatePrompt }): void;
};

/** Looks for new code and installs it; the app is never restarted under the user's hands. */
export function syncBundle(updateDialog: UpdatePrompt, onReport: (report: UpdateReport) => void): () => void {
  const service = NativeModules.BundleUpdates as BundleUpdates | undefined;
  if (!service) return () => undefined;
  const subscription = new NativeEventEmitter(service).addListener('report', onReport);
  service.disallowRestart();
  service.sync({ installMode: 'immediate', checkFrequency: 'onAppResume', updateDialog });
  return () => subscription.remove();
}
