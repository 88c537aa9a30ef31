import { EffectView, RoleView } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, drawRichText, measureRichText, Rect, Sprite, type TextStyle } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import { MazeData } from '@/model/meta/maze/MazeData';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { Astar } from '@/model/meta/pve/Astar';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { HOUR, MINUTE } from '@/utils/spans';

const { FLAG_DONE, FLAG_MONSTER, FLAG_GOODS } = MazePoint;

/** A guard sees the hero from so near, and lets him go at the second distance. Between the two it stays as it is. */
const [SIGHT, LOST] = [280, 300];
/** Near enough to fight; and so far before him its way ends. */
const [REACH, ARM] = [100, 80];
const STEP_MS = 100;
const [CHASE_SPEED, HOME_SPEED] = [0.5, 0.3];
const ATTACKS = 'attacking';
const NAME_HEIGHT = 44;
/** On a box that waits for the last monster. */
export const BOX_LOCK = 'maze_box_lock';
const MAZE_BUBBLE = 6;
/** Layers of the figures: the second lies over the first. */
const [STANDING, TALKING] = [3, 4];

/** The exit while time or a boss keeps it shut. */
const [RESTING, SEALED] = [9010103, 9010104];
const UNLOCKING = 'unlocking';
/** The whole gate, with its posts and the ground between them. */
const GATE = new Rect(-110, -210, 220, 245);
const LOCK = { y: -232, height: 34, rim: 14 };

const ICON = 44;
const iconOf = (point: MazePoint): string => {
  if (point.isTrader()) return point.hasFlag(FLAG_GOODS) ? 'ui/maze/trader.png' : 'ui/maze/trader_sold_out.png';
  if (point.isTask()) return 'ui/maze/task.png';
  if (point.isBoss()) return 'ui/maze/boss.png';
  return point.isShop() ? 'ui/maze/npc_icon_shop.png' : '';
};

/** What stands in the level. Guards among them look out for the hero, and raise "TRIGGER_FIGHT" when they have caught him. */
export class MazeScenePointView extends RoleView {
  /** Whom it watches. */
  guardTarget: RoleView | null = null;
  following = false;
  /** The hero or the guard has moved since it last looked. */
  followNeedCheck = false;
  /** It stands in the level, and isn't about to go. */
  inMazeViewList = false;

  private readonly exitLockView = this.addChild(new Sprite());
  private exitLockEffect: EffectView | null = null;
  private lockText = '';
  private lastCheckTime = 0;

  get point(): MazePoint {
    return this.role as MazePoint;
  }

  override roleUpdate(): void {
    super.roleUpdate();
    const { point } = this;
    if (!point || this.destroyed) return;
    if (!point.bodyAssets) this.hasShadow = false;
    // Whoever beats the last monster sees it go.
    if (point.isPastBox() && !point.boxOpen && GameData.mazeData.checkHasMonsterExist()) this.addEffect(BOX_LOCK, true);
    if (point.isExit()) this.content.hitArea = GATE;
    if (!point.isGear()) return;
    const isDone = point.hasFlag(FLAG_DONE);
    const shows = point.isBridge() === isDone;
    this.layer = point.isBridge() ? 1 : 2;
    this.hasShadow = false;
    this.alpha = +shows;
    if (point.isBridge() || !shows) this.content.hitArea = new Rect(0, 0, 0, 0);
  }

  protected override get tapEvent(): string {
    return 'POINT_CLICK';
  }

  override drawStatus(offset = 0): void {
    super.drawStatus(offset);
    const { point, statusView } = this;
    if (!point) return;
    const icon = iconOf(point);
    if (icon) drawPicture(statusView.graphics, icon, -ICON / 2, offset - ICON - 4, ICON, ICON);
    if (point.hasFlag(FLAG_MONSTER) && this.inMazeViewList) this.drawBoxMonsterStatus(offset);
  }

  /** A box that has just turned says what it thinks of the hero. */
  drawBoxMonsterStatus(offset: number): void {
    const { point } = this;
    if (!this.isBoxTalking) {
      this.clearBubble();
      return;
    }
    this.removeEffect(ATTACKS);
    this.drawSceneDialogues(offset, point.getPointTemplate().getRandomBubble(), MAZE_BUBBLE);
  }

  /** Things and doors need no name. */
  protected override getShownName(): string {
    const { point } = this;
    const isThing = point.isCollect() && !point.hasFlag(FLAG_MONSTER);
    return isThing || point.isSpawn() || point.isExit() || point.isGear() ? '' : super.getShownName();
  }

  private get isBoxTalking(): boolean {
    const { point } = this;
    const { sceneBoxDialoguesStartTime: start, sceneBoxDialoguesTime } = point;
    const now = DateUtil.now();
    const isDue = now >= start && now < start + sceneBoxDialoguesTime;
    return point.hasFlag(FLAG_MONSTER) && isDue && point.getPointTemplate().bubbles.length > 0;
  }

  /** Shows whether the hero can leave, and how long he has to wait. It is asked for with every tick. */
  checkExitAssets(): void {
    const { mazeData } = GameData;
    const { point } = this;
    if (!mazeData.getOpenMaze()) return;
    const isSealed = mazeData.bossIsAlive();
    const wait = isSealed ? 0 : mazeData.getExitWait();
    this.showUnlocking(wait > 0);
    this.drawLock(isSealed ? '擊敗<#r>首領<#n>後解封' : wait > 0 ? waitText(wait) : '');
    const look = isSealed ? SEALED : wait > 0 ? RESTING : point.getPointTemplate().assets;
    if (look === point.bodyAssets) return;
    point.bodyAssets = look;
    point.update();
  }

  private drawLock(text: string): void {
    if (text === this.lockText) return;
    this.lockText = text;
    const { graphics } = this.exitLockView;
    graphics.clear();
    if (!text) return;
    const style: TextStyle = { font: 'body', size: 20, color: onDark.text, valign: 'middle' };
    const markup = TextUtil.parse(text);
    const width = measureRichText(markup, style).width + 2 * LOCK.rim;
    const ground = { grid: skinGrid('cellTag') };
    drawPicture(graphics, skinUrl('cellTag'), -width / 2, LOCK.y, width, LOCK.height, ground);
    drawRichText(graphics, markup, LOCK.rim - width / 2, LOCK.y + LOCK.height / 2, style);
  }

  private showUnlocking(shows: boolean): void {
    if (shows === !!this.exitLockEffect) return;
    this.exitLockEffect?.recover();
    this.exitLockEffect = shows ? this.addChild(EffectView.create()).setData(UNLOCKING, true, true) : null;
    this.exitLockEffect?.pos(0, -135);
  }

  private get hero(): RoleData | null {
    return this.guardTarget?.roleData ?? null;
  }

  checkGuardAndFollow(now: number): void {
    const { point, hero } = this;
    const isBox = point.hasFlag(FLAG_MONSTER);
    // It is so low that the hero's head would hide its words.
    if (isBox) this.layer = this.isBoxTalking ? TALKING : STANDING;
    if (GameData.mazeData.hasFlag(MazeData.FLAG_AVOID) || !hero || point.lockMove || point.isPaused) return;
    if (!isBox && !(point.isPoint() && point.pathList.length)) return;
    const isSafe = now <= hero.protectTime;
    if (this.followNeedCheck) {
      this.followNeedCheck = false;
      this.decide(now, hero, isSafe || GameData.mazeData.currentScene !== point.scene);
    }
    if (!this.following) {
      if (!point.path) point.guard();
    } else if (isSafe) this.stopFollow();
    else if (!point.path) this.checkFollow(now);
  }

  private decide(now: number, hero: RoleData, isSafe: boolean): void {
    const { point, following } = this;
    const distance = Astar.distance(point.x, point.y, hero.x, hero.y);
    if (following && (isSafe || distance > LOST || !point.isFollow)) this.stopFollow();
    else if (following) this.checkFollow(now);
    else if (!isSafe && distance < SIGHT && point.isFollow && this.wayTo(hero) < SIGHT) this.startFollow(now);
  }

  startFollow(now: number): void {
    const { point } = this;
    point.saveGuardLeftPath();
    this.following = true;
    if (point.hasFlag(FLAG_MONSTER)) {
      point.sceneBoxDialoguesStartTime = now;
      point.update();
    }
    if (this.walkToHero()) this.showAttack();
    else this.checkFollow(now);
  }

  checkFollow(now: number): void {
    const { point, hero } = this;
    if (!hero || point.lockMove || (point.path && now - this.lastCheckTime < STEP_MS)) return;
    this.lastCheckTime = now;
    const isNear = Astar.distance(point.x, point.y, hero.x, hero.y) <= REACH;
    if (isNear && this.wayTo(hero) <= REACH) Dispatcher.dispatch(this, 'TRIGGER_FIGHT', point);
    else this.walkToHero();
    this.showAttack();
  }

  /** It lets the hero go, and walks back to its round. */
  stopFollow(): void {
    const { point } = this;
    const home = point.guardEndPoint ?? point.position;
    const path = point.isBossSwitch() || !this.inMazeViewList ? null : point.astar?.getPath(point, home);
    this.following = false;
    point.speed = HOME_SPEED;
    point.setPath(path ?? null);
    this.removeEffect(ATTACKS);
  }

  private showAttack(): void {
    if (!this.following || this.isBoxTalking) this.removeEffect(ATTACKS);
    else if (!this.hasEffect(ATTACKS)) this.addEffect(ATTACKS, true).y -= NAME_HEIGHT;
  }

  /** False when it can't come any nearer. */
  private walkToHero(): boolean {
    const { point, hero } = this;
    const path = (hero && point.astar?.getPath(point, hero)) ?? null;
    if (!Astar.cutPath(path, ARM)) return false;
    point.speed = CHASE_SPEED;
    return !!point.setPath(path);
  }

  private wayTo(place: { x: number; y: number }): number {
    return this.point.astar?.getLength(this.point, place) ?? Number.POSITIVE_INFINITY;
  }
}

function waitText(ms: number): string {
  const pattern = ms > HOUR ? '{h}小時' : ms > MINUTE ? '{m}分鐘' : '{s}秒';
  return GameResource.fill('<#g>{0}<#n>後解封', DateUtil.formatTime(ms, pattern));
}
