import type { ButtonTabData } from '@/component';
import { TipsView } from '@/core/ui';
import type { Tier } from '@/model/meta/tournament/PartnerData';
import { ApexService } from '@/model/service/activity/tournament/ApexService';
import type { ApexRankInfoCmd } from '../../commands';
import { TournamentPopupMediator } from '../TournamentPopupMediator';
import type { ApexRankInfoView } from './ApexRankInfoView';

export class ApexRankInfoViewMediator extends TournamentPopupMediator<ApexRankInfoView, ApexRankInfoCmd> {
  protected readonly service = this.getService(ApexService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('TAB_SELECTED', this, ({ data }: ButtonTabData<number>) => view.select(data));
    view.on('RECEIVE_PRE_STAGE_AWARD', this, this.receive);
    view.on('RECEIVE_PRE_TO_FIGHT', this, () => this.closeHandler());
    view.select(this.command.context);
    this.service.getApexPreRank();
  }

  override onReconnected(): void {
    this.service.getApexPreRank();
  }

  private receive({ id }: Tier): void {
    if (this.service.data.apexPreAwardIds.includes(id)) TipsView.showAlert('已領取');
    else this.service.receivePreAward(id);
  }
}
