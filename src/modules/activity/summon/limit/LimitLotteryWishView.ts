import type { Named } from '@/component/layout';
import { LIMIT_POOL } from '@/model/meta/summon/WarriorLottery';
import { poolOf } from '@/model/service/common/summon/WarriorLotteryService';
import { AbstractPopup } from '@/view';
import { WarriorMeetLotteryWishItemView } from '../WarriorMeetLotteryWishItemView';
import type layout from './LimitLotteryWishView.layout';
import { limitForms } from './limitForms';

class LimitLotteryWishItemView extends WarriorMeetLotteryWishItemView {
  protected override readonly asksForOwned = false;

  protected override get pool() {
    return poolOf(LIMIT_POOL);
  }
}

const COLUMNS = 4;

export interface LimitLotteryWishView extends Named<typeof layout> {}

/** The partners of this run's pool, whether the player has them or not. Raises "WISH_SELECT" with a form. */
export class LimitLotteryWishView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    const { warriorList } = this;
    const forms = limitForms();
    warriorList.itemRender = LimitLotteryWishItemView;
    // A few stand in the middle.
    warriorList.width = Math.min(COLUMNS, forms.length) * warriorList.cellWidth;
    warriorList.array = forms;
    this.confirmBtn.on('click', this, this.onClose);
  }
}
