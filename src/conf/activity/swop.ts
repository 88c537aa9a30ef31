import type { AwardItem } from '@/conf/item/AwardItem';
import { cost } from '@/conf/Sheet';
import { Template } from '@/conf/Template';

/** What aura buys while players swap blessings. */
export class SwopTemplate extends Template {
  id = 0;
  order = 0;
  /** How often in a run. */
  count = 0;
  consumeItem = cost();
  awards: AwardItem[] = [];
}

/** A prayer of the day. */
export class SwopWishTemplate extends Template {
  id = 0;
  /** From 1. */
  num = 0;
  /** Points of the day that it asks for; 0: it is free. */
  need = 0;
}
