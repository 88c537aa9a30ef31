import { gold } from '@/component/layout/tokens';
import { RESULT_SCENE } from '@/conf/addresses';
import { drawPicture, Sprite } from '@/engine';
import { turnForever } from '../decoration/motions';

const TURN_MS = -28_800;

/** Rays that turn slowly behind something. Their middle is their own point. */
export class Rays extends Sprite {
  constructor(size: number, tint = gold[300]) {
    super();
    drawPicture(this.graphics, RESULT_SCENE.rays, -size / 2, -size / 2, size, size, { tint });
    turnForever(this, TURN_MS);
  }
}
