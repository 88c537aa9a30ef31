import type { YamaHurtAwardTemplate } from '@/conf/trial/YamaHurtAwardTemplate';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { YamaTierService } from '@/model/service/pve/trial/YamaTierService';
import { AbstractPopupMediator } from '@/view';
import type { YamaBossHurtAwardView } from './YamaBossHurtAwardView';

export class YamaBossHurtAwardViewMediator extends AbstractPopupMediator<YamaBossHurtAwardView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('E_RECEIVE', this, this.onReceive);
  }

  private onReceive({ power, hurt }: YamaHurtAwardTemplate): void {
    const { yamaBossReceiveId, bossMaxHurt } = GameData.yamaTierData;
    if (yamaBossReceiveId.includes(power)) TipsView.showAlert('獎勵已領取');
    else if (bossMaxHurt < hurt) TipsView.showAlert('當前傷害值未達成');
    else this.getService(YamaTierService).receiveHurtAward(power);
  }
}
