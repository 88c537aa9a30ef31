import { Rect, type Signs, type Sprite, signsIn } from '@/engine';
import { AbstractPopup, GameApp } from '@/view';

/** Where texts end there is air: so much of it may be covered. */
const AIR = 6;

/** What the player sees now. */
export const signsInSight = (): Signs => signsIn(screensInSight());

/** The topmost popup and what lies above it, or everything. */
function screensInSight(): Sprite[] {
  const app = GameApp.getInstance();
  const layers = app.children.slice(0, app.getChildIndex(app.messageLayer));
  const screens = layers.flatMap((layer) => (app.isScene(layer) ? layer : layer.children));
  const seen = screens.filter((screen) => screen.isSeen);
  const top = seen.findLastIndex((screen) => screen instanceof AbstractPopup);
  return seen.slice(Math.max(0, top));
}

/** The area that both cover, or 0 for what is hardly more than a touch. */
export function overlap(one: Rect, other: Rect, air = AIR): number {
  const width = Math.min(one.right, other.right) - Math.max(one.x, other.x);
  const height = Math.min(one.bottom, other.bottom) - Math.max(one.y, other.y);
  return width > air && height > air ? width * height : 0;
}

export const middleOf = ({ x, y, width, height }: Rect) =>
  new Rect(x + width / 4, y + height / 4, width / 2, height / 2);

/** Whether a place is that of the target, or of its picture. */
export const isIts = (place: Rect, target: Rect) =>
  overlap(place, target, 0) > Math.max(place.width * place.height, target.width * target.height) / 2;
