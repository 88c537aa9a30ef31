import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { FavorService } from '@/model/service/common/favor/FavorService';
import { AbstractPopupMediator } from '@/view';
import type { FavorLevelAwardView } from './FavorLevelAwardView';
import type { FavorLevel } from './FavorLevelAwardViewItem';

export class FavorLevelAwardViewMediator extends AbstractPopupMediator<FavorLevelAwardView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.on('RECEIVE', this, this.onReceive);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FAVOR_RECEIVE_LEVEL_AWARD_SUCC', this.onReceived);
  }

  private onReceive({ template: { id, level } }: FavorLevel): void {
    this.getService(FavorService).receiveLevelAward(id, level);
  }

  /** Goods have a show of their own. */
  private onReceived({ data: level }: Notice<'FAVOR_RECEIVE_LEVEL_AWARD_SUCC'>): void {
    if (this.view.favorNpc.getLevelTemplate(level)?.awardList.length) return;
    TipsView.showTextTweenEffect('active_succ');
  }
}
