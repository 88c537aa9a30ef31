import { expect, it } from 'vitest';
import type { RechargeLotteryCount } from '@/model/meta/activity/RechargeLotteryData';
import { filledWidth, nodeX } from './countBar';

const needs = [100, 300, 600];
const tiers = (money: number) =>
  needs.map((rechargeMoney) => {
    const tier: Partial<RechargeLotteryCount> = { received: money >= rechargeMoney };
    return Object.assign(tier, { getTemplate: () => ({ rechargeMoney }) }) as unknown as RechargeLotteryCount;
  });

it.each([
  ['half of the way to the first sum', 50, nodeX(0) / 2],
  ['half of the way from the first sum to the second', 200, (nodeX(0) + nodeX(1)) / 2],
  ['the last sum and more', 900, nodeX(2)],
])('fills the bar for %s', (_, money, width) => {
  expect(filledWidth(tiers(money), money)).toBe(width);
});
