import type { ButtonTabData } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { RankService } from '@/model/service/common/rank/RankService';
import { WarriorUpPopupMediator } from '../WarriorUpPopupMediator';
import type { WarriorUpBossRankView } from './WarriorUpBossRankView';

export class WarriorUpBossRankViewMediator extends WarriorUpPopupMediator<WarriorUpBossRankView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('TAB_SELECTED', this, ({ data }: ButtonTabData<number>) => view.onTabSelected(data));
    // It has come with the boss, unless the player has looked at another list since.
    const { rank } = view.upType.getTemplate();
    if (GameData.rankData.type !== rank) this.getService(RankService).getRankList(rank);
  }
}
