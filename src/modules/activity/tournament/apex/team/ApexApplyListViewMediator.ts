import { GameData } from '@/model/meta/GameData';
import type { ApexApply } from '@/model/meta/tournament/ApexTeam';
import { ApexChangeLimitCmd } from '../../../commands';
import type { ApexApplyListView } from './ApexApplyListView';
import { ApexTeamMediator } from './ApexTeamMediator';

export class ApexApplyListViewMediator extends ApexTeamMediator<ApexApplyListView> {
  /** The limit is changed over it. */
  override closeWhenPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view, teams } = this;
    const { controls } = view;
    view.on('E_APPROVE_CLICK', this, ({ profileId }: ApexApply) => teams.approveApply(profileId));
    view.on('E_REFUSE_CLICK', this, ({ profileId }: ApexApply) => teams.refuseApply(profileId));
    controls.allRefuseBtn.on('click', this, () => GameData.apexData.myTeam?.applyNum && teams.allRefuseApply());
    controls.upBtn.on('click', null, () => ApexChangeLimitCmd.start());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('APEX_APPLY_LIST_UPDATE', () => this.view.draw());
    // Who has lost the team or its lead has nothing to decide any more.
    this.onNotify('APEX_TEAM_UPDATE', () => {
      if (GameData.apexData.myTeam?.isLed) this.view.draw();
      else this.removeMediator(this);
    });
  }

  /** The switch is turned here, and only here. Where it stands the server tells. */
  override closeHandler(): void {
    const { myTeam } = GameData.apexData;
    if (myTeam?.handJoin === this.view.controls.handSelect.selected) this.teams.updateHandJoin();
    super.closeHandler();
  }
}
