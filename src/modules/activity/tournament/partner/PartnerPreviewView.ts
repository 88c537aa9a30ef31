import { FormSheet, priceText, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { ApexWarrior } from '@/model/meta/tournament/ApexWarrior';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import type layout from './PartnerPreviewView.layout';

export interface PartnerPreviewView extends Named<typeof layout> {}

/** A partner, before and after he is recruited. */
export class PartnerPreviewView extends AbstractPopup {
  constructor(readonly partner: ApexWarrior) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { partner } = this;
    this.sheetBox.addChild(new FormSheet()).setData(partner.getForm());
    partner.onUpdate(this, this.draw);
    partner.onFlagChange(this, this.draw);
    follow(this, GameData.itemData.getDefaultItem(partner.data.terms.recruitItem), this.draw);
    this.draw();
  }

  private draw(): void {
    const { partner } = this;
    const { recruitItem: id, sheets } = partner.data.terms;
    const num = sheets.partner(partner.templateId)?.cardNum ?? 0;
    const cost = partner.recruited ? '<#g>已招募<#n>' : `招募花費：${priceText({ id, num })}`;
    writeIn(this.costBox, cost, { size: 26 });
    this.pathBtn.label = partner.recruited ? '確定' : '招募';
    showRedDot(this.pathBtn, partner.hasFlag(ApexWarrior.FLAG_RECRUITABLE));
  }
}
