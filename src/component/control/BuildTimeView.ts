import { onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { Sprite } from '@/engine';

/** Which build of the game this is: what the player tells when he reports a fault. */
export class BuildTimeView extends Sprite {
  constructor(color: string = onDark.soft) {
    super();
    const text = [ClientConfig.version, ClientConfig.timesign].filter(Boolean).join('.');
    this.graphics.fillText(text, 0, 0, { font: 'body', size: 18, color });
  }
}
