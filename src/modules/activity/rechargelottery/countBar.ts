import type { RechargeLotteryCount } from '@/model/meta/activity/RechargeLotteryData';

/** From the bar's left end to its first node, the width of a node, and the gap between two. */
export const BAR = { first: 52, node: 20, gap: 84 };
const STEP = BAR.gap + BAR.node;
const START = BAR.first + BAR.node / 2;

export const nodeX = (index: number): number => START + STEP * index;

export const barWidth = (tiers: number): number => BAR.first + BAR.node + STEP * (tiers - 1);

/** How far the bar is filled: to the last node that was reached, and on by the share of the way to the next. */
export function filledWidth(tiers: readonly RechargeLotteryCount[], money: number): number {
  const next = tiers.findIndex(({ received }) => !received);
  if (next < 0) return nodeX(tiers.length - 1);
  const need = tiers[next].getTemplate().rechargeMoney;
  if (next === 0) return (START * money) / need;
  const last = tiers[next - 1].getTemplate().rechargeMoney;
  return nodeX(next - 1) + (STEP * (money - last)) / (need - last);
}
