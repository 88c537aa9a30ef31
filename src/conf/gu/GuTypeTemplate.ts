import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A kind of gu. */
export class GuTypeTemplate extends Template {
  id = 0;
  name = '';

  /** The kind that becomes likelier when these are merged: the most frequent one, if there is one. */
  static getGuTypeByItemIds(itemIds: readonly number[]): GuTypeTemplate | null {
    const counts = new Map<number, number>();
    for (const id of itemIds) {
      const type = GameConfig.getGuTemplate(GameConfig.getItemTemplate(id)?.target ?? 0)?.type;
      if (type) counts.set(type, (counts.get(type) ?? 0) + 1);
    }
    const [first, second] = [...counts].sort((a, b) => b[1] - a[1]);
    return first && first[1] > (second?.[1] ?? 0) ? GameConfig.getGuTypeTemplate(first[0]) : null;
  }
}
