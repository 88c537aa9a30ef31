import type { ApexApply } from '@/model/meta/tournament/ApexTeam';
import { ApexService } from '@/model/service/activity/ApexService';
import { ApexChangeLimitCmd } from '../../../commands';
import { TournamentPopupMediator } from '../../TournamentPopupMediator';
import type { ApexApplyListView } from './ApexApplyListView';

export class ApexApplyListViewMediator extends TournamentPopupMediator<ApexApplyListView> {
  /** The limit is changed over it. */
  override closeWhenPopup = false;
  protected readonly service = this.getService(ApexService);

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    const { controls } = view;
    view.on('E_APPROVE_CLICK', this, ({ profileId }: ApexApply) => service.approveApply(profileId));
    view.on('E_REFUSE_CLICK', this, ({ profileId }: ApexApply) => service.refuseApply(profileId));
    controls.allRefuseBtn.on('click', this, () => service.data.myTeam?.applyNum && service.allRefuseApply());
    controls.upBtn.on('click', null, () => ApexChangeLimitCmd.start());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('APEX_APPLY_LIST_UPDATE', () => this.view.draw());
    // Who has lost the team or its lead has nothing to decide any more.
    this.onNotify('APEX_TEAM_UPDATE', () => {
      if (this.service.data.myTeam?.isLed) this.view.draw();
      else this.removeMediator(this);
    });
  }

  /** The switch is saved here, and only here. */
  override closeHandler(): void {
    const { myTeam } = this.service.data;
    const isByHand = !this.view.controls.handSelect.selected;
    if (myTeam && myTeam.handJoin !== isByHand) {
      myTeam.handJoin = isByHand;
      this.service.updateHandJoin();
    }
    super.closeHandler();
  }
}
