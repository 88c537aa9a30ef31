/** What results, ranks and lit titles are made of. */
import { type Drawing, washAcross } from './draw';

const picture = (width: number, height: number, body: string): Drawing => ({ width, height, body });

/** Only its alpha counts: the light shows through it. */
export function sweepBand(): Drawing {
  const soft = washAcross([0, '#FFF', 0], [0.4, '#FFF'], [0.6, '#FFF'], [1, '#FFF', 0]);
  return picture(200, 90, `<rect x="44" width="150" height="90" fill="${soft}" transform="skewX(-24)"/>`);
}
