import { Refusal } from '../../kernel/replies';
import { slice, type State } from '../../kernel/state';
import type { Member } from '../../people/member';
import { moveCoins } from '../../wallet/coins';
import { prizes } from './prizes';

const goods = (name: string, picture: string) => ({ name, icon: `/pictures/lottery/${picture}.svg`, coins: 0, isPhysical: true });
const nothing = (name: string) => ({ ...goods(name, 'none'), isPhysical: false });

/** Clockwise from the top left. Nothing is won in the middle of the sides. */
export const cells = [
  goods('监听耳机', 'headphones'),
  goods('陶瓷马克杯', 'mug'),
  { name: '88 Dovi币', icon: '/pictures/lottery/coins.svg', coins: 88, isPhysical: false },
  nothing('谢谢参与'),
  goods('抱抱熊', 'bear'),
  goods('晴雨伞', 'umbrella'),
  goods('登机箱', 'suitcase'),
  nothing('再接再厉'),
];

/** Cells by number, in turn, so that a few tries show every kind of end. */
const outcomes = [2, 8, 3, 6, 4, 5];

export interface Winner {
  name: string;
  avatar: string;
  at: number;
  prize: string;
}

/** Who may draw how often, and what was won. */
export class Grid {
  readonly winners: Winner[];
  private readonly chances = new Map<number, { left: number; day: string }>();
  private draws = 0;

  constructor(private readonly state: State) {
    this.winners = ['陈小满', '阿哲在路上', '周末不加班', '慢慢旅行的林姐', '橙子汽水', '山里来信', '小禾', '沈知夏'].map(
      (name, index) => ({
        name,
        avatar: `/pictures/avatar/${10_020 + index}.svg`,
        at: state.clock.now() - (index * 47 + 12) * 60_000,
        prize: cells[[0, 2, 5, 1, 4, 2, 6, 5][index]!]!.name,
      }),
    );
  }

  /** Every day brings one more. */
  chancesOf({ id, isCard }: Member): number {
    const today = this.state.clock.day();
    const known = this.chances.get(id) ?? { left: isCard ? 4 : 0, day: '' };
    const left = known.day === today ? known.left : known.left + 1;
    this.chances.set(id, { left, day: today });
    return left;
  }

  /** Spends a chance. Gives the number of the cell, from 1. */
  draw(member: Member): number {
    const left = this.chancesOf(member);
    if (left < 1) throw new Refusal('抽奖机会已用完');
    this.chances.set(member.id, { left: left - 1, day: this.state.clock.day() });
    const cell = outcomes[this.draws++ % outcomes.length]!;
    const prize = cells[cell - 1]!;
    if (prize.coins > 0) moveCoins(this.state, member, prize.coins, '幸运抽奖');
    if (prize.coins > 0 || prize.isPhysical) {
      this.state.get(prizes).win(member.id, prize);
      this.winners.unshift({ name: member.nickName, avatar: member.avatar, at: this.state.clock.now(), prize: prize.name });
    }
    return cell;
  }
}

export const grid = slice((state) => new Grid(state));
