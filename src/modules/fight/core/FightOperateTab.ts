import { EffectView } from '@/component';
import { Dispatcher, drawPicture, Sprite } from '@/engine';
import { FightOperate } from './FightOperate';

const SIZE = 62;
const PRESSED = 0.8;

/** Chooses a group of skills. It calls for the player when something there has become ready. */
export class FightOperateTab extends Sprite {
  private readonly content = this.addChild(new Sprite()).pos(SIZE / 2, SIZE / 2);
  private readonly effect = this.content.addChild(EffectView.create()).setData('heji_active', true, true);
  private operate: FightOperate | null = null;

  constructor() {
    super();
    this.size(SIZE, SIZE);
    this.on('mousedown', this, () => this.content.scale(PRESSED));
    for (const event of ['mouseup', 'mouseout']) this.on(event, this, () => this.content.scale(1));
    this.on('click', this, () => Dispatcher.dispatch(this, 'E_SELECTED', this.operate));
  }

  setData(operate: FightOperate): void {
    this.operate?.offFlagChange(this, this.draw);
    this.operate = operate;
    operate.onFlagChange(this, this.draw);
    this.draw();
  }

  getContent(): Sprite {
    return this.content;
  }

  draw(): void {
    const { operate } = this;
    if (!operate) return;
    const { graphics } = this.content;
    const isActive = operate.hasFlag(FightOperate.FLAG_ACTIVE);
    const isSelected = operate.hasFlag(FightOperate.FLAG_SELECTED);
    graphics.clear();
    this.effect.visible = isActive;
    this.mouseEnabled = isActive || !isSelected;
    if (isActive) return;
    const draw = (name: string) =>
      drawPicture(graphics, `ui/fight/before/${name}.png`, -SIZE / 2, -SIZE / 2, SIZE, SIZE);
    draw(`button_${operate.operatorType}_${isSelected ? 'on' : 'off'}`);
    if (isSelected) draw('icon_selected');
  }
}
