import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** The qualities that a merge of gu of one quality can give. */
export class GuMergeColorTemplate extends Template {
  color = 0;
  /** Shares of 1 by quality. */
  rates: { key: number; value: number }[] = [];

  /** The chances are those of each gu, on average. */
  static getColorTemplateByItemIds(itemIds: readonly number[]): { key: number; value: number }[] {
    const chances = new Map<number, number>();
    for (const id of itemIds) {
      const color = GameConfig.getItemTemplate(id)?.color ?? 0;
      for (const { key, value } of GameConfig.getGuMergeColorTemplate(color)?.rates ?? []) {
        chances.set(key, (chances.get(key) ?? 0) + value / itemIds.length);
      }
    }
    return [...chances].map(([key, value]) => ({ key, value })).sort((a, b) => a.key - b.key);
  }
}
