/*
 * Connects the club popup with the quest and club services, and with a button that the platform
 * itself provides. Opening it asks for fresh club data and shows that button; each update of the
 * quests redraws the view.
 */
import type { ButtonTabData } from '@/component';
import { GameClubService } from '@/model/service/common/profile/GameClubService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { ZkMiniGameUtil } from '@/platform/ZkMiniGameUtil';
import { AbstractPopupMediator } from '@/view';
import type { ClubTab, GameClubSignView } from './GameClubSignView';

export class GameClubSignViewMediator extends AbstractPopupMediator<GameClubSignView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const service = this.getService(GameClubService);
    // The row sends only the template's id, which is all that `hand` is given to claim the quest.
    view.on('E_CLICK', null, (templateId: number) => this.getService(QuestsService).hand(templateId));
    view.on('TAB_SELECTED', null, ({ data }: ButtonTabData<ClubTab>) => view.selectTab(data));
    view.enterBtn.on('click', null, () => service.entryGameClub());
    this.endReminder('LOCAL_GAME_CLUB_SIGN_TIP', () => service.checkGameClubSign());
    // The player may have been in the club without the game.
    service.getGameClubData();
    ZkMiniGameUtil.showGameClubButton();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('GAME_CLUB_QUESTS_UPDATE', () => this.view.draw());
  }

  override onRemove(): void {
    // The platform's button is no part of the view, so it would stay on the screen after the popup
    // is gone.
    ZkMiniGameUtil.hideGameClubButton();
    super.onRemove();
  }

  override onReconnected(): void {
    this.view.draw();
  }
}
