import { Platform, TurboModuleRegistry, type TurboModule } from 'react-native';

interface Launcher extends TurboModule {
  launchMiniProgram(id: string, path: string): void;
}

/** Opens a page of a WeChat mini-program. What happens there is not reported back. */
export async function launchMiniProgram(id: string, path: string): Promise<boolean> {
  const name = Platform.OS === 'ios' ? 'launchMiniProgram' : 'ShareToWXMiniProgram';
  const launcher = TurboModuleRegistry.get<Launcher>(name);
  launcher?.launchMiniProgram(id, path);
  return launcher !== null;
}
