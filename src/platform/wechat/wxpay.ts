import { TurboModuleRegistry, type TurboModule } from 'react-native';

interface Wxpay extends TurboModule {
  isSupported(): Promise<boolean>;
  pay(request: object): Promise<{ errCode?: number }>;
}

/** The app's own pay module, where it exists and WeChat supports payment. */
export async function payInModule(request: Record<string, string>): Promise<void> {
  try {
    const module = TurboModuleRegistry.get<Wxpay>('Wxpay');
    if (await module?.isSupported()) await module?.pay(request);
  } catch {
    // Nobody waits for the outcome.
  }
}
