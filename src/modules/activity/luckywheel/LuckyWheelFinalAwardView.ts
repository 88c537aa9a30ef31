import { ChooseAwardView } from '@/component';
import type { LuckyWheelData } from '@/model/meta/activity/LuckyWheelData';

/** The player chooses the prize that ends the round. */
export class LuckyWheelFinalAwardView extends ChooseAwardView {
  constructor(data: LuckyWheelData) {
    super({
      awards: data.getFinalAwards(),
      first: data.selectIndex,
      title: '設定大獎',
      confirmLabel: '確定設定',
      hint: '轉到最終大獎時，本輪結束',
      noneText: '',
    });
  }

  override createChildren(): void {
    super.createChildren();
    this.pressLabel.text = '長按圖示可查看大獎詳情';
  }
}
