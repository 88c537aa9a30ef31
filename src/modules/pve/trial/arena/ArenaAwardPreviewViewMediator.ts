import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import type { Updater } from '@/model/meta/Updater';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { ArenaService } from '@/model/service/pve/trial/ArenaService';
import { AbstractPopupMediator } from '@/view';
import { type ArenaAwardPreviewView, GUIDE_RECEIVE } from './ArenaAwardPreviewView';

export class ArenaAwardPreviewViewMediator extends AbstractPopupMediator<ArenaAwardPreviewView> {
  override closeOtherPopup = false;

  /** The ladder's own data. */
  protected get data(): Updater {
    return GameData.arenaData;
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(this.data);
    view.on('RECEIVE_E', this, this.onReceive);
    view.on('REFRESH_SELECTED', this, this.onGroupSelected);
    view.on('E_PATH', this, this.closeHandler);
  }

  private onGroupSelected(type: number): void {
    this.view.switchOpen = true;
    this.view.selectGroup(type);
  }

  protected onReceive(templateId: number): void {
    const { isRanked, bestRank } = GameData.arenaData;
    if (!isRanked || !GameConfig.getArenaRankTargetTemplate(templateId)?.isReachedBy(bestRank)) return;
    this.getService(ArenaService).receiveArenaRankAward(templateId);
    this.getService(ProfileService).finishGuide(GUIDE_RECEIVE);
  }
}
