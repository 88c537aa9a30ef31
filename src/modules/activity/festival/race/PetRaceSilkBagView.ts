import { Rays, StarRandomContext, StarRandomLightView, TooltipBox } from '@/component';
import { Dispatcher, drawPicture, Sprite } from '@/engine';
import type { SilkBag } from '@/model/service/activity/festival/PetRaceService';

const [WIDTH, HEIGHT] = [152, 168];
const LIGHT = 300;
const TWINKLE = new StarRandomContext(
  ['ui/customother/light_three.png'],
  [
    { x: 60, y: 62 },
    { x: 46, y: 98 },
    { x: 162, y: 84 },
    { x: 142, y: 156 },
    { x: 176, y: 150 },
    { x: 75, y: 165 },
  ],
);

/** A bag that falls slowly, and waits at the foot of the track. A tap raises "E_PET_RACE_OPEN_BAG". */
export class PetRaceSilkBagView extends TooltipBox {
  static readonly WIDTH = WIDTH;
  static readonly HEIGHT = HEIGHT;
  private bagId = 0;
  private foot = 0;

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.visible = false;
  }

  setData({ id, type }: SilkBag, foot: number): void {
    this.bagId = id;
    this.foot = foot;
    const bag = new Sprite();
    drawPicture(bag.graphics, `ui/petrace/silk_bag_${type}.png`, 0, 0, WIDTH, HEIGHT);
    const lights = new StarRandomLightView();
    lights.setData(TWINKLE);
    this.addChildren(new Rays(LIGHT).pos(WIDTH / 2, HEIGHT / 2 + 20), bag, lights);
  }

  show(): void {
    this.visible = true;
    this.frameLoop(1, this, this.fall);
  }

  override onClick(): void {
    Dispatcher.dispatch(this, 'E_PET_RACE_OPEN_BAG', this.bagId);
  }

  private fall() {
    if (this.y < this.foot) this.y++;
    else this.clearTimer(this, this.fall);
  }
}
