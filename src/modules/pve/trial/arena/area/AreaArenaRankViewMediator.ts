import { CommonHeadView } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { RelationService } from '@/model/service/common/social/RelationService';
import { AreaArenaService } from '@/model/service/pve/trial/AreaArenaService';
import { AbstractPopupMediator } from '@/view';
import type { AreaArenaRankView } from './AreaArenaRankView';

export class AreaArenaRankViewMediator extends AbstractPopupMediator<AreaArenaRankView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const relations = this.getService(RelationService);
    view.layout();
    view.setData(GameData.areaArenaData);
    view.on(CommonHeadView.OPEN_PROFILE_PREVIEW, relations, relations.openProfilePreview);
    this.askForList();
  }

  override onReconnected(): void {
    this.askForList();
  }

  private askForList(): void {
    this.getService(AreaArenaService).getRankList();
  }
}
