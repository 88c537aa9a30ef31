import { AwardItem } from '@/conf/item/AwardItem';
import type { WarriorUpLotteryInfoTemplate } from '@/conf/summon/WarriorUpLotteryInfoTemplate';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { formOnCard } from '../formOnCard';

/** The hero whom a row of the featured heroes stands for. */
export const heroOf = (info: WarriorUpLotteryInfoTemplate | null | undefined): WarriorFormState | null =>
  info ? formOnCard(AwardItem.createBy(info.itemId, 1)) : null;
