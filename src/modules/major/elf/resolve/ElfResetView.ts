import { AwardStrip, ConsumeView } from '@/component';
import type { Named } from '@/component/layout';
import { FormulaUtil } from '@/conf/FormulaUtil';
import { JADE } from '@/conf/goods';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { TextUtil } from '@/media/TextUtil';
import type { Item } from '@/model/meta/item/Item';
import { AbstractPopup } from '@/view';
import { ElfItemView } from '../ElfItemView';
import type layout from './ElfResetView.layout';

const MARGIN = 18;

export interface ElfResetView extends Named<typeof layout> {}

/** What it costs to take a spirit back to its first level, and what that gives back. */
export class ElfResetView extends AbstractPopup {
  constructor(readonly item: Item) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { item, awardBox } = this;
    this.elfBox.addChild(new ElfItemView()).dataSource = item;
    const returns = awardBox.addChild(new AwardStrip(88, 'center'));
    returns.pos(MARGIN, MARGIN).width = awardBox.width - 2 * MARGIN;
    returns.setAwards(item.getRebornElfExp(false));
    const price = this.costBox.addChild(new ConsumeView(TextUtil.colorBrightMap, '', true));
    price.centerX = 0;
    price.setData([ConsumeItem.createBy(JADE, FormulaUtil.evalResetElf())]);
  }
}
