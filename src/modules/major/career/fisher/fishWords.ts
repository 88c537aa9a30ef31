import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';

/** What a fish weighs, as its catcher tells it. */
export const weightText = ({ isBigFish, instance }: Item): string =>
  GameResource.fill(isBigFish ? '重量：{0}斤（大）' : '重量：{0}斤', instance?.weight ?? 0);
