import { ConsumeView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import type { Clan } from '@/model/meta/clan/Clan';
import { ConsumeItem } from '@/model/meta/item/ConsumeItem';
import { TextUtil } from '@/utils/TextUtil';
import { AbstractPopup } from '@/view';
import { limitName } from '../limitName';
import type layout from './ClanRenameView.layout';

const JADE = 10100001;
/** The constant that tells the price in jade. */
const PRICE = 1805;

export interface ClanRenameView extends Named<typeof layout> {}

/** A new name for the clan. */
export class ClanRenameView extends AbstractPopup {
  constructor(readonly clan: Clan) {
    super(true);
  }

  /** Null while the clan has a free rename. */
  get price(): ConsumeItem | null {
    return this.clan.changeNameCount > 0 ? null : ConsumeItem.createBy(JADE, ConstantTemplate.getIntValue(PRICE));
  }

  override createChildren(): void {
    super.createChildren();
    const { price } = this;
    const oldName = `舊仙盟名：<#g>${TextUtil.escape(this.clan.name)}<#n>`;
    writeIn(this.oldNameBox, oldName, { size: 26, color: onPaper.number, align: 'center' });
    limitName(this.txtInput);
    this.cancelBtn.on('click', this, this.onClose);
    this.freeLabel.visible = !price;
    if (!price) return;
    const cost = this.costBox.addChild(new ConsumeView(TextUtil.colorBrightMap));
    cost.centerX = cost.centerY = 0;
    cost.setData([price]);
  }
}
