import { ClanService } from '@/model/service/common/clan/ClanService';
import { AbstractPopupMediator } from '@/view';
import type { RankClanTypeView } from './RankClanTypeView';
import { CLAN_RANK, showRankRule } from './rankRules';

export class RankClanTypeViewMediator extends AbstractPopupMediator<RankClanTypeView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.ruleBtn.on('click', null, () => showRankRule(CLAN_RANK));
    this.getService(ClanService).getClanRankList();
  }

  override onReconnected(): void {
    this.getService(ClanService).getClanRankList();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CLAN_RANK_REFRESH', () => this.view.draw());
  }
}
