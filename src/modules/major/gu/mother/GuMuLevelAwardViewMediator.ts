import { GameData } from '@/model/meta/GameData';
import type { GuMuLevelAward } from '@/model/meta/gu/GuMuLevelAward';
import { GuMotherService } from '@/model/service/common/gu/GuMotherService';
import { AbstractPopupMediator } from '@/view';
import type { GuMuLevelAwardView } from './GuMuLevelAwardView';

export class GuMuLevelAwardViewMediator extends AbstractPopupMediator<GuMuLevelAwardView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const service = this.getService(GuMotherService);
    view.setData(GameData.guData.guMu);
    view.on('GU_MU_LEVEL_RECEIVE', null, ({ level }: GuMuLevelAward) => service.receiveGuMuLevelAward(level));
  }

  override onRemove(): void {
    this.view.setData(null);
    super.onRemove();
  }
}
