import { TurboModuleRegistry, type TurboModule } from 'react-native';

import { untilReturn } from '../wechat/untilReturn';

/** What the phone project's module around the Alipay SDK offers. */
interface AlipayModule extends TurboModule {
  pay(order: string): Promise<unknown>;
}

/** The SDK's own answer; rejects when it stays unknown, and is undefined when nothing could open. */
export function pay(order: string): Promise<unknown> | undefined {
  const answer = TurboModuleRegistry.get<AlipayModule>('Alipay')?.pay(order);
  return answer && untilReturn(answer);
}
