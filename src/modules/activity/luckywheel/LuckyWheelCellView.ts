import { Image, Sprite } from '@/engine';
import type { LuckyWheelItem } from '@/model/meta/activity/LuckyWheelItem';
import { WheelPart } from './WheelPart';

export const RADIUS = 293;
const LINE = 6;

/** A picture of the whole wheel that shows through one sector. */
export class WheelPie extends Sprite {
  private readonly pie = new Sprite();
  private readonly picture = this.addChild(new Image());

  constructor(private readonly skin: string) {
    super();
    const { picture } = this;
    picture.size(2 * RADIUS, 2 * RADIUS).pos(-RADIUS, -RADIUS);
    picture.mask = this.addChild(this.pie);
  }

  /** Without a width nothing shows. */
  setPieArea(center: number, area: number): void {
    this.visible = area > 0;
    this.pie.graphics.clear();
    if (!this.visible) return;
    this.picture.skin = this.skin;
    this.pie.graphics.drawPie(0, 0, RADIUS, center - area / 2, center + area / 2, '#000000');
  }
}

/** A line from the middle to the rim, which points upwards. */
export function divider(): Image {
  const line = new Image('ui/luckywheel/line.png');
  line.size(LINE, RADIUS).pivot(LINE / 2, RADIUS);
  return line;
}

/** The sector of a large award. */
export class LuckyWheelCellView extends WheelPart {
  private readonly pie = this.addChild(new WheelPie('ui/bg/big_wheel_bg.png'));
  private readonly lines = [this.addChild(divider()), this.addChild(divider())];

  constructor(item: LuckyWheelItem) {
    super(item);
    this.placeNow();
  }

  protected place(center: number, area: number): void {
    this.pie.setPieArea(center, area);
    this.lines[0].rotation = center + 90 - area / 2;
    this.lines[1].rotation = center + 90 + area / 2;
  }
}
