/** Coins for the first, second, … day in a row; the last one stays. */
const rewards = [5, 5, 6, 8, 10, 12, 20];
export const rewardAfter = (days: number) => rewards[Math.min(days, rewards.length - 1)]!;

/** Days before today on which the card holder signed in, the latest first. */
const days = [1, 2, 3, 5, 6, 7, 8, 10, 11, 13, 14, 15, 16, 18, 19, 20, 22, 23, 24, 26, 27, 28, 30];

function inARowBefore(day: number): number {
  return days.includes(day + 1) ? 1 + inARowBefore(day + 1) : 0;
}

/** How many days ago, and what it brought. */
export const pastSignIns = days.map((ago): [ago: number, coins: number] => [ago, rewardAfter(inARowBefore(ago))]);
