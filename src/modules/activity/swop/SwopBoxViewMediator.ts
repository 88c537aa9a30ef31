import { FeatureId } from '@/conf/feature/FeatureId';
import { TipsView } from '@/core/ui';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { GameResource } from '@/utils/GameResource';
import { SwopExchangeCmd } from '../commands';
import type { SwopBoxView } from './SwopBoxView';
import { SwopMediator } from './SwopMediator';

export class SwopBoxViewMediator extends SwopMediator<SwopBoxView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.swopBtn.on('click', this, this.onWish);
    view.openBtn.on('click', this, () => this.service.openBox());
    view.vitalityBtn.on('click', this, () => this.getService(FeatureService).openFeature(FeatureId.DAILY_QUESTS));
    view.on('E_EXCHANGE', this, (needId: number) => SwopExchangeCmd.start({ swop: view.swop, needId }));
  }

  private onWish(): void {
    const { wish, isWishDue } = this.view.swop;
    if (isWishDue) this.service.wish();
    else if (wish) TipsView.showAlert(GameResource.fill('本次祈福需達到{0}點活躍', wish.need));
  }
}
