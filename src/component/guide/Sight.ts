import { Rect } from '@/engine';
import { overlap, signsInSight } from './signs';

/** Letters of the titles fill their lines: more than this of them is never covered. */
const AIR = 1;
/** Of each text, button or thing that is covered, however small: a price is. Its area counts besides. */
const COVERED = 3000;

type Sign = Pick<Rect, 'x' | 'y' | 'right' | 'bottom'> & { readonly weight: number };

/** What the player sees while a hint comes. It lets taps through, but nothing is seen below it: texts and faces count most. */
export class Sight {
  private constructor(private readonly signs: readonly Sign[]) {}

  /** `target`: what the hint means, and may touch. */
  static around(target = new Rect()): Sight {
    const weigh = (places: readonly Rect[], weight: number, itsWeight: number): Sign[] =>
      places.map((place) => {
        const { x, y, right, bottom } = place;
        return { x, y, right, bottom, weight: isIts(place, target) ? itsWeight : weight };
      });
    const { texts, buttons, faces, things } = signsInSight();
    return new Sight([...weigh(texts, 2, 1), ...weigh(faces, 2, 2), ...weigh(buttons, 1, 0), ...weigh(things, 1, 0)]);
  }

  /** What of it reaches into a place. */
  within({ x, y, right, bottom }: Rect): Sight {
    return new Sight(
      this.signs.filter((sign) => sign.y < bottom && sign.bottom > y && sign.x < right && sign.right > x),
    );
  }

  /** How much he would miss if something lay there. */
  lossAt({ x, y, right, bottom, isEmpty }: Rect): number {
    let loss = 0;
    if (isEmpty) return loss;
    for (const sign of this.signs) {
      const height = Math.min(sign.bottom, bottom) - Math.max(sign.y, y);
      if (height <= AIR) continue;
      const width = Math.min(sign.right, right) - Math.max(sign.x, x);
      if (width > AIR) loss += (COVERED + width * height) * sign.weight;
    }
    return loss;
  }
}

/** Whether a place is that of the target, or of its picture. */
const isIts = (place: Rect, target: Rect) =>
  overlap(place, target, 0) > Math.max(place.width * place.height, target.width * target.height) / 4;
