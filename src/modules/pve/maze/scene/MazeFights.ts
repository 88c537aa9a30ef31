import { RoleTemplate } from '@/conf/look/RoleTemplate';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { Ease, Tween } from '@/engine';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { Astar } from '@/model/meta/pve/Astar';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { DialogueCmd } from '@/modules/common/commands';
import { DateUtil } from '@/utils/DateUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { MazeActions, PROPS } from './MazeActions';
import { MazeSceneScreenShot } from './MazeSceneScreenShot';

const FIGHT = 11;
/** Whoever is farther away meets nobody. */
const REACH = 120;
/** A hero who won't fight the boss walks so far back. */
const RETREAT = 150;

/** For so long no guard goes after the hero: when a fight is asked for or declined, after a defeat, after a victory. */
const [PROTECTED_MS, AFTER_LOSS_MS, AFTER_WIN_MS] = [5000, 10_000, 1000];
const [FADE_OUT_DELAY_MS, FADE_OUT_MS, FADE_IN_MS] = [100, 200, 480];
/** The awards have so long to arrive before the props show what they have brought. */
const [AWARDS_MS, PROPS_MS] = [5000, 800];

/** Guards and bosses: the way into a fight with them, and back. */
export abstract class MazeFights extends MazeActions {
  /** Whom or what the hero has met. Until that is over he meets nobody else. */
  protected fightPoint: MazePoint | null = null;
  /** The level lies under a fight, or is about to. */
  protected isCovered = false;
  /** The fight that will show when the level has faded out. */
  private coming: FightRecord | null = null;

  override onRegister(): void {
    super.onRegister();
    const { fights } = this;
    fights.registerFightEnd(FIGHT, (record: FightRecord) => this.onFightEnd(record));
    fights.registerFightBeforeAward(FIGHT, (record: FightRecord) => this.onFightBeforeAward(record));
    fights.registerFightGiveUp(FIGHT, (record: FightRecord) => this.onFightLeft(record.defender.playerId));
  }

  override listNotify(): void {
    super.listNotify();
    // Also when the player is just leaving: nobody else would show the fight.
    this.onNotify('MAZE_FIGHT', ({ data }) => this.onMazeFight(data));
    this.hear('MAZE_POINT_UPDATE', (point) => this.onMazePointUpdate(point));
    this.hear('FIGHT_ERROR', () => this.fightPoint && !this.isCovered && this.onFightLeft(this.fightPoint.id));
  }

  override onRemove(): void {
    super.onRemove();
    // The level has closed first, as it does after a lost connection.
    if (this.coming) this.fights.showFight(this.coming);
  }

  /** The hero can meet that point now. */
  protected canMeet(point: MazePoint): boolean {
    const { hero } = this;
    TipsView.removeLoopEffect('auto_path');
    return (
      !this.isGone &&
      !!hero &&
      !this.fightPoint &&
      !this.isFighting &&
      !point.hasFlag(MazePoint.FLAG_DONE) &&
      !point.isPaused &&
      !hero.lockFight &&
      !this.view.level.mazeData!.isAllDead() &&
      Astar.distance(hero.x, hero.y, point.x, point.y) <= REACH
    );
  }

  protected meetGuard(point: MazePoint): void {
    this.fightPoint = point;
    const { fightStartDialogue } = point.getPointTemplate();
    if (!fightStartDialogue) {
      this.attackAlert(point);
      return;
    }
    const figure = this.view.level.getMazePointView(point.id);
    if (figure) figure.following = false;
    this.lockOperate();
    const talk = DialogueContext.create([fightStartDialogue], () => this.attackAlert(point));
    talk.left = () => this.cancelAttackMonster(point);
    DialogueCmd.start(talk);
  }

  private attackAlert(point: MazePoint): void {
    if (this.isGone) return;
    if (!point.isBoss() || GameData.mazeData.getMazeTemplate()?.novice) {
      this.confirmAttackMonster(point);
      return;
    }
    this.pauseAll();
    const [yes, no] = [() => this.confirmAttackMonster(point), () => this.cancelAttackMonster(point)];
    AlertView.confirm(new AlertContext('挑戰迷宮首領後將無法放棄迷宮，是否確認挑戰？', yes, no, 'center'));
  }

  private cancelAttackMonster(point: MazePoint): void {
    if (this.isGone) return;
    const { hero, view } = this;
    this.resumeAll(null);
    this.unlockOperate();
    this.protect(PROTECTED_MS);
    this.fightPoint = null;
    const { x, y } = Astar.getDistancePointOnSegment(point.x, point.y, hero!.x, hero!.y, -RETREAT);
    view.pathTo(x, y);
  }

  private confirmAttackMonster(point: MazePoint): void {
    if (this.isGone) return;
    const { hero, view } = this;
    this.unlockOperate();
    if (point.hasFlag(MazePoint.FLAG_DONE)) {
      this.onFightLeft(point.id);
      return;
    }
    view.mouseUpSotpMove();
    hero!.setPath(null);
    point.turnTo(hero!.x, hero!.y);
    hero!.dir = RoleTemplate.REVERSE_DIR_MAP[point.dir];
    for (const role of [point, hero!]) role.update();
    this.pauseAll();
    this.protect(PROTECTED_MS);
    this.lockPick();
    this.maze.attackMonster(point.id);
    this.notify('MAZE_FIGHT_NOTIFY');
  }

  /** The server has opened a fight of this level. */
  private onMazeFight(record: FightRecord): void {
    if (this.isGone) this.fights.showFight(record);
    else this.showFight(record);
  }

  /** The ground comes nearer, everybody on it fades away, and the fight takes place there. */
  private showFight(record: FightRecord): void {
    const { view, hero } = this;
    const { mazeData, contentPanel, contentLayer, dynamicLayer } = view.level;
    const { mainUI } = view.panels;
    this.isCovered = true;
    this.coming = record;
    this.pauseAll();
    this.lockPick();
    const shot = new MazeSceneScreenShot(view.width, view.height);
    contentLayer.addChildAt(shot, contentLayer.getChildIndex(dynamicLayer));
    shot.setData(mazeData!, hero!.x, hero!.y);
    shot.flyOut();
    contentPanel.fogLayer.visible = false;
    mainUI.mouseEnabled = false;
    const [ms, delay] = [FADE_OUT_MS, FADE_OUT_DELAY_MS].map((time) => SpeedUtil.transformTime(time));
    Tween.clearAll(mainUI);
    Tween.to(mainUI, { alpha: 0 }, ms, Ease.sineInOut, null, delay);
    Tween.to(dynamicLayer, { alpha: 0 }, ms, Ease.sineInOut, () => this.onFadeOut(), delay);
  }

  private onFadeOut(): void {
    const { coming } = this;
    const { level } = this.view;
    this.coming = null;
    if (!coming) return;
    if (!this.isGone) {
      level.pause = true;
      level.showContent(false);
      coming.mapLayer = level.contentPanel;
    }
    this.fights.showFight(coming);
  }

  private onFightBeforeAward(record: FightRecord): void {
    if (this.isGone) return;
    GameData.itemData.getItemPack(PROPS).lockUpdate(AWARDS_MS);
    const { mazeData } = GameData;
    if (this.pointOf(record)?.isBox()) mazeData.openBoxNum++;
    else mazeData.killPointNum++;
  }

  private onFightEnd(record: FightRecord): void {
    GameData.itemData.getItemPack(PROPS).lockUpdate(PROPS_MS);
    if (this.isGone) return;
    const { view } = this;
    const point = this.pointOf(record);
    const hasWon = (record.getResultAction()?.score ?? 0) > 0;
    const place = point && view.level.getMazePointView(point.id) ? point : this.hero!;
    const { x, y } = place;
    this.comeBack(point, hasWon);
    if (!point) return;
    this.say(point.getPointTemplate().fightEndDialogue, () => this.onBossKill(point, hasWon));
    if (hasWon) this.onSpoils(record.getResultAction()?.extraAwardList ?? [], { x, y }, point);
  }

  /** The fight was declined by the server, or the player has left it. It may have been decided before that. */
  private onFightLeft(pointId: number): void {
    if (this.isGone) return;
    const point = GameData.mazeData.pointMap[pointId] ?? null;
    const hasWon = !!point?.hasFlag(MazePoint.FLAG_DONE);
    this.comeBack(point, hasWon);
    if (point) this.onBossKill(point, hasWon);
  }

  /** The level is there again, and everybody in it goes on. */
  private comeBack(point: MazePoint | null, hasWon: boolean): void {
    const { view, hero } = this;
    const { level, panels } = view;
    const mazeData = level.mazeData!;
    this.isCovered = level.pause = false;
    this.coming = null;
    this.resumeAll(hasWon ? point : null);
    if (point && hasWon) point.setPath(null);
    else if (point) level.getMazePointView(point.id)?.stopFollow();
    view.pathTarget = null;
    hero!.setPath(null);
    if (mazeData.isAllDead()) this.carryHome();
    this.protect(hasWon ? AFTER_WIN_MS : AFTER_LOSS_MS);
    for (const layer of [level.dynamicLayer, panels.mainUI]) {
      Tween.clearAll(layer);
      Tween.to(layer, { alpha: 1 }, SpeedUtil.transformTime(FADE_IN_MS), Ease.sineInOut);
    }
    panels.mainUI.mouseEnabled = true;
    level.contentPanel.fogLayer.visible = true;
    level.showContent(GameData.uiStatus.pveSceneContentFlag.visible);
    level.easeToCenter(hero!.x, hero!.y);
    this.fightPoint = null;
    this.unlockPick();
    this.unlockOperate();
    if (point) this.checkGonePoint(point);
  }

  /** Nobody is left to fight: the hero wakes up where he has come in, and each platform lies where it has begun. */
  private carryHome(): void {
    const { view, hero } = this;
    const mazeData = view.level.mazeData!;
    for (const gear of mazeData.gearList) gear.reset();
    const { x, y } = mazeData.birthLocation;
    Object.assign(hero!, { x, y });
    view.level.role!.place();
    const room = mazeData.checkRoom();
    if (room) this.maze.enterRoom(room.templateId, hero!);
    view.level.checkCells();
  }

  /** What the beaten one has left behind. */
  protected abstract onSpoils(
    goods: readonly { id: number; num: number }[],
    place: { x: number; y: number },
    point: MazePoint,
  ): void;

  /** The last words of a fight have been said, whoever has won it. */
  protected abstract onBossKill(point: MazePoint, hasWon: boolean): void;

  private onMazePointUpdate(point: MazePoint): void {
    // After a fight the player comes back to it as it was.
    if (!this.isCovered && !this.isFighting && this.fightPoint !== point) this.checkGonePoint(point);
  }

  /** Whoever has gone leaves the level, and opens the way that he barred. */
  protected checkGonePoint(point: MazePoint): void {
    const { view } = this;
    if (!point.isAvailable()) view.level.removePointView(point.id);
    view.level.mazeData!.checkSceneBoxAssets();
    view.level.mazeData!.setUpDisableLandTypes();
  }

  protected protect(ms: number): void {
    const { hero } = this;
    if (hero) hero.protectTime = Math.max(hero.protectTime, DateUtil.now() + ms);
  }

  private pointOf(record: FightRecord): MazePoint | null {
    const id = record.getResultAction()?.targetId || record.defender.playerId;
    return GameData.mazeData.pointMap[id] ?? null;
  }

  private pauseAll(): void {
    for (const role of this.everybody) role.setPause();
    this.view.pathTarget = null;
  }

  private resumeAll(beaten: MazePoint | null): void {
    for (const role of this.everybody) if (role !== beaten) role.resume();
  }

  private get everybody() {
    return [...this.view.level.mazeData!.pointList, this.hero!];
  }
}
