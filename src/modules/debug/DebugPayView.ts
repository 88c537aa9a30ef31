import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import type layout from './DebugPayView.layout';

export interface DebugPayView extends Named<typeof layout> {}

/** Asks for a test card. The one that has paid last stands there already. */
export class DebugPayView extends AbstractPopup {
  static readonly CARD = 'LOCAL_DEBUG_PAY_CARD_NAME';

  constructor(readonly payInfo: unknown) {
    super(true);
    this.closeAnyWhere = false;
  }

  override createChildren(): void {
    super.createChildren();
    const { cardInput, cancelBtn } = this;
    cardInput.text = GameData.getLocalString(DebugPayView.CARD) ?? '';
    cancelBtn.on('click', this, this.onClose);
  }
}
