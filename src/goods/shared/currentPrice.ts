import { FlashState, type SkuDetail } from './skuRecord';

/** What one piece costs now, and the price it is compared with. */
export function currentPrice({ actInfo, vipPrice, nowPrice }: SkuDetail): { amount: string; struck: string } {
  const isRunning = actInfo.isSeckillAct && actInfo.actType === FlashState.running;
  return isRunning ? { amount: actInfo.actPrice, struck: vipPrice } : { amount: vipPrice, struck: nowPrice };
}
