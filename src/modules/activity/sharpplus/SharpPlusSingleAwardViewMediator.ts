import { SHARP_PLUS_SCORE } from '@/model/meta/activity/SharpPlusData';
import { ItemPathCmd } from '@/modules/common/commands';
import { SharpPlusPopupMediator } from './SharpPlusPopupMediator';
import type { SharpPlusSingleAwardView } from './SharpPlusSingleAwardView';

export class SharpPlusSingleAwardViewMediator extends SharpPlusPopupMediator<SharpPlusSingleAwardView> {
  override onRegister(): void {
    super.onRegister();
    const { view, event } = this;
    view.on('RECEIVE_AWARD', event, event.receiveSingleAward);
    view.on('ACQUIRE_SCORE', this, () => ItemPathCmd.start(SHARP_PLUS_SCORE));
  }
}
