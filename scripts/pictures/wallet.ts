import { rect } from '../../operator/pictures/shapes';
import { ink, paint, text, type Picture, type Pictures } from './art';
import { drawn } from './drawn';

/** A booking's price with the reduction in it, as the rules explain it. */
function example(rows: [string, string][], marked: number): Picture {
  const height = 20 + rows.length * 34;
  const row = ([name, value]: [string, string], index: number) => {
    const y = 27 + index * 34;
    const isMarked = index === marked;
    const color = isMarked ? ink.deep : ink.text;
    return (
      (isMarked ? rect(10, y - 15, 299, 30, ink.cream, 6) : '') +
      text(24, y, name, 13, color).replace('text-anchor="middle"', '') +
      text(295, y, value, 13, color).replace('"middle"', '"end"')
    );
  };
  return {
    width: 319,
    height,
    body: rect(0, 0, 319, height, '#F7F8FA', 10) + rect(0, 0, 4, height, paint('orange'), 2) + rows.map(row).join(''),
  };
}

export const wallet: Pictures = {
  'imgs/wallet/headerMoney.png': drawn('header-money', 375, 240),
  'imgs/wallet/headerCoins.png': drawn('header-coins', 375, 80),
  'imgs/wallet/coins.png': drawn('coins', 180, 120),
  'imgs/wallet/redPacket.png': drawn('red-packet', 90, 111),
  'imgs/wallet/purseEmpty.png': drawn('purse-empty', 180, 120),
  'imgs/wallet/reduction1.png': example(
    [
      ['西湖湖滨云舍酒店', '1 间 1 晚'],
      ['立减优惠', '已选：立减50元'],
    ],
    1,
  ),
  'imgs/wallet/reduction2.png': example(
    [
      ['房费', '¥368.00'],
      ['立减50元优惠', '-¥50.00'],
      ['应付总额', '¥318.00'],
    ],
    1,
  ),
};
