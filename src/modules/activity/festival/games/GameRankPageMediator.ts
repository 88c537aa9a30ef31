import type { Sprite } from '@/engine';
import { AbstractPopupMediator } from '@/view';

export class GameRankPageMediator extends AbstractPopupMediator<Sprite & { layout(): void }> {
  override onRegister(): void {
    super.onRegister();
    this.view.layout();
  }
}
