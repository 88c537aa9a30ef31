import type { Rect, Signs } from '@/engine';
import { isIts, signsInSight } from './signs';

/** Letters of the titles fill their lines: more than this of them is never covered. */
const AIR = 1;

/** What it costs to cover something: once as soon as it is touched, and for each pixel. */
interface Price {
  readonly touched: number;
  readonly each: number;
}

/** Texts and faces, however small: a price is. */
const READ: Price = { touched: 9000, each: 2 };
/** Buttons and things, for news: they may hang anywhere, and so leave these free as well. */
const SEEN: Price = { touched: 3000, each: 1 };
/** The same for a hint: it has to stay beside its target, and rather covers a bit of them than goes away. */
const GROUND: Price = { touched: 0, each: 0.7 };
/** A round button, such as the way back, says with a picture alone what it does, or is known by it. It is never hidden. */
const PICTURE: Price = { touched: 20_000, each: 2 };
const ROUND = 110;
/** Some have their name at their foot, and are so much higher. */
const NAME = 8;
/** What is just like the target would seem to be meant. */
const TWIN: Price = { touched: 0, each: 1.7 };
/** Goods lie in a frame, and large letters have a rim. */
const FRAME = 8;
/** Words that stand so near to another button would seem to be about it. */
const RIM = 10;

type Sign = Pick<Rect, 'x' | 'y' | 'right' | 'bottom'> & Price;

/** What the player sees while a hint or news come. They let taps through, but nothing is seen below them. */
export class Sight {
  private constructor(private readonly signs: readonly Sign[]) {}

  static ofNews({ texts, panels, buttons, faces, things } = signsInSight()): Sight {
    return new Sight([...priced([...texts, ...panels, ...faces], READ), ...priced([...buttons, ...things], SEEN)]);
  }

  /** For news that may cover all else for a moment: what they are about stands there. */
  static ofFaces(): Sight {
    return new Sight(priced(signsInSight().faces, READ));
  }

  /** For short messages, which soon go and let taps through: what is missed meanwhile is what one reads and looks at. */
  static ofMessages(): Sight {
    const { texts, faces, things } = signsInSight();
    return new Sight([...priced([...texts, ...faces], READ, FRAME), ...priced(things, SEEN, FRAME)]);
  }

  /** `target`: what the hint means, and may touch. */
  static ofHint({ texts, buttons, faces, things }: Signs, target: Rect, twins: readonly Rect[]): Sight {
    const isOther = (place: Rect) => !isIts(place, target);
    const isRound = ({ width, height }: Rect) => Math.abs(width - height) <= NAME && width <= ROUND;
    return new Sight([
      ...priced([...texts, ...faces], READ),
      ...priced(buttons.filter(isOther), GROUND, RIM),
      ...priced(
        buttons.filter((place) => isRound(place) && isOther(place)),
        PICTURE,
      ),
      ...priced(things.filter(isOther), GROUND),
      ...priced(twins, TWIN),
    ]);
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
      if (width > AIR) loss += sign.touched + width * height * sign.each;
    }
    return loss;
  }
}

const priced = (places: readonly Rect[], price: Price, rim = 0): Sign[] =>
  places.map(({ x, y, right, bottom }) => ({
    x: x - rim,
    y: y - rim,
    right: right + rim,
    bottom: bottom + rim,
    ...price,
  }));
