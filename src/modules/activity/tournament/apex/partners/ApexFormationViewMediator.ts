import { TipsView } from '@/core/ui';
import type { ApexMember } from '@/model/meta/tournament/ApexTeam';
import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { ApexTeamService } from '@/model/service/activity/tournament/ApexTeamService';
import { PartnerFormationViewMediator } from '../../partner/PartnerFormationViewMediator';
import type { ApexFormationView } from './ApexFormationView';

export class ApexFormationViewMediator extends PartnerFormationViewMediator<ApexFormationView> {
  protected readonly service = this.getService(ApexService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const teams = this.getService(ApexTeamService);
    view.on('E_ACCUSE', this, () => teams.apexAccuse());
    view.on('E_APPOINT', this, ({ profileId }: ApexMember) => teams.apexAppoint(profileId));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('APEX_TEAM_UPDATE', () => this.view.drawMemberList());
    this.onNotify('AREA_ACTIVITY_STOP', ({ data }) => data === this.service.activity && this.removeMediator(this));
  }

  protected override onSave(): void {
    if (this.service.data.myTeam?.isLed) super.onSave();
    else TipsView.showAlert('不是隊長無法進行佈陣');
  }

  protected override onSaved(): void {
    if (this.service.data.myTeam?.isLed) super.onSaved();
  }
}
