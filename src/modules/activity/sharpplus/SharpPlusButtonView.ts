import { showRedDot } from '@/component';
import { Dispatcher, Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';

const [WIDTH, HEIGHT] = [310, 152];

/** Leads to one of the event's screens: raises "SELECT_BUTTON" with its kind. */
export class SharpPlusButtonView extends Sprite {
  constructor(private readonly entry: { type: number; x: number; y: number }) {
    super();
    const { type, x, y } = entry;
    this.name = `entry${type}`;
    this.size(WIDTH, HEIGHT).pos(x, y);
    this.addChild(new Image(AssetsUtil.getSharpPlusShareGiftUrl(`activity_button_${type}.png`)));
    this.on('click', this, () => Dispatcher.dispatch(this, 'SELECT_BUTTON', type));
    GameData.sharpData.onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    showRedDot(this, GameData.sharpData.typeTipDic[this.entry.type] > 0, WIDTH - 16, 16);
  }
}
