import { GameData } from '@/model/meta/GameData';
import type { RankTypeData } from '@/model/meta/rank/RankTypeData';
import { RankService } from '@/model/service/common/rank/RankService';
import { AbstractFullPopupMediator } from '@/view';
import { RankClanTypeCmd, RankTypeCmd } from '../commands';
import type { RankView } from './RankView';
import { RankViewItem } from './RankViewItem';
import { CLAN_RANK } from './rankRules';

export class RankViewMediator extends AbstractFullPopupMediator<RankView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.bindData(GameData.rankData);
    view.on(RankViewItem.RANK_VIEW_ITEM, this, this.openType);
    this.getService(RankService).getRankInfo();
  }

  override onReconnected(): void {
    this.getService(RankService).getRankInfo();
  }

  private openType({ type }: RankTypeData): void {
    if (type === CLAN_RANK) RankClanTypeCmd.start();
    else RankTypeCmd.start(type);
  }
}
