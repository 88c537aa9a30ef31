import { PieRing, RoleView } from '@/component';
import type { Named } from '@/component/layout';
import { ink } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import type { AirwarPointTemplate } from '@/conf/festival/airwar';
import { GameConfig } from '@/conf/GameConfig';
import { clock, drawPicture, type PointerEvt, Sprite, Stage, TICK_MS } from '@/engine';
import { RoleData } from '@/model/meta/look/RoleData';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './AirWarView.layout';
import { AWAY, HERO } from './flightFiles';

const SIZE = 0.8;
/** Where he begins, above the foot of the stage. */
const START_Y = 200;

/** Both skies are as high as the tallest stage; the lower one is wider than it, and shifts against the hero. */
const TALLEST = 1580;
const SKY = { x: -100, width: 920 };
const SHIFT = 0.16;
const CLOUDS = 'airwar';
const CLOUDS_SPEED = 5;

/** What takes longer was no flight: the game was away, or the phone was busy. */
const LONGEST_STEP = 1000;

export interface AirWarField extends Named<typeof layout> {}

/** The sky of the air war, the hero in it, and the time of the flight. */
export abstract class AirWarField extends AbstractFullPopup {
  pointId: number;
  pointTemplate: AirwarPointTemplate | null;

  /** The sky moves so many pixels in a tick. */
  speed = 1;
  /** By the game's clock: when the flight began, moved on by each pause, and when the present pause did. */
  startTime = 0;
  stopTime = 0;
  /** Of the flight, and how much of it the present step is. */
  gameTime = 0;
  elapsedTime = 0;

  /** The flight is over; the screen rests after it; it is paused. */
  gameOver = false;
  gameEnd = false;
  gameStop = false;

  role!: RoleView;
  /** Until then nothing hurts the hero. */
  wudiEndTime = 0;

  /** From the lowest up. */
  protected readonly attLayer = new Sprite();
  protected readonly enemyAttLayer = new Sprite();
  protected readonly enemyLayer = new Sprite();
  protected readonly roleLayer = new Sprite();
  protected readonly awardLayer = new Sprite();
  protected readonly skillLayer = new Sprite();
  protected readonly ring = new PieRing({
    skin: 'ui/smallgame/airwar/skill_ring.png',
    ground: 'ui/smallgame/airwar/skill_ring_bg.png',
    size: 148,
    start: 108.4,
    span: 323.2,
  });

  /** Where finger and hero were when the press began. */
  private grip: { x: number; y: number; roleX: number; roleY: number } | null = null;
  private restOfTick = 0;

  constructor({ pointId }: { pointId: number }, easing = false) {
    super(easing);
    this.pointId = pointId;
    this.pointTemplate = GameConfig.getAirwarPointTemplate(pointId);
    AssetsUtil.preLoadAirWarPoint(pointId);
  }

  override createChildren(): void {
    super.createChildren();
    const { attLayer, enemyAttLayer, enemyLayer, roleLayer, awardLayer, skillLayer } = this;
    this.dynamicLayer.addChildren(attLayer, enemyAttLayer, enemyLayer, roleLayer, awardLayer, skillLayer);
    this.skillProgress.addChild(this.ring);
    // Nothing below the sky is seen.
    this.coversStage = true;
    this.checkLayer();
    this.dynamicLayer.on('mousedown', this, this.onRoleMouseDown);
    Stage.root.on('mousemove', this, this.onRoleMouseMove);
    Stage.root.on('mouseup', this, this.onRoleMouseUp);
    Stage.root.on('blur', this, this.onRoleMouseUp);
  }

  override layout(): void {
    super.layout();
    this.graphics.clear();
    this.graphics.drawRect(0, 0, this.width, this.height, ink[700]);
  }

  /** Draws both skies, each twice, one above the other. */
  checkLayer(): void {
    const { bgLayer, fgLayer, pointTemplate } = this;
    const bg = pointTemplate?.bg;
    for (const layer of [bgLayer, fgLayer]) {
      layer.graphics.clear();
      layer.y = 0;
    }
    for (const y of [0, -TALLEST]) {
      if (bg) drawPicture(bgLayer.graphics, AssetsUtil.getBackGround(bg), SKY.x, y, SKY.width, TALLEST);
      drawPicture(fgLayer.graphics, AssetsUtil.getForeGround(CLOUDS), 0, y, ClientConfig.width, TALLEST);
    }
  }

  /** The ground seems far away, since it stays behind the hero. */
  protected layoutBg(): void {
    this.bgLayer.x = Math.round((ClientConfig.width / 2 - this.role.x) * SHIFT);
  }

  protected checkBgMove(ms: number): void {
    const ticks = ms / TICK_MS;
    this.bgLayer.y = (this.bgLayer.y + ticks * this.speed) % TALLEST;
    this.fgLayer.y = (this.fgLayer.y + ticks * this.speed * CLOUDS_SPEED) % TALLEST;
  }

  /** Lets the time of the flight go on. */
  protected takeTime(): void {
    const time = clock.now - this.startTime;
    this.elapsedTime = time - this.gameTime;
    if (this.elapsedTime > LONGEST_STEP || this.elapsedTime < 0) {
      this.startTime += this.elapsedTime;
      this.elapsedTime = 0;
    } else this.gameTime = time;
  }

  /** Ticks that have passed, for figures: they stand still in a pause. */
  protected ticksIn(ms: number): number {
    this.restOfTick += ms;
    const ticks = Math.floor(this.restOfTick / TICK_MS);
    this.restOfTick -= ticks * TICK_MS;
    return ticks;
  }

  protected placeRole(): void {
    if (!this.role) {
      const data = Object.assign(new RoleData(), { bodyAssets: HERO, dir: AWAY });
      data.checkAssetsTemplateScale(SIZE);
      this.role = this.roleLayer.addChild(new RoleView());
      this.role.hasShadow = this.role.showName = false;
      this.role.setData(data);
    }
    this.grip = null;
    this.role.pos(ClientConfig.width / 2, ClientConfig.height - START_Y);
  }

  /** The middle of the hero: the only place where he can be hurt. */
  protected get heart(): { x: number; y: number } {
    const { role } = this;
    const { ry = 0, rh = 0 } = role.body ?? {};
    return { x: role.x, y: role.y + (ry + rh / 2) * (role.roleData?.scale ?? 1) };
  }

  /** The hero follows the finger's way, wherever the finger lies. */
  private onRoleMouseDown({ stageX, stageY }: PointerEvt): void {
    const { role } = this;
    if (!role || this.gameOver || this.gameStop) return;
    this.grip = { x: stageX, y: stageY, roleX: role.x, roleY: role.y };
  }

  private onRoleMouseMove(): void {
    const { grip, role } = this;
    if (!grip || this.gameOver || this.gameStop) return;
    const within = (value: number, most: number) => Math.ceil(Math.max(0, Math.min(most, value)));
    role.pos(
      within(grip.roleX + Stage.mouseX - grip.x, ClientConfig.width),
      within(grip.roleY + Stage.mouseY - grip.y, ClientConfig.height),
    );
    this.layoutBg();
  }

  private onRoleMouseUp(): void {
    this.grip = null;
  }
}
