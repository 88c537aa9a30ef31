import type { ClanManageTemplate } from '@/conf/clan/clan';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ClanEntryService } from '@/model/service/common/clan/ClanEntryService';
import { AbstractPopupMediator } from '@/view';
import { ClanApplyListCmd, ClanBadgeCmd, ClanRecordCmd, ClanRenameCmd } from '../commands';
import { closeWithClan, ownClan } from '../members';
import { Entry } from './ClanHallMemberManageTab';
import type { ClanHallMemberManageView } from './ClanHallMemberManageView';

export class ClanHallMemberManageViewMediator extends AbstractPopupMediator<ClanHallMemberManageView> {
  override closeOtherPopup = false;

  private readonly actions: Record<number, () => void> = {
    [Entry.APPLICATIONS]: () => ClanApplyListCmd.start(),
    [Entry.BADGE]: () => ClanBadgeCmd.start({ badgeId: ownClan().badgeId }),
    [Entry.RENAME]: () => ClanRenameCmd.start(),
    [Entry.LOG]: () => ClanRecordCmd.start(),
    [Entry.LEAVE]: () => this.getService(ClanEntryService).exitClan(),
  };

  override onRegister(): void {
    super.onRegister();
    this.view.on('SELECTED', this, this.select);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CLAN_MANAGE_CLOSE', this.closeHandler);
    closeWithClan(this);
  }

  /** The player's position may have fallen since the menu opened. */
  private select({ id, posReq }: ClanManageTemplate): void {
    if (GameData.profile.clanPos < posReq) TipsView.showAlert('許可權不足');
    else this.actions[id]?.();
  }
}
