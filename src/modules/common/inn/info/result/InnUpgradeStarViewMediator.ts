import { GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { InnData } from '@/model/meta/inn/InnData';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import type { InnUpgradeStarView } from './InnUpgradeStarView';

const GUIDE_STAR = 12801;

declare module '@/core/mvc' {
  interface Notifications {
    INN_GRADE_UPGRADE_VIEW_CLOSE: undefined;
  }
}

export class InnUpgradeStarViewMediator extends AbstractPopupMediator<InnUpgradeStarView> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;
  override hideRes = true;
  override hideItemUse = true;
  override hideActivityPrompt = true;

  override onRemove(): void {
    const { innData, profile } = GameData;
    if (!profile.simpleData.isGuideFinish(GUIDE_STAR) && innData.addFlag(InnData.FLAG_STAR_SHOWN)) GuideView.check();
    this.getService(ProfileService).updateProfileFc();
    super.onRemove();
    this.notify('INN_GRADE_UPGRADE_VIEW_CLOSE');
  }
}
