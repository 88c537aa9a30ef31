import { Rect } from '@/engine';
import { facesInSight, signsInSight, textsInSight, thingsInSight } from './signs';

/** Letters of the titles fill their lines: more than this of them is never covered. */
const AIR = 1;
/** Of each text, button or thing that is covered, however small: a price is. Its area counts besides. */
const COVERED = 3000;

/** What the player sees while a hint comes. It lets taps through, but nothing is seen below it: texts and faces count most. */
export class Sight {
  private readonly signs: readonly (Pick<Rect, 'x' | 'y' | 'right' | 'bottom'> & { weight: number })[];

  /** `target`: what the hint means, and may touch. */
  constructor(target = new Rect()) {
    const others = (places: Rect[]) => places.filter((place) => !isIts(place, target));
    this.signs = [
      ...weigh(others(signsInSight()), 1),
      ...weigh(textsInSight(), 1),
      ...weigh(facesInSight(), 2),
      ...weigh(others(thingsInSight()), 1),
    ];
  }

  /** How much he would miss if something lay there. */
  lossAt({ x, y, right, bottom }: Rect): number {
    let loss = 0;
    for (const sign of this.signs) {
      const height = Math.min(sign.bottom, bottom) - Math.max(sign.y, y);
      if (height <= AIR) continue;
      const width = Math.min(sign.right, right) - Math.max(sign.x, x);
      if (width > AIR) loss += (COVERED + width * height) * sign.weight;
    }
    return loss;
  }
}

const weigh = (places: readonly Rect[], weight: number) =>
  places.map(({ x, y, right, bottom }) => ({ x, y, right, bottom, weight }));

const sizeOf = ({ width, height }: Rect) => width * height;

/** Whether a place is that of the target, or of its picture. */
const isIts = (place: Rect, target: Rect) =>
  sizeOf(place.intersection(target)) > Math.max(sizeOf(place), sizeOf(target)) / 4;
