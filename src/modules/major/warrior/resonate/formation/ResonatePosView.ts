/*
 * Stacks a seat with a plus sign, a turning halo and the hero's picture, and follows one position.
 * An update of the position redraws the form and the marks, a change of its flags just the marks.
 * The first drawing is left to the owner, which calls draw after building the view.
 */
import { showRedDot, TooltipBox, turnForever, WarriorView } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { Dispatcher, drawPicture, Image } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { ResonatePosition } from '@/model/meta/warrior/ResonatePosition';

const SIZE = 150;
/**
 * Serves as the pivot, so that pos sets the seat's middle and the formation view needs no offset.
 */
const MIDDLE = SIZE / 2;
const PLUS = 44;
const HALO = { size: 200, ms: 6000 };

/** A corner of the pentagon, standing on its middle. A tap raises "POSITION_SELECT" with its position. */
export class ResonatePosView extends TooltipBox {
  /**
   * Added before the hero's picture and therefore drawn beneath it.
   */
  private readonly halo = this.addChild(new Image(AssetsUtil.getResonateUrl('chosen.png')));
  readonly warriorView = this.addChild(new WarriorView());

  constructor(readonly position: ResonatePosition) {
    super();
    const { graphics, halo, warriorView } = this;
    this.name = `position${position.pos}`;
    this.size(SIZE, SIZE).pivot(MIDDLE, MIDDLE);
    drawPicture(graphics, AssetsUtil.getResonateUrl('seat.png'), 0, 0, SIZE, SIZE);
    // Drawn in the box's own graphics, so it lies under both children. Its corner is at 75 - 22 =
    // 53.
    drawPicture(graphics, skinUrl('plus'), MIDDLE - PLUS / 2, MIDDLE - PLUS / 2, PLUS, PLUS);
    halo.anchorX = halo.anchorY = 0.5;
    // Turns about its middle because of the anchors set above. At 200 it reaches 25 beyond each
    // side of the seat.
    turnForever(halo.size(HALO.size, HALO.size).pos(MIDDLE, MIDDLE), HALO.ms);
    // Takes no taps itself, so they reach this box and its onClick.
    warriorView.pos(MIDDLE - warriorView.width / 2, MIDDLE - warriorView.height / 2).mouseEnabled = false;
    position.onUpdate(this, this.draw);
    position.onFlagChange(this, this.drawMarks);
  }

  draw(): void {
    // An empty position hands over no form, which clears the picture of the one that stood there.
    this.warriorView.dataSource = this.position.warriorForm;
    this.drawMarks();
  }

  override onClick(): void {
    Dispatcher.dispatch(this, 'POSITION_SELECT', this.position);
  }

  private drawMarks(): void {
    const { position } = this;
    this.halo.visible = position.hasFlag(ResonatePosition.FLAG_CHOSEN);
    showRedDot(this, position.hasFlag(ResonatePosition.FLAG_WAITING), SIZE - 24, 24);
  }
}
