import type { ClanApply } from '@/model/meta/clan/ClanApply';
import { GameData } from '@/model/meta/GameData';
import { ClanMemberService } from '@/model/service/common/clan/ClanMemberService';
import { AbstractPopupMediator } from '@/view';
import { closeWithClan } from '../members';
import type { ClanApplyListView } from './ClanApplyListView';

export class ClanApplyListViewMediator extends AbstractPopupMediator<ClanApplyListView> {
  private readonly service = this.getService(ClanMemberService);

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    const { controls } = view;
    view.on('CLAN_APPLY_APPROVE_CLICK', this, ({ profileId }: ClanApply) => service.approveApply([profileId]));
    view.on('CLAN_APPLY_CONFUSE_CLICK', this, ({ profileId }: ClanApply) => service.refuseApply([profileId]));
    controls.allApproveBtn.on('click', null, () => this.answerAll((ids) => service.approveApply(ids)));
    controls.allRefuseBtn.on('click', null, () => this.answerAll((ids) => service.refuseApply(ids)));
    controls.recruitBtn.on('click', null, () => service.sendRecruitHorn());
    controls.upBtn.on('click', this, this.editDemand);
    service.getApplyList();
  }

  override listNotify(): void {
    super.listNotify();
    closeWithClan(this);
  }

  override onReconnected(): void {
    if (GameData.clanData.isOfficer) this.service.getApplyList();
  }

  /** The switch is saved here, and only here. */
  override closeHandler(): void {
    const { clan, controls } = this.view;
    if (controls.handSelect.selected !== clan.handJoin) {
      clan.handJoin = controls.handSelect.selected;
      this.service.updateHandJoin();
    }
    super.closeHandler();
  }

  private answerAll(answer: (profileIds: number[]) => void): void {
    const ids = this.view.clan.getApplyListProfileIds();
    if (ids.length) answer(ids);
  }

  /** The first press opens the box, the second sends what stands in it. */
  private editDemand(): void {
    const { controls } = this.view;
    const wasEditing = controls.fcText.editable;
    controls.setEditing(!wasEditing);
    if (wasEditing) this.service.updateApplyFc(controls.demand);
  }
}
