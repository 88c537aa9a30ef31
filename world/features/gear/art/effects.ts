import { at, between, circle, faded, random, rect } from '../../../art/draw';
import { type Effect, loop, once } from '../../../art/effect';
import { burst, count, hill, rays } from '../../../art/marks';
import { objects } from '../../../art/object';

const SPARK = '#FFE9A8';

/** Embers rise along the rim of a button of 188 by 76, and leave its label free. */
function rim(t: number): string {
  const r = random('rim');
  const embers = count(14, (i) => {
    const life = (t + r()) % 1;
    const x = (i % 2 ? 1 : -1) * between(r, 46, 92);
    return circle(x, 30 - life * 76, between(r, 1.5, 3), SPARK, `opacity="${hill(life)}"`);
  });
  return (
    rect(-95, -42, 190, 78, 'none', 8, `stroke="${SPARK}" stroke-width="3" opacity="${0.25 + 0.6 * hill(t)}"`) +
    embers.join('')
  );
}

/** So many blows of the hammer, each with its sparks, and light at the end. */
const hammering = (blows: number) => (t: number) => {
  const beat = t * (blows + 0.8);
  const [blow, phase] = [Math.floor(beat), beat % 1];
  if (blow >= blows) return at(0, 0, rays(phase / 0.8) + burst(phase / 0.8, SPARK, blow), 1.4);
  const hammer = at(150, 10, at(-34, -50, objects.hammer, 2.2), 1, 30 - 70 * phase * phase);
  return (blow ? faded(1 - phase, burst(phase, SPARK, blow)) : '') + hammer;
};

const wide = { width: 400, height: 360 };

export const gearEffects: Record<string, Effect> = {
  forge_btn: loop(rim, 12, 3, { width: 210, height: 110 }),
  equip_forge: once(hammering(3), 27, 1, wide),
  warrior_equipStrengthen: once(hammering(1), 16, 1, { ...wide, key: 10 }),
};
