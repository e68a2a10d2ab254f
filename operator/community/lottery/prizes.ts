import { Refusal } from '../../kernel/replies';
import { slice, type State } from '../../kernel/state';
import { demo } from '../../people/seeds';

export interface Prize {
  id: number;
  name: string;
  icon: string;
  /** It goes to an address; others lie with the coupons. */
  isPhysical: boolean;
  expiresAt: number;
  isClaimed: boolean;
}

const day = 86_400_000;

/** What members have won in the prize grid, the newest first. */
class Prizes {
  private readonly byMember = new Map<number, Prize[]>();
  private last = 20;

  constructor(private readonly state: State) {
    const seeds: [number, string, string, boolean, boolean][] = [
      [7, '手绘陶瓷马克杯', '/pictures/goods/mug-2.svg', true, false],
      [6, '满 99 减 10 优惠券', '/pictures/icon/ticket-percent.svg', false, false],
      [5, '晴雨伞', '/pictures/goods/umbrella-4.svg', true, true],
      [4, '88 Dovi币', '/pictures/icon/coins.svg', false, false],
    ];
    this.byMember.set(
      demo.cardHolder.id,
      seeds.map(([id, name, icon, isPhysical, isClaimed]) => ({
        id,
        name,
        icon,
        isPhysical,
        isClaimed,
        expiresAt: state.clock.now() + id * day,
      })),
    );
  }

  of(memberId: number): Prize[] {
    return this.byMember.get(memberId) ?? [];
  }

  /** Gives back the number of the draw. */
  win(memberId: number, prize: Pick<Prize, 'name' | 'icon' | 'isPhysical'>): number {
    const id = ++this.last;
    const won = { ...prize, id, isClaimed: false, expiresAt: this.state.clock.now() + 7 * day };
    this.byMember.set(memberId, [won, ...this.of(memberId)]);
    return id;
  }

  claim(memberId: number, id: number): void {
    const prize = this.of(memberId).find((one) => one.id === id && one.isPhysical);
    if (!prize) throw new Refusal('奖品不存在');
    if (prize.isClaimed) throw new Refusal('奖品已领取');
    prize.isClaimed = true;
  }
}

export const prizes = slice((state) => new Prizes(state));
