import { GameConfig } from '@/conf/GameConfig';
import type { XuyuMirageEventTemplate } from '@/conf/trial/trial';

/** Somebody in the mirage who lets the player pass only with an answer. */
export class XuyuMirageEvent {
  static readonly SHOP = 1;
  static readonly REVIVE = 3;

  constructor(readonly id: number) {}

  getTemplate(): XuyuMirageEventTemplate | null {
    return GameConfig.getXuyuMirageEventTemplate(this.id);
  }
}
