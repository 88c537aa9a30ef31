import type { Callback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import { NpcOptionItemView } from './NpcOptionItemView';
import type { NpcOptionView } from './NpcOptionView';

declare module '@/core/mvc' {
  interface Notifications {
    NPC_OPTION_SELECT: { npcTemplateId: number; templateId: number; pathHandler: Callback };
  }
}

export class NpcOptionViewMediator extends AbstractPopupMediator<NpcOptionView> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;
  override closeWhenClean = false;
  override closeWhenScene = false;
  override closeWhenDramaCreate = false;
  override hideChat = false;
  override hideSurface = false;
  override hidePveSceneContent = false;
  override hideNavigator = true;
  override hideItemUse = true;
  override hideActivityPrompt = true;
  override lockPvePoint = true;
  override lockMazePoint = true;

  override onRegister(): void {
    this.view.on(NpcOptionItemView.SELECT_OPTION, this, this.onSelect);
    super.onRegister();
  }

  /** The player wants to talk about none of it. */
  override closeHandler(event?: unknown): void {
    for (const quests of GameData.questsData.getNpcQuests(this.view.point.id)) quests.decline();
    super.closeHandler(event);
  }

  private onSelect(templateId: number): void {
    const { point, pathHandler } = this.view;
    // The next thing to open must find nobody talking.
    this.removeMediator(this);
    this.notify('NPC_OPTION_SELECT', { npcTemplateId: point.id, templateId, pathHandler });
  }
}
