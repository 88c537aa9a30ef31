import { FormSheet, ItemContext, ItemViewWithTex, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { TextUtil } from '@/media/TextUtil';
import { ApexWarrior } from '@/model/meta/tournament/ApexWarrior';
import { AbstractPopup } from '@/view';
import type layout from './PartnerPreviewView.layout';

export interface PartnerPreviewView extends Named<typeof layout> {}

/** A partner, before and after he is recruited. */
export class PartnerPreviewView extends AbstractPopup {
  private readonly costView = new ItemViewWithTex(
    new ItemContext({ leftDesc: '招募花費：', showNeed: true, fontSize: 26, colorMap: TextUtil.colorBrightMap }),
  );

  constructor(readonly partner: ApexWarrior) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { partner } = this;
    this.sheetBox.addChild(new FormSheet()).setData(partner.getForm());
    this.costBox.addChild(this.costView).centerY = 0;
    partner.onUpdate(this, this.draw);
    partner.onFlagChange(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { partner } = this;
    const { recruitItem: id, sheets } = partner.data.terms;
    const num = sheets.partner(partner.templateId)?.cardNum ?? 0;
    this.costView.dataSource = partner.recruited ? null : ConsumeItem.createBy(id, num);
    writeIn(this.costBox, partner.recruited ? '<#g>已招募<#n>' : '', { size: 26 });
    this.pathBtn.label = partner.recruited ? '確定' : '招募';
    showRedDot(this.pathBtn, partner.hasFlag(ApexWarrior.FLAG_RECRUITABLE));
  }
}
