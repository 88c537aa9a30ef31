import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './XuyuMirageResetView.layout';

const LINE = 70;

const resets = () => GameData.profile.getCd(CounterId.XUYU_RESETS);

export interface XuyuMirageResetView extends Named<typeof layout> {}

/** Warns of what a reset gives up. */
export class XuyuMirageResetView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    for (const button of [this.cancelBtn, this.pathFight]) button.on('click', this, () => this.onClose());
    const { xuyuMirageData: data } = GameData;
    this.surviveBox.visible = data.isSurvive();
    this.doubleBox.visible = !data.buyDoubleAward;
    if (data.isSurvive() && !data.buyDoubleAward) {
      this.doubleBox.y += LINE;
      this.height += LINE;
    }
    writeIn(this.txtView, '重置所有挑戰關卡後，全部夥伴回到<#o>滿血<#n>狀態', { size: 24, align: 'center' });
    follow(this, resets(), this.drawCount);
    this.drawCount();
  }

  private drawCount(): void {
    const text = GameResource.fill('今日還可重置<#g>{0}<#n>次', resets().getValue());
    writeIn(this.countView, text, { size: 20, align: 'center' });
  }
}
