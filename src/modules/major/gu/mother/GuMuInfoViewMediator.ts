import { FeatureId } from '@/conf/feature/FeatureId';
import { GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { GuMotherService } from '@/model/service/common/gu/GuMotherService';
import { GuRumorService } from '@/model/service/common/gu/GuRumorService';
import { GuMuRenameCmd } from '@/modules/major/commands';
import { AbstractPopupMediator, openPopup } from '@/view';
import type { GuMuInfoView } from './GuMuInfoView';
import { GuMuLevelAwardView } from './GuMuLevelAwardView';
import { GuMuLevelAwardViewMediator } from './GuMuLevelAwardViewMediator';

export class GuMuInfoViewMediator extends AbstractPopupMediator<GuMuInfoView> {
  private readonly service = this.getService(GuMotherService);

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    const rumors = this.getService(GuRumorService);
    view.setGuMu(GameData.guData.guMu);
    view.setFeature(GameData.featureData.getFeature(FeatureId.GU_RUMORS));
    view.bornBtn.on('click', this, this.breed);
    view.rumorBtn.on('click', rumors, rumors.getHideGuRumorLog);
    view.renameBtn.on('click', null, () => GuMuRenameCmd.start());
    view.inviteBtn.on('click', service, service.openInvitedList);
    view.levelBtn.on('click', null, () => openPopup(GuMuLevelAwardViewMediator, GuMuLevelAwardView));
    if (view.childType === 1) this.breed();
    if (view.childType === 2) rumors.getHideGuRumorLog();
    view.childType = 0;
    GuideView.check();
  }

  private breed(): void {
    if (GameUtil.checkAreaServer()) this.service.getGuInfoList();
  }
}
