import type { Sprite } from '@/engine';
import { SHARP_PLUS_SCORE } from '@/model/meta/activity/SharpPlusData';
import { SharpPlusService } from '@/model/service/activity/open/SharpPlusService';
import { ItemPathCmd } from '@/modules/common/commands';
import { AbstractFullPopupMediator, openPopup } from '@/view';
import { SharpPlusSingleAwardView } from './SharpPlusSingleAwardView';
import { SharpPlusSingleAwardViewMediator } from './SharpPlusSingleAwardViewMediator';

/** Drives one of the event's screens, which go with it. The player comes back to them from what they lead to. */
export abstract class SharpPlusScreenMediator<
  V extends Sprite & { layout(): void },
> extends AbstractFullPopupMediator<V> {
  override closeWhenFullPopup = false;
  override closeOtherPopup = false;
  override hideRes = true;
  protected readonly event = this.getService(SharpPlusService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_PROGRESS', this, () => openPopup(SharpPlusSingleAwardViewMediator, SharpPlusSingleAwardView));
    view.on('E_PATH', this, () => ItemPathCmd.start(SHARP_PLUS_SCORE));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('SHARPPLUS_BOSS_CLOSE', () => this.removeMediator(this));
  }
}
