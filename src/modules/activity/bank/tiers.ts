import type { BankTemplate } from '@/conf/shop/shop';
import type { Goods } from '@/core/ui';
import { CLASSIC } from '@/model/service/activity/open/BankService';

/** What a tier pays on that day. */
export const awardsOf = ({ firstAwards, twoAwards }: BankTemplate, tier: number): Goods[] =>
  tier === CLASSIC ? firstAwards : twoAwards;
