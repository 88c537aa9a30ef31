/*
 * Draws one place of the staff in layers: shadow, plus or lock, figure, and a plate with the name.
 * The picture is made from the place's current state each time draw runs: once at the end of the
 * constructor, again through follow, and whenever fitInto sets a new width. Since the same sprites
 * are used again, each drawing clears its graphics first.
 */
import { RoleView } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink, onDark } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, measureTextWidth, Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { InnProfession } from '@/model/meta/inn/InnProfession';
import { RoleData } from '@/model/meta/look/RoleData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';

const RIGHT = 4;
const FIGURE = 1.25;
const TOUCH = new Rect(-76, -210, 152, 270);
/**
 * The circle is squeezed into an ellipse, 128 wide and about 33 high.
 */
const SHADOW = { radius: 64, flat: 0.26, alpha: 0.28 };
const NAME = { y: 34, height: 40, padding: 14 };

/** A place among the waiters around (0, 0), with whoever holds it. A tap on him raises "PROFESSION_CLICK". */
export class InnWaiterRenderer extends Sprite {
  private readonly shadow = this.addChild(new Sprite());
  /** Stands where nobody does. */
  private readonly mark = this.addChild(new Sprite());
  private readonly figure = this.addChild(new RoleView());
  /**
   * One object serves for all drawings: the direction is set once, and draw replaces only the
   * body's assets.
   */
  private readonly role = Object.assign(new RoleData(), { dir: RIGHT });
  private readonly plate = this.addChild(new Sprite());
  /**
   * Without a limit the share in write is infinite, so the first drawing, made before fitInto,
   * uses the largest size.
   */
  private room = Number.POSITIVE_INFINITY;

  constructor(readonly place: InnProfession) {
    super();
    this.name = `waiter${place.pos}`;
    this.hitArea = TOUCH;
    this.shadow.scaleY = SHADOW.flat;
    this.shadow.alpha = SHADOW.alpha;
    this.shadow.graphics.drawCircle(0, 0, SHADOW.radius, ink[900]);
    // The figure takes no taps itself; they belong to the fixed hit area of the whole renderer.
    this.figure.mouseEnabled = false;
    this.figure.hasShadow = false;
    this.figure.scale(FIGURE);
    // An empty or locked place has a warriorId of 0, which stops the expression before the
    // dispatch.
    this.on('click', this, () => place.warriorId && Dispatcher.dispatch(this, 'PROFESSION_CLICK', place));
    follow(this, place, this.draw);
    this.draw();
  }

  /** In a larger staff the names are written smaller, so that they stay apart. */
  fitInto(room: number): void {
    this.room = room;
    this.draw();
  }

  private draw(): void {
    const { place, figure, role, mark } = this;
    const warrior = GameData.warriorData.getWarrior(place.warriorId);
    // Otherwise the plus or the lock would remain behind a waiter who has just been hired.
    mark.graphics.clear();
    figure.visible = !!warrior;
    if (warrior) {
      role.bodyAssets = warrior.getAssets();
      figure.setData(role, true);
    } else if (place.active) drawPicture(mark.graphics, skinUrl('plus'), -24, -92, 48, 48);
    else drawPicture(mark.graphics, skinUrl('lock'), -27, -100, 54, 62);
    const text = warrior?.getInitFormTemplate().name ?? '空位';
    // A locked place shows the level that opens it, whatever text holds.
    this.write(place.active ? text : GameResource.fill('客棧{0}級解鎖', place.lockLevel), !!warrior);
  }

  /**
   * Shrinks the text until it fits the room between two neighbours. With a room of 108, the
   * padding leaves 80; a name 100 wide at size 25 gets a share of 0.8 and is written at 20. A
   * short text is never enlarged, and the room must exceed the padding of 28 for the size to stay
   * above zero.
   */
  private write(text: string, isName: boolean): void {
    const { graphics } = this.plate;
    const largest = isName ? 25 : 20;
    const share = (this.room - 2 * NAME.padding) / measureTextWidth(text, largest, 'title');
    const size = Math.floor(largest * Math.min(1, share));
    // Measured again at the final size, so that the plate keeps its padding of 14 on both sides.
    const width = measureTextWidth(text, size, 'title') + 2 * NAME.padding;
    graphics.clear();
    drawPicture(graphics, skinUrl('veil'), -width / 2, NAME.y, width, NAME.height, { grid: skinGrid('veil') });
    graphics.fillText(text, 0, NAME.y + NAME.height / 2, {
      font: 'title',
      size,
      color: isName ? onDark.number : onDark.text,
      align: 'center',
      valign: 'middle',
    });
    // Drawn at the upper right corner of the plate, on the graphics cleared above, so the sign
    // goes with the next drawing after the flag does.
    if (this.place.hasFlag(InnProfession.FLAG_CAN_FILL)) TextureUtil.drawTipAlert(graphics, width / 2, NAME.y);
  }
}
