import { fishScore } from '@/conf/career/fishPrice';
import type { Item } from '@/model/meta/item/Item';

/** What a fish is worth in the contest. */
export const getFishScore = (item: Item): number => fishScore(item.getTemplate().color, item.instance?.weight ?? 0);
