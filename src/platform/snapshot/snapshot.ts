import type { RefObject } from 'react';
import { findNodeHandle, TurboModuleRegistry, type TurboModule, type View } from 'react-native';

/** What the phone project's snapshot module offers. */
interface SnapshotModule extends TurboModule {
  captureRef(view: number, options: { format: 'png'; quality: number; result: 'tmpfile' }): Promise<string>;
}

/** The address of a picture of a view, as it is on the screen; none where the phone cannot make one. */
export async function takeSnapshot(view: RefObject<View | null>): Promise<string | undefined> {
  const module = TurboModuleRegistry.get<SnapshotModule>('RNViewShot');
  const handle = findNodeHandle(view.current);
  if (!module || handle === null) return undefined;
  const file = await module.captureRef(handle, { format: 'png', quality: 1, result: 'tmpfile' }).catch(() => undefined);
  return file && (file.startsWith('file://') ? file : `file://${file}`);
}
