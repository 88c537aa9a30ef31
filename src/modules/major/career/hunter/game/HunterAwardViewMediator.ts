import type { ResultPopup } from '@/component';
import { HUNTER_COIN } from '@/conf/goods';
import { GuideView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import type { HunterAwardCmd } from '../../../commands';

/** The news of a hunt. When it has gone, nothing is left of the hunt. */
export class HunterAwardViewMediator extends AbstractPopupMediator<ResultPopup, HunterAwardCmd> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;
  override hideItemUse = true;

  override onRemove(): void {
    const { hunterInfo } = GameData.careerData;
    const { contestData } = GameData;
    const { currentRes } = hunterInfo;
    if (hunterInfo.getCurrGroundTemp()?.isContest()) {
      contestData.contestScore = Math.max(contestData.contestScore, currentRes);
    } else TipsView.showItemTip(HUNTER_COIN, String(currentRes));
    hunterInfo.init();
    super.onRemove();
    GuideView.check();
  }
}
