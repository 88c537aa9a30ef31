import { GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GUIDE_ACCEPTED } from '@/model/meta/quests/Quests';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import type { PveSceneBreakStoneView } from './PveSceneBreakStoneView';

const CLICK_BREAK = 8;

export class PveSceneBreakStoneViewMediator extends AbstractPopupMediator<PveSceneBreakStoneView> {
  override closeWhenPopup = false;
  override closeWhenFullPopup = false;
  override closeWhenScene = false;
  override closeWhenClean = false;
  override closeWhenDramaCreate = false;
  override closeWhenNavigateSelect = false;
  override hideWhenShowFight = true;
  override hideItemUse = true;
  override hideActivityPrompt = true;
  override hideChat = false;
  override hidePveSceneContent = false;

  private hasStruck = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { majorQuests } = GameData.questsData;
    if (majorQuests?.isAccepted()) majorQuests.addGuideFlag(GUIDE_ACCEPTED.flag);
    view.on('E_PRESS', this, () => GuideView.check());
    view.on('E_BREAK_STONE', this, () => this.strike(true));
    view.on('E_UN_ENOUGHT_BREAK', this, () => this.strike(false));
    GuideView.check();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('PVE_SCENE_LEFT', () => this.removeMediator(this));
    this.onNotify('PVE_SCENE_UPDATE_RECONNECTED', () => {
      if (this.view.heldTime !== null) this.removeMediator(this);
    });
  }

  /** However else it goes, the hero is free again and has his weapon back. */
  override onRemoveNotify(): void {
    super.onRemoveNotify();
    if (!this.hasStruck) this.notify('PVE_SCENE_ROLE_UNLOCK');
  }

  private strike(breaks: boolean): void {
    const { template } = this.view;
    this.hasStruck = true;
    this.removeMediator(this);
    this.notify(breaks ? 'PVE_SCENE_BREAK_STONE' : 'PVE_SCENE_NO_BREAK', template);
    if (breaks) this.getService(ProfileService).logProfileClick(CLICK_BREAK, template.id, template.name);
  }
}
