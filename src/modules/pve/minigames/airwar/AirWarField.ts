import { RoleView } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import { FLYING_HERO } from '@/conf/festival/airwar';
import { drawPicture, type PointerEvt, Sprite, Stage, TICK_MS } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { RoleData } from '@/model/meta/look/RoleData';
import type { AirWarView } from './AirWarView';
import { AWAY } from './flightFiles';

const SIZE = 0.8;
/** Where he begins, above the foot of the stage. */
const START_Y = 200;

/** Both skies are as high as the tallest stage; the lower one is wider than it, and shifts against the hero. */
const TALLEST = 1580;
const SKY = { x: -100, width: 920 };
const SHIFT = 0.16;
const CLOUDS = 'airwar';
const CLOUDS_SPEED = 5;

/** The sky of the air war, and the hero in it. */
export class AirWarField {
  /** The sky moves so many pixels in a tick. */
  speed = 1;
  role!: RoleView;

  /** From the lowest up. */
  readonly attLayer = new Sprite();
  readonly enemyAttLayer = new Sprite();
  readonly enemyLayer = new Sprite();
  readonly roleLayer = new Sprite();
  readonly awardLayer = new Sprite();
  readonly skillLayer = new Sprite();

  /** Where finger and hero were when the press began. */
  private grip: { x: number; y: number; roleX: number; roleY: number } | null = null;
  private restOfTick = 0;

  constructor(private readonly view: AirWarView) {}

  createChildren(): void {
    const { attLayer, enemyAttLayer, enemyLayer, roleLayer, awardLayer, skillLayer } = this;
    this.view.dynamicLayer.addChildren(attLayer, enemyAttLayer, enemyLayer, roleLayer, awardLayer, skillLayer);
    this.checkLayer();
    this.view.dynamicLayer.on('mousedown', this, this.onRoleMouseDown);
    Stage.root.on('mousemove', this, this.onRoleMouseMove);
    Stage.root.on('mouseup', this, this.onRoleMouseUp);
    Stage.root.on('blur', this, this.onRoleMouseUp);
  }

  destroy(): void {
    Stage.root.offAllCaller(this);
  }

  /** Draws both skies, each twice, one above the other. */
  checkLayer(): void {
    const { bgLayer, fgLayer, pointTemplate } = this.view;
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
  layoutBg(): void {
    this.view.bgLayer.x = Math.round((ClientConfig.width / 2 - this.role.x) * SHIFT);
  }

  checkBgMove(ms: number): void {
    const ticks = ms / TICK_MS;
    this.view.bgLayer.y = (this.view.bgLayer.y + ticks * this.speed) % TALLEST;
    this.view.fgLayer.y = (this.view.fgLayer.y + ticks * this.speed * CLOUDS_SPEED) % TALLEST;
  }

  /** Ticks that have passed, for figures: they stand still in a pause. */
  ticksIn(ms: number): number {
    this.restOfTick += ms;
    const ticks = Math.floor(this.restOfTick / TICK_MS);
    this.restOfTick -= ticks * TICK_MS;
    return ticks;
  }

  placeRole(): void {
    if (!this.role) {
      const data = Object.assign(new RoleData(), { bodyAssets: FLYING_HERO, dir: AWAY });
      data.checkAssetsTemplateScale(SIZE);
      this.role = this.roleLayer.addChild(new RoleView());
      this.role.hasShadow = this.role.showName = false;
      this.role.setData(data);
    }
    this.grip = null;
    this.role.pos(ClientConfig.width / 2, ClientConfig.height - START_Y);
  }

  /** The stage has got higher by so much: the hero keeps his distance from its foot. */
  sink(by: number): void {
    if (!this.role || !by) return;
    this.grip = null;
    this.role.y = Math.max(0, this.role.y + by);
    this.placeHeart();
  }

  /** The middle of the hero: the only place where he can be hurt. */
  get heart(): { x: number; y: number } {
    const { role } = this;
    const { ry = 0, rh = 0 } = role.body ?? {};
    return { x: role.x, y: role.y + (ry + rh / 2) * (role.roleData?.scale ?? 1) };
  }

  /** Marks it. */
  placeHeart(): void {
    const { x, y } = this.heart;
    this.view.heartView.pos(x, y);
  }

  /** The hero follows the finger's way, wherever the finger lies. */
  private onRoleMouseDown({ stageX, stageY }: PointerEvt): void {
    const { role } = this;
    if (!role || this.view.gameOver || this.view.gameStop) return;
    this.grip = { x: stageX, y: stageY, roleX: role.x, roleY: role.y };
  }

  private onRoleMouseMove(): void {
    const { grip, role } = this;
    if (!grip || this.view.gameOver || this.view.gameStop) return;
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
