import { AbstractHudMediator } from '@/view';
import type { FcmTipView } from './FcmTipView';

export class FcmTipViewMediator extends AbstractHudMediator<FcmTipView> {
  override onRegister(): void {
    super.onRegister();
    this.view.layout();
  }
}
