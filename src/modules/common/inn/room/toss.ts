import { Ease, Image, type Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

type Place = { x: number; y: number };

export interface Toss {
  url: string;
  size: number;
  from: Place;
  to: Place;
  ms: number;
  /** How far above the straight line its arc leads. */
  rise: number;
}

/** Throws a picture in an arc across a layer. It is gone when it has landed. */
export function toss(layer: Sprite, { url, size, from, to, ms, rise }: Toss, landed: () => void): void {
  const picture = layer.addChild(new Image(url)).size(size, size).pos(from.x, from.y);
  picture.anchorX = picture.anchorY = 0.5;
  picture.mouseEnabled = false;
  const thrown = Object.assign(picture, { share: 0 });
  const flight = Tween.to(thrown, { share: 1 }, SpeedUtil.transformTime(ms), Ease.linear, () => {
    picture.destroy();
    landed();
  });
  flight.update = () => {
    const { share } = thrown;
    picture.x = from.x + (to.x - from.x) * share;
    picture.y = from.y + (to.y - from.y) * share - 4 * rise * share * (1 - share);
  };
}
