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

/** Where news hang over an open screen: in their own place, or near to it where they cover the least. */
export function placeOver(
  { width, height }: Sprite,
  { x, y }: Pick<Point, 'x' | 'y'>,
  lowest = Stage.height - MARGIN - height,
): Point {
  const sight = Sight.ofNews();
  let best = new Point(x, y);
  let least = sight.lossAt(new Rect(x, y, width, height));
  const room: Room = {
    size: { width, height },
    air: 0,
    xs: [MARGIN, Stage.width - MARGIN - width, x, x],
    ys: [MARGIN, lowest, y, y],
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
