import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { Dispatcher } from '@/engine';
import { AbstractPopup } from '@/view';
import type layout from './MovieGiftTipView.layout';

const SHOWN_MS = 3000;

export interface MovieGiftTipView extends Named<typeof layout> {}

/** Says whose content the video is. Raises "E_TIP_END" after its three seconds. */
export class MovieGiftTipView extends AbstractPopup {
  override closeAnyWhere = false;

  override createChildren(): void {
    super.createChildren();
    const look = { on: 'dark', size: 24, color: '#F5F5F5' } as const;
    writeIn(this.firstBox, '短片內容由第三方仙界', look);
    writeIn(this.secondBox, '提供，請勿輕信', look);
    this.timerOnce(SHOWN_MS, this, () => Dispatcher.dispatch(this, 'E_TIP_END'));
  }
}
