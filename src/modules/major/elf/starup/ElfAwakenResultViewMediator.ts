import { AbstractPopupMediator } from '@/view';
import type { ElfAwakenResultView } from './ElfAwakenResultView';

export class ElfAwakenResultViewMediator extends AbstractPopupMediator<ElfAwakenResultView> {
  override onRegister(): void {
    super.onRegister();
    this.view.layout();
  }
}
