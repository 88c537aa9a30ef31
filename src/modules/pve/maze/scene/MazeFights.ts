import { RoleTemplate } from '@/conf/look/RoleTemplate';
import { AlertContext, AlertView } from '@/core/ui';
import { Ease, Tween } from '@/engine';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { Astar } from '@/model/meta/pve/Astar';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { FightService } from '@/model/service/pve/fight/FightService';
import { DialogueCmd } from '@/modules/common/commands';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { MazePart } from './MazePart';
import { MazeSceneScreenShot } from './MazeSceneScreenShot';

const FIGHT = 11;
/** A hero who won't fight the boss walks so far back. */
const RETREAT = 150;

/** For so long no guard goes after the hero: when a fight is asked for or declined, after a defeat, after a victory. */
const [PROTECTED_MS, AFTER_LOSS_MS, AFTER_WIN_MS] = [5000, 10_000, 1000];
const [FADE_OUT_DELAY_MS, FADE_OUT_MS, FADE_IN_MS] = [100, 200, 480];
/** The awards have so long to arrive before the props show what they have brought. */
const [AWARDS_MS, PROPS_MS] = [5000, 800];

/** Guards and bosses: the way into a fight with them, and back. */
export class MazeFights extends MazePart {
  /** The level lies under a fight, or is about to. */
  isCovered = false;
  /** The fight that will show when the level has faded out. */
  private coming: FightRecord | null = null;
  private readonly fights = this.getService(FightService);

  override listNotify(): void {
    const { fights } = this;
    fights.registerFightEnd(FIGHT, (record: FightRecord) => this.end(record));
    fights.registerFightBeforeAward(FIGHT, (record: FightRecord) => this.count(record));
    fights.registerFightGiveUp(FIGHT, (record: FightRecord) => this.leave(record.defender.playerId));
    // Also when the player is just leaving: nobody else would show the fight.
    this.onNotify('MAZE_FIGHT', ({ data }) => (this.isGone ? fights.showFight(data) : this.onOpened(data)));
    this.hear('MAZE_POINT_UPDATE', (point) => this.onChanged(point));
    this.hear('FIGHT_ERROR', () => {
      const { met } = this.screen;
      if (met && !this.isCovered) this.leave(met.id);
    });
  }

  get isOn(): boolean {
    return !!GameData.fightData.fight;
  }

  /** The level has closed before it showed, as it does after a lost connection. */
  passOn(): void {
    if (this.coming) this.fights.showFight(this.coming);
  }

  approach(point: MazePoint): void {
    this.screen.met = point;
    const { fightStartDialogue } = point.getPointTemplate();
    if (!fightStartDialogue) {
      this.ask(point);
      return;
    }
    const figure = this.view.level.getMazePointView(point.id);
    if (figure) figure.following = false;
    this.hold();
    const left = () => this.decline(point);
    DialogueCmd.start(DialogueContext.create([fightStartDialogue], () => this.ask(point), { left }));
  }

  private ask(point: MazePoint): void {
    if (this.isGone) return;
    if (!point.isBoss() || GameData.mazeData.getMazeTemplate()?.novice) {
      this.attack(point);
      return;
    }
    this.screen.guards.pause();
    const [yes, no] = [() => this.attack(point), () => this.decline(point)];
    const question = new AlertContext('挑戰迷宮首領後將無法放棄迷宮，是否確認挑戰？', yes, no, 'center');
    question.until = () => this.isGone;
    AlertView.confirm(question);
  }

  private decline(point: MazePoint): void {
    if (this.isGone) return;
    const { hero, view } = this;
    this.screen.guards.resume(null);
    this.free();
    this.screen.guards.keepOff(PROTECTED_MS);
    this.screen.met = null;
    const { x, y } = Astar.getDistancePointOnSegment(point.x, point.y, hero!.x, hero!.y, -RETREAT);
    view.pathTo(x, y);
  }

  private attack(point: MazePoint): void {
    if (this.isGone) return;
    const { hero, view } = this;
    this.free();
    if (point.hasFlag(MazePoint.FLAG_DONE)) {
      this.leave(point.id);
      return;
    }
    view.mouseUpStopMove();
    hero!.setPath(null);
    point.turnTo(hero!.x, hero!.y);
    hero!.dir = RoleTemplate.REVERSE_DIR_MAP[point.dir];
    for (const role of [point, hero!]) role.update();
    this.screen.guards.pause();
    this.screen.guards.keepOff(PROTECTED_MS);
    this.hold();
    this.maze.attackMonster(point.id);
    this.notify('MAZE_FIGHT_NOTIFY');
  }

  /** The server has opened a fight of this level. The ground comes nearer, everybody on it fades away, and the fight takes place there. */
  private onOpened(record: FightRecord): void {
    const { view, hero } = this;
    const { mazeData, contentPanel, contentLayer, dynamicLayer } = view.level;
    const { mainUI } = view.panels;
    this.isCovered = true;
    this.coming = record;
    this.screen.guards.pause();
    this.hold();
    const shot = new MazeSceneScreenShot(view.width, view.height);
    contentLayer.addChildAt(shot, contentLayer.getChildIndex(dynamicLayer));
    shot.setData(mazeData!, hero!.x, hero!.y);
    shot.flyOut();
    view.level.fight = record;
    const { x, y } = view.level.centre!;
    // What the camera shows just now ends first, or the hero would wait for that for ever.
    if (!view.level.lockCenter) contentPanel.easeToCenter(x, y, null, FADE_OUT_MS + FADE_OUT_DELAY_MS);
    contentPanel.fogLayer.visible = false;
    mainUI.mouseEnabled = false;
    const [ms, delay] = [FADE_OUT_MS, FADE_OUT_DELAY_MS].map((time) => SpeedUtil.transformTime(time));
    Tween.clearAll(mainUI);
    Tween.to(mainUI, { alpha: 0 }, ms, Ease.sineInOut, null, delay);
    Tween.to(dynamicLayer, { alpha: 0 }, ms, Ease.sineInOut, () => this.onFadedOut(), delay);
  }

  private onFadedOut(): void {
    const { coming } = this;
    const { level } = this.view;
    this.coming = null;
    if (!coming) return;
    if (!this.isGone) {
      level.pause = true;
      level.showContent(false);
      const { contentPanel } = level;
      coming.mapLayer = contentPanel;
      coming.hasGround = (place) => contentPanel.hasGround(place);
    }
    this.fights.showFight(coming);
  }

  private count(record: FightRecord): void {
    if (this.isGone) return;
    this.props.lockUpdate(AWARDS_MS);
    const { mazeData } = GameData;
    if (this.pointOf(record)?.isBox()) mazeData.openBoxNum++;
    else mazeData.killPointNum++;
  }

  private end(record: FightRecord): void {
    this.props.lockUpdate(PROPS_MS);
    if (this.isGone) return;
    const { gears, spoils } = this.screen;
    const point = this.pointOf(record);
    const hasWon = (record.getResultAction()?.score ?? 0) > 0;
    const place = point && this.view.level.getMazePointView(point.id) ? point : this.hero!;
    const { x, y } = place;
    this.comeBack(point, hasWon);
    if (!point) return;
    this.say(point.getPointTemplate().fightEndDialogue, () => hasWon && gears.takeOver(point));
    if (hasWon) spoils.leave(record.getResultAction()?.extraAwardList ?? [], { x, y }, point);
  }

  /** The fight was declined by the server, or the player has left it. It may have been decided before that. */
  private leave(pointId: number): void {
    if (this.isGone) return;
    const point = GameData.mazeData.pointMap[pointId] ?? null;
    const hasWon = !!point?.hasFlag(MazePoint.FLAG_DONE);
    this.comeBack(point, hasWon);
    if (point && hasWon) this.screen.gears.takeOver(point);
  }

  /** The level is there again, and everybody in it goes on. */
  private comeBack(point: MazePoint | null, hasWon: boolean): void {
    const { view, hero } = this;
    const { level, panels } = view;
    const mazeData = level.mazeData!;
    this.isCovered = level.pause = false;
    this.coming = level.fight = null;
    this.screen.guards.resume(hasWon ? point : null);
    if (point && hasWon) point.setPath(null);
    else if (point) {
      level.getMazePointView(point.id)?.stopFollow();
      // It has turned to the hero, and watches him until he goes.
      const { dir } = point.getPointTemplate();
      view.once('ROLE_MOVE_START', this, () => {
        if (!point.path) point.change({ dir });
      });
    }
    view.pathTarget = null;
    hero!.setPath(null);
    if (mazeData.isAllDead()) this.carryHome();
    this.screen.guards.keepOff(hasWon ? AFTER_WIN_MS : AFTER_LOSS_MS);
    for (const layer of [level.dynamicLayer, panels.mainUI]) {
      Tween.clearAll(layer);
      Tween.to(layer, { alpha: 1 }, SpeedUtil.transformTime(FADE_IN_MS), Ease.sineInOut);
    }
    panels.mainUI.mouseEnabled = true;
    level.contentPanel.fogLayer.visible = true;
    level.showContent(GameData.uiStatus.pveSceneContentFlag.visible);
    // Something that has opened, or the exit, may be what he looks at.
    if (!level.lockCenter) level.easeToCenter(hero!.x, hero!.y);
    this.screen.met = null;
    this.free();
    if (point) level.checkGone(point);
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

  private onChanged(point: MazePoint): void {
    // After a fight the player comes back to it as it was.
    if (!this.isCovered && !this.isOn && this.screen.met !== point) this.view.level.checkGone(point);
  }

  private pointOf(record: FightRecord): MazePoint | null {
    const id = record.getResultAction()?.targetId || record.defender.playerId;
    return GameData.mazeData.pointMap[id] ?? null;
  }
}
