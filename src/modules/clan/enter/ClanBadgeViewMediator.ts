import { ClanMemberService } from '@/model/service/common/clan/ClanMemberService';
import { AbstractPopupMediator } from '@/view';
import type { ClanBadgeCmd } from '../commands';
import { closeWithClan } from '../members';
import type { ClanBadgeView } from './ClanBadgeView';

export class ClanBadgeViewMediator extends AbstractPopupMediator<ClanBadgeView, ClanBadgeCmd> {
  override closeWhenPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('CLAN_BADGE_VIEW_ITEM', view, view.onSelect);
    view.usedBtn.on('click', this, this.use);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CLAN_APPLY_JOIN', this.closeHandler);
    closeWithClan(this);
  }

  private use(): void {
    const { selectedBadgeId } = this.view;
    const { chosen } = this.command.context;
    if (chosen) chosen(selectedBadgeId);
    else this.getService(ClanMemberService).replaceBadgeId(selectedBadgeId);
    this.closeHandler();
  }
}
