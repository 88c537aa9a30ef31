import { gold } from '@/component/layout/tokens';
import { RESULT_SCENE } from '@/conf/addresses';
import { drawPicture, Handler, loader, Sprite, Tween } from '@/engine';
import { turnForever } from '../decoration/motions';

const TURN_MS = -28_800;
const FADE_MS = 400;

/** Rays that turn slowly behind something. Their middle is their own point. Where they come late they don't flash up. */
export class Rays extends Sprite {
  constructor(size: number, tint = gold[300]) {
    super();
    const light = this.addChild(new Sprite());
    const { rays } = RESULT_SCENE;
    const isLate = !loader.getRes(rays);
    drawPicture(light.graphics, rays, -size / 2, -size / 2, size, size, { tint });
    if (isLate)
      loader.load(
        rays,
        Handler.create(light, () => Tween.from(light, { alpha: 0 }, FADE_MS)),
      );
    turnForever(this, TURN_MS);
  }
}
