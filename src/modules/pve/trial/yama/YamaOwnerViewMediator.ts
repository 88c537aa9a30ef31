import { CounterId } from '@/conf/profile/CounterId';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { YamaTierService } from '@/model/service/pve/trial/YamaTierService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import type { YamaOwnerView } from './YamaOwnerView';

const FIGHT = '今日挑戰層主次數剩餘：{0}次，是否確認挑戰？';
const TAKE = '今日挑戰層主次數剩餘：{0}次，是否成為層主？';

export class YamaOwnerViewMediator extends AbstractPopupMediator<YamaOwnerView> {
  override onRegister(): void {
    super.onRegister();
    this.view.attackBtn.on('click', this, this.onAttack);
    this.getService(YamaTierService).getYamaRecordList();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('YAMA_RECORD_REFRESH', () => this.view.drawAwards());
  }

  private onAttack(): void {
    const { profile, yamaTierData } = GameData;
    const { tier, ownerId } = this.view.yama;
    const left = profile.getCd(CounterId.YAMA).getValue();
    if (left <= 0) TipsView.showAlert('挑戰層主次數不足');
    else if (tier > yamaTierData.yamaTier + 1) return;
    else if (yamaTierData.restOwnerTime <= 0) TipsView.showAlert('今日層主時間已滿，無法成為層主');
    else {
      const question = GameResource.fill(ownerId > 0 ? FIGHT : TAKE, left);
      AlertView.confirm(new AlertContext(question, () => this.attack(tier), null, 'center'));
    }
  }

  private attack(tier: number): void {
    this.getService(YamaTierService).onAttackOwner(tier);
    this.closeHandler();
  }
}
