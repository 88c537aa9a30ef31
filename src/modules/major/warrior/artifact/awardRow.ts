import { ItemView } from '@/component';
import type { Box } from '@/engine';
import type { AwardItem } from '@/model/meta/item/AwardItem';

const STEP = 101;

/** Shows awards in lines, the most precious first. Gives the height that they take. */
export function fillAwards(box: Box, awards: readonly AwardItem[], columns = 4): number {
  const sorted = [...awards].sort((a, b) => b.getTemplate().color - a.getTemplate().color || a.id - b.id);
  for (const [i, award] of sorted.entries()) {
    const view = box.addChild(new ItemView(88, 80)).pos((i % columns) * STEP, Math.floor(i / columns) * STEP);
    view.dataSource = award;
  }
  box.width = Math.min(columns, sorted.length) * STEP - (STEP - 88);
  return Math.ceil(sorted.length / columns) * STEP - (STEP - 88);
}
