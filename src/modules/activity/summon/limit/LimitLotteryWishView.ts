import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { LIMIT_POOL } from '@/model/meta/summon/WarriorLottery';
import { poolOf } from '@/model/service/common/summon/LotteryDraws';
import { AbstractPopup } from '@/view';
import { WarriorMeetLotteryWishItemView } from '../WarriorMeetLotteryWishItemView';
import type layout from './LimitLotteryWishView.layout';

class LimitLotteryWishItemView extends WarriorMeetLotteryWishItemView {
  protected override readonly asksForOwned = false;

  protected override get pool() {
    return poolOf(LIMIT_POOL);
  }
}

export interface LimitLotteryWishView extends Named<typeof layout> {}

/** The partners of this run's pool, whether the player has them or not. Raises "WISH_SELECT" with a form. */
export class LimitLotteryWishView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    const { circleLimitLotteryIds } = GameData.globalInfo;
    this.warriorList.itemRender = LimitLotteryWishItemView;
    this.warriorList.array = circleLimitLotteryIds.flatMap(
      (cardId) => GameData.warriorData.formMap[GameConfig.getItemTemplate(cardId)?.target ?? 0] ?? [],
    );
    this.confirmBtn.on('click', this, this.onClose);
  }
}
