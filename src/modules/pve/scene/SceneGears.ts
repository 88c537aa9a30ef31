import { PathTarget } from '@/component/scene';
import { GameConfig } from '@/conf/GameConfig';
import { RoleTemplate } from '@/conf/look/RoleTemplate';
import { PointType, type PvePointTemplate } from '@/conf/pve/pve';
import { TipsView } from '@/core/ui';
import { TICK_MS } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import { Astar } from '@/model/meta/pve/Astar';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import type { PvePoint } from '@/model/meta/pve/PvePoint';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { DialogueCmd } from '@/modules/common/commands';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { ScenePart } from './ScenePart';

type Place = { x: number; y: number };

/** What the hero says at a gear that waits for the story. */
const WAITS_FOR_QUEST = 210009515;
const [LOOK_MS, LOOK_DELAY_MS] = [480, 120];
/** A raft lies so far out from its landing. */
const MOORING = 90;
/** The hero pushes a box from so far away. */
const ARM = 104;
const TRANSPORT_MS = 480;
const TRANSPORT_EFFECT = 'pve_transport';

/** Gears, foot switches, rafts, transports and boxes to push. Each holds the hero until it has run. */
export class SceneGears extends ScenePart {
  private readonly pve = this.getService(PveService);
  private readonly story = this.getService(QuestsStoryService);
  private currentGear: PvePoint | null = null;
  /** A foot switch that would not open rests until the hero has left it. */
  private restingSwitch: PvePoint | null = null;
  /** Where the raft that carries the hero is going. */
  private landing: Place | null = null;

  /** Walks to where such a point is worked from. False for any other point. */
  walkTo(point: PvePoint): boolean {
    const { view } = this;
    const { type, start, end } = point.getTemplate();
    if (type === PointType.GEAR) view.pathPlace(point.x, point.y, point.id, PathTarget.GEAR_TO_OPEN);
    else if (type === PointType.TRANSPORT) view.pathToTransport(point.id);
    else if (type === PointType.PUSH_BOX) {
      const { x, y } = this.findPushPlace(point);
      view.pathPlace(x, y, point.id, PathTarget.POINT, 0);
    } else if (type === PointType.RAFT && start && end) {
      const wayTo = (landing: Place) => Astar.lengthOf(view.findWay(landing));
      const { x, y } = wayTo(start) <= wayTo(end) ? start : end;
      view.pathPlace(x, y, point.id, PathTarget.GEAR, 0);
    } else return false;
    return true;
  }

  /** The scene's data have come anew. */
  breakOff(): void {
    // The server has seen him set out, and nobody is left in the middle of the water.
    if (this.landing) this.land(this.landing);
    for (const point of this.view.scene!.pointList) point.offAllCaller(this);
    this.endGear();
  }

  /** Whoever leaves while a gear turns finds it open when he comes back. */
  override onRemove(): void {
    if (this.currentGear && !this.currentGear.unlock) this.open(this.currentGear);
    GameData.questsData.showGear = false;
  }

  /** The hero steps on whatever opens under his feet. */
  checkFootSwitch(): void {
    const hero = this.hero!;
    const isUnderHero = (point: PvePoint | null) => !!point?.getSwitchPolygon()?.isIn(hero);
    if (!isUnderHero(this.restingSwitch)) this.restingSwitch = null;
    const found = this.view.scene!.footSwitchList.findLast(
      (point) => point.available && !point.unlock && point !== this.restingSwitch && isUnderHero(point),
    );
    if (!found || this.screen.isTold) return;
    this.preloadGear(found);
    this.hold();
    this.lead(hero, this.view.scene!.map?.findPath(hero.x, hero.y, found.x, found.y), () =>
      this.footSwitchUnlock(found),
    );
  }

  private footSwitchUnlock(footSwitch: PvePoint): void {
    if (this.turn(footSwitch)) this.view.frameLoop(1, this, this.checkRolePos);
    else {
      this.restingSwitch = footSwitch;
      this.free();
    }
  }

  /** False when it doesn't move, which the player has been told then. */
  turn(gear: PvePoint): boolean {
    const { pveData, questsData } = GameData;
    const { pre, dialogues, majorQuest } = gear.getTemplate();
    if (gear.unlock) TipsView.showAlert('機關已經打開');
    else if (pre > 0 && !pveData.isPointPass(pre) && dialogues.length) {
      DialogueCmd.start(DialogueContext.create([dialogues[0]]));
    } else if (majorQuest > 0 && !questsData.finished[majorQuest]) {
      this.story.startDialogue(DialogueContext.create([WAITS_FOR_QUEST]));
    } else {
      this.currentGear = gear;
      this.preloadGear(gear);
      this.hold();
      this.showGear(true);
      this.runOpen(gear, () => this.onSwitchOpenEnd(gear));
      return true;
    }
    return false;
  }

  private preloadGear(gear: PvePoint): void {
    for (const point of [gear, this.view.scene!.pointMap[gear.getTemplate().refrenceTarget]]) {
      if (!point) continue;
      for (const action of ['run', 'attack']) AssetsUtil.preLoadRole({ ...point.getTemplate(), action });
    }
  }

  private runOpen(point: PvePoint, then: () => void): void {
    Object.assign(point, { frame: 0, action: 'run', nextAction: 'attack' });
    point.once('ACTION_NEXT', this, then);
  }

  /** A tick of the switch's way down, with the hero on it. */
  private checkRolePos(): void {
    const { currentGear: gear, hero, view } = this;
    const figure = gear && view.getPoint(gear.id);
    if (!figure || !hero) return;
    const { total = 1, speed = 1 } = figure.body?.actionMap.run ?? {};
    const step = (GameConfig.getAssetsTemplate(gear.bodyAssets)?.offsetDistance ?? 0) / (total * speed);
    gear.y += step;
    hero.y += step;
    figure.place();
    view.onRolePosUpdate();
  }

  private onSwitchOpenEnd(gear: PvePoint): void {
    const { view } = this;
    const { refrenceTarget, dialogues } = gear.getTemplate();
    view.clearTimer(this, this.checkRolePos);
    this.open(gear);
    const bridge = view.getPoint(refrenceTarget)?.point;
    if (bridge) this.lookAt(bridge, () => this.runOpen(bridge, () => this.onBridgeOpen(bridge)));
    else if (dialogues.length) DialogueCmd.start(DialogueContext.create(dialogues, () => this.endGear()));
    else this.endGear();
  }

  private open(gear: PvePoint): void {
    gear.unlock = gear.scene!.gearStatus[gear.id] = true;
    this.pve.rpc('pveRO', 'updateGearStatus', [gear.id, true]);
  }

  private onBridgeOpen(bridge: PvePoint): void {
    bridge.unlock = true;
    bridge.scene!.setUpDisableLandTypes();
    this.lookAt(this.hero!, () => this.endGear());
  }

  /** By the clock, since whatever else moves the camera ends its way without a word. */
  private lookAt({ x, y }: Place, then: () => void): void {
    this.view.easeToCenter(x, y, null, LOOK_MS, LOOK_DELAY_MS);
    this.after(SpeedUtil.transformTime(LOOK_MS + LOOK_DELAY_MS), then);
  }

  private endGear(): void {
    if (this.isGone) return;
    this.currentGear = null;
    this.view.clearTimer(this, this.checkRolePos);
    this.showGear(false);
    this.free();
  }

  private showGear(shows: boolean): void {
    const { questsData } = GameData;
    if (questsData.showGear === shows) return;
    questsData.showGear = shows;
    questsData.update();
  }

  /** Looks at a raft from where he stands. */
  face(raft: PvePoint | undefined): void {
    const hero = this.hero!;
    this.getService(QuestsPathService).stopPath();
    const [near] = landingsOf(raft, hero);
    if (near) this.view.role!.changeAction('stand', RoleTemplate.getDirection(hero.x, hero.y, near.x, near.y));
    this.story.checkQuestsAndDrama(false);
  }

  /** The raft comes to the hero's landing, and carries him to the other one. */
  ride(raft: PvePoint | undefined): void {
    const hero = this.hero!;
    const [near, far] = landingsOf(raft, hero);
    if (!raft || !near) return;
    const [from, to] = [mooring(near, far), mooring(far, near)];
    const cross = () => {
      raft.speed = hero.speed;
      raft.setPath([to]);
      this.lead(hero, [to], () => this.lead(hero, [far], () => this.land(far)), 'stand');
    };
    this.hold();
    this.landing = far;
    this.lead(raft, [from], () => this.lead(hero, [from], cross));
  }

  transport(transport: PvePoint | undefined): void {
    const end = transport?.getTemplate().end;
    if (!end) return;
    this.hold();
    this.view.role!.addEffect(TRANSPORT_EFFECT);
    this.after(SpeedUtil.transformTime(TRANSPORT_MS), () => {
      this.land(end);
      this.view.role!.addEffect(TRANSPORT_EFFECT);
    });
  }

  private land(place: Place): void {
    this.landing = null;
    this.view.standParty(place);
    this.pve.move([place, place]);
    this.free();
  }

  /** Sends a figure on its way, and goes on when it is there. */
  private lead(role: RoleData, path: Place[] | null | undefined, then: () => void, action = 'run'): void {
    const walks = role.setPath(path ?? null, null, 0, 0, action);
    this.after(walks ? role.getWalkTime(role.pathLen) + TICK_MS : 0, then);
  }

  /** Squarely before the side of the box from which the hero comes. */
  private findPushPlace(box: PvePoint): Place {
    const side = this.view.findWay(box)?.at(-1) ?? this.hero!;
    const [dx, dy] = [side.x - box.x, side.y - box.y];
    return Math.abs(dx) > Math.abs(dy)
      ? { x: box.x + Math.sign(dx) * ARM, y: box.y }
      : { x: box.x, y: box.y + Math.sign(dy) * ARM };
  }

  push({ id }: PvePointTemplate): void {
    const { hero, view } = this;
    const [box, map] = [view.getPoint(id)?.point, view.scene!.map];
    if (!hero || !box || !map) return;
    const dir = RoleTemplate.getDirection(hero.x, hero.y, box.x, box.y);
    const next = map.getPolygonByPos(box.x, box.y)?.getAdjacentPolygonByDir(dir, map);
    view.role!.changeAction(next ? 'attack' : 'stand', dir, next ? 'stand' : '');
    if (!next) return;
    const { key = 0, speed = 1 } = view.role!.body?.actionMap.attack ?? {};
    const end = () => {
      view.scene!.setUpDisableLandTypes();
      this.free();
    };
    this.hold();
    box.speedable = true;
    this.after(key * speed * TICK_MS, () => this.lead(box, [next.getConvexCenter()], end));
  }
}

/** The nearer one first; of two that are as near, the end. */
function landingsOf(raft: PvePoint | undefined, { x, y }: Place): Place[] {
  const { start, end } = raft?.getTemplate() ?? {};
  if (!start || !end) return [];
  return Astar.distance(x, y, start.x, start.y) < Astar.distance(x, y, end.x, end.y) ? [start, end] : [end, start];
}

function mooring(landing: Place, other: Place): Place {
  const share = MOORING / Astar.distance(landing.x, landing.y, other.x, other.y);
  return { x: landing.x + (other.x - landing.x) * share, y: landing.y + (other.y - landing.y) * share };
}
