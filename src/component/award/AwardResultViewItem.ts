import { Ease, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { ItemViewWithNameV_88_80 } from '../item/captioned';
import { ItemView_104_96 } from '../item/sizes';

const DELAY_MS = 100;
const STEP_MS = 60;
const COLUMNS = 3;
const SLIDE_MS = 240;
const SLIDE = 24;

type Cell = { alpha: number; layoutY: number };

/** Lets a cell slide in when its entry is seen for the first time. While the list scrolls, cells change their entries. */
function enter(cell: Cell, index: number, seen: number[]): void {
  Tween.clearAll(cell);
  cell.alpha = 1;
  cell.layoutY = 0;
  if (seen.includes(index)) return;
  seen.push(index);
  const delay = SpeedUtil.transformTime(DELAY_MS + (index % COLUMNS) * STEP_MS);
  cell.alpha = 0;
  cell.layoutY = SLIDE;
  Tween.to(cell, { alpha: 1, layoutY: 0 }, SpeedUtil.transformTime(SLIDE_MS), Ease.sineInOut, null, delay);
}

/** An award in a popup. */
export class AwardResultViewItem extends ItemViewWithNameV_88_80 {
  /** Entries that have made their entrance. Whoever shows new awards empties it first. */
  static indexs: number[] = [];

  override setListIndex(index: number): void {
    super.setListIndex(index);
    enter(this, index, AwardResultViewItem.indexs);
  }
}

/** An award at the end of a fight. */
export class AwardResultViewItem_104_96 extends ItemView_104_96 {
  static indexs: number[] = [];

  override setListIndex(index: number): void {
    super.setListIndex(index);
    enter(this, index, AwardResultViewItem_104_96.indexs);
  }
}
