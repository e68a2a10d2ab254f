import { WX_APPID } from '../../core/env/editions';
import { launchMiniProgram } from '../../platform/miniProgram/miniProgram';

/** Opens a page of the edition's own mini-program. False when there is nothing to open it with. */
export const pullUpApplets = (path: string): Promise<boolean> => launchMiniProgram(WX_APPID, path);
