/*
 * Shows a heading with the quality that was merged and below it the cards that came of it, centred
 * in a width of 640. The constructor works out columns, width and height from the number of awards
 * and sizes the item to match, so that items can be stacked. play fades it in, and finish puts it
 * at its end state at once.
 */
import { writeIn } from '@/component';
import { onPaper } from '@/component/layout/tokens';
import { AwardItem } from '@/conf/item/AwardItem';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { type Callback, Ease, List, runCallback, Sprite, Tween } from '@/engine';
import type { GuMergeResult } from '@/model/meta/gu/GuMerge';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GuCardView } from '../GuCardView';

const WIDTH = 640;
const HEAD = 44;
const CELL = 104;
const GAP = { x: 16, y: 14 };
const IN_A_ROW = 5;
const RISE_MS = 240;

/** What the cards of one quality have become. More than a row of them scroll. */
export class GuMergeResultViewItem extends Sprite {
  constructor({ color, awardList }: GuMergeResult) {
    super();
    const head = this.addChild(new Sprite().size(WIDTH, HEAD));
    const colorCode = ColorTemplate.getHexColorInBright(color);
    const text = GameResource.fill('<{0}>{1}色靈蠱<#n>融煉產出', colorCode, ColorTemplate.getName(color));
    writeIn(head, text, { font: 'title', size: 26, align: 'center', color: onPaper.soft });

    const list = this.addChild(new List());
    const scrolls = awardList.length > IN_A_ROW;
    const columns = Math.min(IN_A_ROW, awardList.length);
    // The last card has no gap after it. Three cards take 3 * 120 - 16 = 344 and start at 148;
    // five take 584 and start at 28.
    const width = columns * (CELL + GAP.x) - GAP.x;
    // A list that scrolls is 170 high: one row, the gap and half of the second row, which hints
    // that there is more. A single row gets 114.
    const height = scrolls ? CELL * 1.5 + GAP.y : CELL + 10;
    Object.assign(list, { itemRender: GuCardView, repeatX: columns, spaceX: GAP.x, spaceY: GAP.y, width, height });
    if (scrolls) list.vScrollBarSkin = '';
    list.pos((WIDTH - width) / 2, HEAD + 6);
    list.array = AwardItem.generate(awardList);
    // The height follows the list, 220 if it scrolls and 164 if not.
    this.size(WIDTH, HEAD + 6 + height);
  }

  /** Comes up from below. */
  play(done: Callback): void {
    // Only the alpha runs; the place stays as it was set, so a stack around it does not shift.
    this.alpha = 0;
    Tween.to(this, { alpha: 1 }, SpeedUtil.transformTime(RISE_MS), Ease.sineOut, () => runCallback(done));
  }

  finish(): void {
    // The tween has to go first, or it would set the alpha back to a value on its way.
    Tween.clearAll(this);
    this.alpha = 1;
  }
}
