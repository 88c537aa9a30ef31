import { Tooltip } from '@/component';
import { type Mediator, Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { takeStage } from '@/model/service/common/quests/stage';
import { AbstractPopupMediator } from '@/view';
import type { DramaView } from './DramaView';

declare module '@/core/mvc' {
  interface Notifications {
    /** The screen that has opened. */
    DRAMA_CREATE: Mediator;
  }
}

/** Keeps the scene to the drama while it plays, and closes it when the server knows of its end. */
export class DramaViewMediator extends AbstractPopupMediator<DramaView> {
  override lockPvePoint = true;
  override hideItemUse = true;
  override hideActivityPrompt = true;
  override hideAchieveTipWhenOpen = true;
  override hidePveSceneContent = false;
  /** Nothing of this could be tapped. */
  override hideRes = true;
  override hideMap = true;
  override closeWhenPopup = false;
  override closeWhenFullPopup = false;
  override closeWhenScene = false;
  override closeWhenClean = false;
  override closeWhenDialogueCreate = false;
  override closeWhenNavigateSelect = false;

  /** Those who walk behind the player stay where they are. */
  private followRoleList: RoleData[] = [];
  private isFinished = false;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    this.checkFollow();
    Tooltip.getInstance().hideTip();
    this.notify('DRAMA_CREATE', this);
    takeStage();
    view.init();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('PVE_SCENE_UPDATE_RECONNECTED', () => this.view.template.scene > 0 && this.resume());
    this.onNotify('DIALOGUE_LEFT', ({ data }) => this.view.onDialogueEnd(data, true));
    this.onNotify('REQUEST_REFUSED', ({ data }) => this.onRefused(data));
    this.onNotify('LOGOUT', () => this.view.close());
    this.onNotify('DRAMA_FINISHED', () => {
      this.isFinished = true;
      this.view.close();
    });
  }

  /** One without a scene waits for none: the player may be somewhere else. */
  override onReconnected(): void {
    if (this.view.template.scene <= 0) this.resume();
  }

  override onRemove(): void {
    for (const role of this.followRoleList) role.checkFollow = true;
    if (!this.isFinished) GameData.dramaData.breakOff(this.view.context);
    super.onRemove();
  }

  private checkFollow(): void {
    this.followRoleList = [];
    for (let role = GameData.pveData.currScene?.role; role; role = role.followRole) {
      role.checkFollow = false;
      this.followRoleList.push(role);
    }
  }

  private resume(): void {
    const { id, repeat } = this.view.template;
    this.checkFollow();
    if (!repeat && GameData.profile.simpleData.finishDrama.includes(id)) {
      this.getService(QuestsStoryService).setFinishDrama(id);
    } else this.view.onReconnectedUpdate();
  }

  /**
   * The server won't have it: the player goes on, and the next login tells what he has seen. Where only the answer was lost, the
   * end is reported again.
   */
  private onRefused({ object, method, text }: { object: string; method: string; text: string }): void {
    if (object !== 'questsRO' || method !== 'finishDrama' || !this.view.isFinishSent) return;
    const quests = this.getService(QuestsStoryService);
    if (text) quests.setFinishDrama(this.view.template.id);
    else if (Service.isConnected()) quests.finishDrama(this.view.context);
  }
}
