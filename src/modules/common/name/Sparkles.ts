import { Ease, Image, Sprite, Tween } from '@/engine';
import { DataUtil } from '@/utils/DataUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';

type Points = readonly (readonly [x: number, y: number])[];

const STARS: Points = [
  [10, 4],
  [150, -8],
  [214, 6],
  [286, 2],
  [262, 74],
  [148, 80],
  [22, 70],
];
const LIGHTS: Points = [
  [40, 36],
  [24, 52],
  [72, 12],
  [114, 14],
  [200, 8],
  [252, 12],
  [290, 34],
  [206, 74],
  [94, 72],
  [54, 60],
];

const EVERY = 1300;
const AT_ONCE = 3;
const WINK = 800;
/** They don't all come up together. */
const LATEST = 999;

/** Stars and points of light that come up around a title and go again. */
export class Sparkles extends Sprite {
  private readonly images = [
    ...STARS.map((point) => this.addImage('ui/customother/star.png', point)),
    ...LIGHTS.map((point) => this.addImage('ui/customother/light_three.png', point)),
  ];

  override createChildren(): void {
    super.createChildren();
    this.timerLoop(EVERY, this, this.randomLight);
  }

  private randomLight(): void {
    for (let i = 0; i < AT_ONCE; i++) {
      const image = this.images[DataUtil.random(0, this.images.length - 1)];
      image.timerOnce(DataUtil.random(0, LATEST), this, this.tweenLight, [image]);
    }
  }

  private tweenLight(image: Image): void {
    if (image.scaleX > 0) return;
    const size = DataUtil.random(6, 10) / 10;
    const ms = SpeedUtil.transformTime(WINK);
    Tween.to(image, { scaleX: size, scaleY: size, alpha: 1 }, ms, Ease.sineOut, () =>
      Tween.to(image, { scaleX: 0, scaleY: 0, alpha: 0 }, ms, Ease.sineIn),
    );
  }

  private addImage(skin: string, [x, y]: Points[number]): Image {
    const image = this.addChild(new Image(skin));
    image.anchorX = image.anchorY = 0.5;
    image.pos(x, y).scale(0, 0);
    image.alpha = 0;
    return image;
  }
}
