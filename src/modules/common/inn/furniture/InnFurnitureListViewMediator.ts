import { RuleId } from '@/conf/feature/RuleId';
import { CommonRuleView, GuideView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Furniture } from '@/model/meta/inn/Furniture';
import { InnData } from '@/model/meta/inn/InnData';
import { InnFurnitureService } from '@/model/service/common/inn/InnFurnitureService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import { InnFurnitureChangeSkinCmd, InnFurnitureUpGradeCmd } from '../../commands';
import { GUIDE_BUY, type InnFurnitureListView } from './InnFurnitureListView';

const GUIDE_FURNITURE = 13101;
const GUIDE_PATH_UPGRADE = 1007001;

export class InnFurnitureListViewMediator extends AbstractPopupMediator<InnFurnitureListView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('E_FURNITURE_UNLOCK', this, this.buy);
    view.on('E_FURNITURE_UPGRADE', this, this.openUpgrade);
    view.on('E_CHANGE_SKIN', this, this.openSkins);
    view.ruleBtn.clickHandler = () => CommonRuleView.alert(RuleId.FURNITURE);
  }

  private buy(furniture: Furniture): void {
    const { innData, profile } = GameData;
    const state = furniture.checkUnLock();
    if (state === Furniture.UNLOCK_LEVEL_LOW) {
      TipsView.showAlert('客棧等級不足');
      return;
    }
    if (!GameUtil.checkItemConsumeList(furniture.getTemplate().unlockConsume, false, true)) return;
    this.getService(InnFurnitureService).unLockFurniture(furniture.templateId);
    if (profile.simpleData.isGuideFinish(GUIDE_FURNITURE)) return;
    if (innData.addFlag(InnData.FLAG_UNLOCKED)) GuideView.check();
    this.getService(ProfileService).finishGuide(GUIDE_BUY, false);
  }

  private openUpgrade(furniture: Furniture): void {
    const { innLevel, consumeItems } = furniture.getLevelTemplate()!;
    if (GameUtil.checkItemConsumeList(consumeItems, false, true)) {
      if (GameData.innData.inn.level < innLevel) TipsView.showAlert('客棧等級不足');
      else InnFurnitureUpGradeCmd.start(furniture);
    }
    if (GuideView.pathGuideTemplateId === GUIDE_PATH_UPGRADE) GuideView.finishPathGuide();
  }

  private openSkins(furniture: Furniture): void {
    if (furniture.level > 0) InnFurnitureChangeSkinCmd.start(furniture);
    else TipsView.showAlert('傢俱未解鎖');
  }
}
