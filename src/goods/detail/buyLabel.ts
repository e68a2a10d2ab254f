/**
 * Decides what the share and buy buttons say, and whether buying is off, from plain values alone.
 */
type Shopper = { isMember: boolean; comeFromFree: boolean; isSend: boolean; shareMoney: string };
type Label = { text: string; amount?: string; isOff?: boolean };

/**
 * Number('') is 0, so an empty shareMoney counts like '0'. With '5' a member gets ¥5, anyone else
 * undefined.
 */
const amountOf = ({ isMember, shareMoney }: Pick<Shopper, 'isMember' | 'shareMoney'>) =>
  isMember && Number(shareMoney) > 0 ? `¥${shareMoney}` : undefined;

export function shareLabel(shopper: Pick<Shopper, 'isMember' | 'shareMoney'>): Label {
  const amount = amountOf(shopper);
  return { text: amount ? '分享赚' : '分享', amount };
}

export function buyLabel(shopper: Shopper): Label {
  const { isMember, comeFromFree, isSend } = shopper;
  const amount = amountOf(shopper);
  // A free piece needs a member and isSend together. The amount is kept even when the button is
  // off.
  if (comeFromFree && !(isMember && isSend)) return { text: '暂无领取资格', amount, isOff: true };
  return { text: amount ? '购买返' : '立即购买', amount };
}
