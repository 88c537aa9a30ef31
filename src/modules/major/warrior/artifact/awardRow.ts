import { ItemView } from '@/component';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { Box } from '@/engine';

const STEP = 101;
const COLUMNS = 4;

/** Shows awards in lines, the most precious first, and no more than `most`. Gives the height that they take. */
export function fillAwards(box: Box, awards: readonly AwardItem[], most = awards.length): number {
  const sorted = [...awards]
    .sort((a, b) => b.getTemplate().color - a.getTemplate().color || a.id - b.id)
    .slice(0, most);
  for (const [i, award] of sorted.entries()) {
    const view = box.addChild(new ItemView(88, 80)).pos((i % COLUMNS) * STEP, Math.floor(i / COLUMNS) * STEP);
    view.dataSource = award;
  }
  box.width = Math.min(COLUMNS, sorted.length) * STEP - (STEP - 88);
  return Math.ceil(sorted.length / COLUMNS) * STEP - (STEP - 88);
}
