import { FeatureLayoutUtil } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GuideView, TipsView } from '@/core/ui';
import { middleOf, Point } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { MajorSkill } from '@/model/meta/warrior/MajorSkill';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { AbstractPopupMediator } from '@/view';
import type { MajorSkillLearnView } from './MajorSkillLearnView';

const OWN_SIZE = -1;

/** The new skill flies to the protagonist's button. The story goes on when it is there. */
export class MajorSkillLearnViewMediator extends AbstractPopupMediator<MajorSkillLearnView> {
  override closeOtherPopup = false;
  override closeWhenPopup = false;
  override closeWhenDialogueCreate = false;
  override closeWhenDramaCreate = false;
  override closeWhenFullPopup = false;
  override closeWhenScene = false;
  override closeWhenClean = false;
  override hideNavigator = false;

  private isLoggedOut = false;

  override listNotify(): void {
    super.listNotify();
    this.onNotify('LOGOUT', () => {
      this.isLoggedOut = true;
      this.closeHandler();
    });
  }

  override onStartAgain(skill: MajorSkill): void {
    this.view.skill = skill;
    this.view.refresh();
  }

  override onRemove(): void {
    const { skill, skillView } = this.view;
    const from = middleOf(skillView);
    super.onRemove();
    const button = FeatureLayoutUtil.featureMap[FeatureId.MAJOR];
    if (this.isLoggedOut) return;
    if (button?.isSeen) {
      const to = button.localToGlobal(new Point(button.width / 2, button.height / 3));
      TipsView.fly(from, to, AssetsUtil.getSkillUrl(skill.getTemplate().icon), OWN_SIZE, flyEnd);
    } else flyEnd();
  }
}

function flyEnd(): void {
  if (!GameData.inited) return;
  GuideView.check();
  Facade.getService(QuestsStoryService).checkQuestsAndDrama(true);
}
