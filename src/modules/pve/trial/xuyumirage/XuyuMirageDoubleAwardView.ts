import { ListEntrance, priceText, showDue, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameData } from '@/model/meta/GameData';
import type { XuyuMirageData } from '@/model/meta/trial/XuyuMirageData';
import { DOUBLE_PRICE } from '@/model/meta/trial/XuyuMirageData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './XuyuMirageDoubleAwardView.layout';
import { XuyuMirageDoubleAwardViewItem } from './XuyuMirageDoubleAwardViewItem';

export interface XuyuMirageDoubleAwardView extends Named<typeof layout> {}

/** What the grades of the stage bring once more, for those who buy it. */
export class XuyuMirageDoubleAwardView extends AbstractPopup {
  xuyuMirageData: XuyuMirageData | null = null;

  override createChildren(): void {
    super.createChildren();
    this.awardList.itemRender = XuyuMirageDoubleAwardViewItem;
    new ListEntrance(this.awardList, 'rise');
    const price = ConstantTemplate.getConsumeItem(DOUBLE_PRICE);
    const drawPrice = () => writeIn(this.priceView, `花費${priceText(price)}`, { size: 24 });
    GameData.itemData.getDefaultItem(price.id).onUpdate(this, drawPrice);
    drawPrice();
  }

  setData(data: XuyuMirageData | null): void {
    this.xuyuMirageData = data;
    follow(this, data, this.draw);
    if (data) this.draw();
  }

  draw(): void {
    const data = this.xuyuMirageData;
    if (!data) return;
    const { buyDoubleAward: isBought, doubleAwardList } = data;
    this.stageLabel.text = GameResource.fill('第{0}境', data.stage);
    const hint = isBought ? '每通過一重，可再領取一次獎勵' : '購買後，已通關的關卡可免費補領雙倍獎勵';
    writeIn(this.hintView, hint, { size: 22, color: onPaper.soft });
    if (this.awardList.array !== doubleAwardList) this.awardList.array = doubleAwardList;
    this.buyBtn.visible = this.priceView.visible = !isBought;
    this.awardBtn.visible = isBought;
    showDue(this.awardBtn, data.hasDoubleReceive());
  }
}
