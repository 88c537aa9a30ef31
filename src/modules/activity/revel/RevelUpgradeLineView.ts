import { heading, node } from '@/component/layout';
import type { RevelUpgradeTemplate } from '@/conf/activity/RevelUpgradeTemplate';
import { List, View } from '@/engine';
import { RevelUpgradeViewItem } from './RevelUpgradeViewItem';

const WIDTH = 574;
const LIST_TOP = 60;
const GAP = 8;

/** The ways of one type under its name. */
export class RevelUpgradeLineView extends View {
  setData(list: readonly RevelUpgradeTemplate[] | undefined, typeName: string): void {
    if (!list) return;
    const ways = this.addChild(new List());
    ways.itemRender = RevelUpgradeViewItem;
    ways.spaceY = GAP;
    ways.repeatX = 1;
    ways.y = LIST_TOP;
    ways.array = [...list];
    this.createView(node('View', {}, [heading({ text: typeName, x: 0, y: 14, width: WIDTH })]));
    this.size(WIDTH, LIST_TOP + ways.height);
  }
}
