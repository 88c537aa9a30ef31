import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';

/** For who would leave his line. */
export const STAY = '釣魚中，不要分心哦';

/** What a fish weighs, as its catcher tells it. */
export const weightText = ({ isBigFish, instance }: Item): string =>
  GameResource.fill(isBigFish ? '重量：{0}斤（大）' : '重量：{0}斤', instance?.weight ?? 0);
