import { AbstractFullTabPopupMediator } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { RankService } from '@/model/service/common/rank/RankService';
import type { YamaBossAwardView } from './YamaBossAwardView';

export class YamaBossAwardViewMediator extends AbstractFullTabPopupMediator<YamaBossAwardView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    // From the boss's own screen it has come already.
    const { rankType = 0 } = GameData.yamaTierData.getYamaBossTemplate() ?? {};
    if (GameData.rankData.type !== rankType) this.getService(RankService).getRankList(rankType);
  }
}
