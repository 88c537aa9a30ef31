import type { BankTemplate } from '@/conf/shop/shop';
import type { Goods } from '@/core/ui';

export const [CLASSIC, HONOUR] = [8101, 8102];

/** What a tier pays on that day. */
export const awardsOf = ({ firstAwards, twoAwards }: BankTemplate, tier: number): Goods[] =>
  tier === CLASSIC ? firstAwards : twoAwards;
