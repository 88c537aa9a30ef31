import { ConsumeView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import type { GuMu } from '@/model/meta/gu/GuMu';
import { ConsumeItem } from '@/model/meta/item/ConsumeItem';
import { DataUtil } from '@/utils/DataUtil';
import { TextUtil } from '@/utils/TextUtil';
import { AbstractPopup } from '@/view';
import type layout from './GuMuRenameView.layout';

const JADE = 10100001;
const PRICE = 7004;

export interface GuMuRenameView extends Named<typeof layout> {}

/** A new name for the gu mother. */
export class GuMuRenameView extends AbstractPopup {
  constructor(readonly guMu: GuMu) {
    super(true);
  }

  /** Null for her first name. */
  get price(): ConsumeItem | null {
    return this.guMu.changeNameCount > 0 ? ConsumeItem.createBy(JADE, ConstantTemplate.getIntValue(PRICE)) : null;
  }

  override createChildren(): void {
    super.createChildren();
    const { price, txtInput } = this;
    const oldName = `舊名稱：<#g>${TextUtil.escape(this.guMu.name)}<#n>`;
    writeIn(this.oldNameBox, oldName, { size: 26, color: onPaper.number, align: 'center' });
    txtInput.on('input', null, () => {
      txtInput.text = DataUtil.fitString(txtInput.text, DataUtil.NAME_WIDTH);
    });
    this.cancelBtn.on('click', this, this.onClose);
    this.freeLabel.visible = !price;
    if (!price) return;
    const cost = this.costBox.addChild(new ConsumeView(TextUtil.colorBrightMap));
    cost.centerX = cost.centerY = 0;
    cost.setData([price]);
  }
}
