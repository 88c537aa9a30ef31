import { TipsView } from '@/core/ui';
import type { ClanMember } from '@/model/meta/clan/ClanMember';
import { GameData } from '@/model/meta/GameData';
import { RelationService } from '@/model/service/common/social/RelationService';
import { AbstractPopupMediator } from '@/view';
import { ClanHornCmd, ClanManageCmd, ClanMemberChangeCmd } from '../commands';
import type { ClanHallMemberView } from './ClanHallMemberView';

export class ClanHallMemberViewMediator extends AbstractPopupMediator<ClanHallMemberView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { x, y, width, height } = view.guanliBtn;
    view.guanliBtn.on('click', null, () => ClanManageCmd.start({ x: x + width / 2, y: y + height }));
    view.hornBtn.on('click', this, this.editHorn);
    view.on('MEMBER_CLICK', this, this.openMember);
  }

  private editHorn(): void {
    if (GameData.clanData.isOfficer) ClanHornCmd.start();
    else TipsView.showAlert('許可權不足');
  }

  /** About an equal or a better there is nothing to change. */
  private openMember(member: ClanMember): void {
    if (member.clanPos < GameData.profile.clanPos) ClanMemberChangeCmd.start(member);
    else this.openProfile(member.profileId);
  }

  private openProfile(profileId: number): void {
    this.getService(RelationService).openProfilePreview(profileId);
  }
}
