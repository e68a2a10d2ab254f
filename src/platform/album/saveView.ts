import type { RefObject } from 'react';
import { findNodeHandle, TurboModuleRegistry, type TurboModule, type View } from 'react-native';

import { saveFile } from './album';

/** What the phone project's snapshot module offers. */
interface SnapshotModule extends TurboModule {
  captureRef(view: number, options: { format: 'png'; quality: number; result: 'tmpfile' }): Promise<string>;
}

/** Puts a picture of a view, as it is on the screen, into the album. Without the module it ends in false. */
export async function saveView(view: RefObject<View | null>): Promise<boolean> {
  try {
    const module = TurboModuleRegistry.get<SnapshotModule>('RNViewShot');
    const handle = findNodeHandle(view.current);
    if (!module || handle === null) return false;
    const file = await module.captureRef(handle, { format: 'png', quality: 1, result: 'tmpfile' });
    return await saveFile(file.startsWith('file://') ? file : `file://${file}`);
  } catch {
    return false;
  }
}
