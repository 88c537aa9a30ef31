import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { AbstractPopup, GameApp } from '@/view';
import type layout from './DebugFloatView.layout';

export interface DebugFloatView extends Named<typeof layout> {}

/** The developers' tools, below the button that opens them. */
export class DebugFloatView extends AbstractPopup {
  override modalAlpha = 0.1;

  override layout(): void {
    super.layout();
    const { debugBtn } = GameApp.getInstance();
    const below = debugBtn ? debugBtn.y + debugBtn.height : 0;
    this.y = Math.min(ClientConfig.height - this.height, below);
  }
}
