import { Sight } from '@/component/guide/Sight';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { bands } from '@/component/message/bands';
import { placeOver } from '@/component/message/placeOver';
import { tell } from '@/component/message/turns';
import { ClientConfig } from '@/conf/ClientConfig';
import { Ease, measureTextWidth, Sprite, Tween } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GameApp } from '@/view';

const HEIGHT = 64;
const PADDING = 90;
/** What most numbers need. */
const WIDTH = 450;
/** Height over an open screen, as a share of the stage, and how far down it gives way to the face of a hero. */
const PLACE = 0.3;
const REACH = 200;
const RUN_MS = 700;
const STAY_MS = 900;
const FADE_MS = 200;
const NUMBER_SIZE = 38;
const CHANGE_SIZE = 26;
const GAP = 18;

/** Shows how the fighting capacity has changed: the number runs from the old value to the new one. */
export class FcUpdateView extends Sprite {
  private static instance: FcUpdateView | null = null;
  /** What the player has seen last. */
  private static seen = 0;

  private readonly start = FcUpdateView.seen;
  private running = FcUpdateView.seen;
  private target = FcUpdateView.seen;

  /** Changes count from here on. */
  static begin(fc: number): void {
    FcUpdateView.seen = fc;
  }

  static get isShown(): boolean {
    return !!FcUpdateView.instance && !FcUpdateView.instance.destroyed;
  }

  /** While the last change still shows, its number runs on to the new value. In the scene it is a piece of news among others. */
  static show(layer: Sprite, fc: number, makeRoom: () => void): void {
    if (fc === FcUpdateView.seen) return;
    if (!FcUpdateView.isShown) {
      FcUpdateView.instance = layer.addChild(new FcUpdateView());
      if (!GameApp.getInstance().hasPopup) tell(FcUpdateView.instance, makeRoom);
    }
    FcUpdateView.seen = fc;
    FcUpdateView.instance!.runTo(fc);
  }

  /** Something else wants the stage. What it was telling counts as unseen; false when it told nothing. */
  static giveWay(): boolean {
    const { instance } = FcUpdateView;
    if (!instance || instance.destroyed) return false;
    FcUpdateView.seen = instance.start;
    Tween.clearAll(instance);
    instance.destroy();
    return true;
  }

  private constructor() {
    super();
    const app = GameApp.getInstance();
    const isOverScreen = app.hasPopup;
    this.pos(ClientConfig.width / 2, isOverScreen ? findBand() : bands.power);
    this.frameLoop(1, null, () => {
      if (!app.hasPopup) this.y = bands.power;
      // What opens over the scene finds the stage free. The player's head has the number, too.
      else if (!isOverScreen) this.destroy();
    });
    this.mouseEnabled = false;
  }

  get value(): number {
    return this.running;
  }

  set value(fc: number) {
    this.running = fc;
    this.draw();
  }

  private runTo(fc: number): void {
    this.target = fc;
    this.alpha = 1;
    Tween.clearAll(this);
    Tween.to(this, { value: fc }, SpeedUtil.transformTime(RUN_MS), Ease.sineOut);
    const leave = () => this.destroy();
    Tween.to(
      this,
      { alpha: 0 },
      SpeedUtil.transformTime(FADE_MS),
      Ease.sineIn,
      leave,
      SpeedUtil.transformTime(RUN_MS + STAY_MS),
    );
  }

  private draw(): void {
    const { graphics } = this;
    const change = this.target - this.start;
    const number = `戰力 ${GameResource.getLongNumber(this.running)}`;
    const more = `${change < 0 ? '▼' : '▲'}${GameResource.getLongNumber(Math.abs(change))}`;
    // The band keeps its width while the number grows.
    const numberWidth = measureTextWidth(`戰力 ${GameResource.getLongNumber(this.target)}`, NUMBER_SIZE, 'title');
    const width = numberWidth + GAP + measureTextWidth(more, CHANGE_SIZE, 'body', true);
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'toast', -width / 2 - PADDING, -HEIGHT / 2, width + PADDING * 2, HEIGHT);
    graphics.fillText(number, -width / 2, 0, {
      font: 'title',
      size: NUMBER_SIZE,
      color: onDark.number,
      valign: 'middle',
    });
    graphics.fillText(more, width / 2, 2, {
      font: 'body',
      size: CHANGE_SIZE,
      bold: true,
      color: change < 0 ? onDark.bad : onDark.good,
      align: 'right',
      valign: 'middle',
    });
  }
}

/** Its middle over an open screen, which often shows the hero who has become stronger. */
function findBand(): number {
  const [x, y] = [(ClientConfig.width - WIDTH) / 2, Math.round(ClientConfig.height * PLACE) - HEIGHT / 2];
  const reach = { xs: [x, x], ys: [y, y + REACH], sight: Sight.ofFaces() } as const;
  return placeOver({ width: WIDTH, height: HEIGHT }, { x, y }, reach).y + HEIGHT / 2;
}
