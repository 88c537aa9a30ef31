import { Facade, type Mediator } from '@/core/mvc';
import { Point, Rect, type Sprite, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameApp } from '@/view';
import { Sight } from '../guide/Sight';
import { type Room, search } from '../guide/search';

const MARGIN = 12;
const STEP = 6;
/** For each pixel further from where they usually stand. */
const ASIDE = 5;

/** Nothing covers the scene of the story, where news have bands of their own. */
export const isInScene = (): boolean => GameData.uiStatus.noticeFlag.visible && !GameApp.getInstance().hasPopup;

/** Whoever has found a place over one screen looks for another when this changes. */
export const lastOpened = (): Mediator | undefined => Facade.getMediators().at(-1);

type Span = readonly [first: number, last: number];

interface Reach {
  xs?: Span;
  ys?: Span;
  /** What they should leave free. */
  sight?: Sight;
  /** Around them. */
  air?: number;
  /** What another place may cost. Touching anything costs more than a long way, so little buys only free ones. */
  most?: number;
}

/** Where news hang over an open screen: in their own place, or near to it where they cover the least. */
export function placeOver(
  { width, height }: Pick<Sprite, 'width' | 'height'>,
  { x, y }: Pick<Point, 'x' | 'y'>,
  {
    xs = [MARGIN, Stage.width - MARGIN - width],
    ys = [MARGIN, Stage.height - MARGIN - height],
    sight = Sight.ofNews(),
    air = 0,
    most = Number.POSITIVE_INFINITY,
  }: Reach = {},
): Point {
  let best = new Point(x, y);
  let least = Math.min(most, sight.lossAt(new Rect(x - air, y - air, width + 2 * air, height + 2 * air)));
  const room: Room = {
    size: { width, height },
    air,
    xs: [...xs, x, x],
    ys: [...ys, y, y],
    step: STEP,
    priceOf: (way, loss) => way * ASIDE + loss,
  };
  const isCheap = (price: number) => price < least;
  search(room, sight, isCheap, (place, price) => {
    best = new Point(place.x, place.y);
    least = price;
  });
  return best;
}
