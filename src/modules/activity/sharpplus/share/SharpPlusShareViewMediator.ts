import type { SharpPlusShareTemplate } from '@/conf/activity/activity';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { SharpPlusScreenMediator } from '../SharpPlusScreenMediator';
import type { SharpPlusShareView } from './SharpPlusShareView';

export class SharpPlusShareViewMediator extends SharpPlusScreenMediator<SharpPlusShareView> {
  override onRegister(): void {
    super.onRegister();
    const { view, event } = this;
    const { shareBtn } = view;
    shareBtn.on('click', this, () => {
      TipsView.hideGuideTip();
      event.share();
    });
    view.boxBtn.on('click', this, () => GameData.sharpData.canShareReceived && event.receiveShareBox());
    view.on('E_RECEIVE_TOTAL', this, ({ id }: SharpPlusShareTemplate) => event.receiveShareAward(id));
    if (!DateUtil.isToday(GameData.sharpData.lastShareTime)) {
      TipsView.showGuideTip(shareBtn);
    }
  }

  override onRemove(): void {
    TipsView.hideGuideTip();
    super.onRemove();
  }
}
