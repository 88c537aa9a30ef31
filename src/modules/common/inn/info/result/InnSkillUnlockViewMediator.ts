import { GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { InnData } from '@/model/meta/inn/InnData';
import { AbstractPopupMediator } from '@/view';
import { InnSkillUnlockCmd } from '../../../commands';
import type { InnSkillUnlockView } from './InnSkillUnlockView';

const GUIDE_FEATURES = 13001;

/** One after the other, as long as features wait. */
export class InnSkillUnlockViewMediator extends AbstractPopupMediator<InnSkillUnlockView> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;

  override onRemove(): void {
    super.onRemove();
    const { innData, profile } = GameData;
    const next = innData.showFeatureList.shift();
    if (next) InnSkillUnlockCmd.start(next);
    else if (!profile.simpleData.isGuideFinish(GUIDE_FEATURES)) innData.addFlag(InnData.FLAG_FEATURES_SHOWN);
    GuideView.check();
  }
}
