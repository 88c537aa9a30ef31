import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { holdStory } from '@/model/service/common/quests/stage';
import { AbstractPopupMediator } from '@/view';
import type { PveClearanceView } from './PveClearanceView';

declare module '@/core/mvc' {
  interface Notifications {
    PVE_CLEARANCE_DISAPPEAR: undefined;
  }
}

export class PveClearanceViewMediator extends AbstractPopupMediator<PveClearanceView> {
  override closeWhenScene = false;
  override closeWhenPopup = false;
  override closeOtherPopup = false;
  override closeWhenClean = false;
  override closeWhenDramaCreate = false;
  override closeWhenNavigateSelect = false;
  override hideSurface = false;
  override hidePveSceneContent = false;
  override hideMap = false;
  override hideWhenShowFight = true;
  override hideItemUse = true;
  override hideActivityPrompt = true;

  private goOn = () => {};

  override onRegister(): void {
    GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_CLEARANCE);
    this.goOn = holdStory('clearance');
    this.view.on('E_PVE_RESULT_SHOW_FLY', this, () => this.notify('PVE_CLEARANCE_DISAPPEAR'));
    super.onRegister();
  }

  /** The story has waited. */
  override onRemove(): void {
    GameData.uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_CLEARANCE);
    this.goOn();
    super.onRemove();
  }
}
