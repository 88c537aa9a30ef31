import type { RoleView } from '@/component';
import type { SceneView } from '@/component/scene';
import { GameConfig } from '@/conf/GameConfig';
import type { DramaEffect, DramaNpc } from '@/conf/pve/DramaTemplate';
import { reportFault, Tween } from '@/engine';
import { RoleData } from '@/model/meta/look/RoleData';
import { Astar } from '@/model/meta/pve/Astar';
import type { DramaContext } from '@/model/meta/pve/DramaContext';
import { page } from '@/platform/page';
import { DateUtil } from '@/utils/DateUtil';

/** The player's own role in the data of dramas. */
export const HERO = 10009501;
/** Points of this scene stand wherever somebody has put them. */
const NOWHERE = 1000;
/** People of this kind are told to the server also when they were there before. */
const TOLD = 2;

/** Whoever is so near to his mark stands on it. */
const ON_MARK = 20;
/** People sent to each other stop so far apart. */
const APART = 80;
const BUBBLE = 0;

const SLOW_MS = 5000;
const SLOW_ENTER_MS = 500;

type Place = { x: number; y: number };
type Pose = Pick<RoleData, 'x' | 'y' | 'dir' | 'bodyAssets' | 'flags'>;

/** The people of a drama: who comes and goes, where they stand, and how they look. */
export class DramaCast {
  /** Whom the drama has shown and removed, and who looks different now. */
  readonly npcStatus: Record<number, boolean>;
  readonly npcAssets: Record<number, number>;
  /** Figures that stand in for others: assets → assets. */
  readonly assetsReplace: Record<number, number> = {};

  private readonly mapView: SceneView;
  /** The scene as it was last remembered. */
  private poses = new Map<RoleData, Pose>();
  private shown: Record<number, boolean> = {};
  private readonly noted = new Set<string>();

  /** In a line of dramas the context brings what the earlier ones have changed. */
  constructor({ mapView, npcStatus, npcAssets }: DramaContext) {
    this.mapView = mapView as SceneView;
    this.npcStatus = { ...npcStatus };
    this.npcAssets = { ...npcAssets };
  }

  get hero(): RoleView | null {
    return this.mapView.role;
  }

  /** The figure that stands for somebody; another one where the sheet allows it. */
  getRoleView(id: number): RoleView | null {
    const view = this.findFigure(id);
    const template = view || id === HERO ? null : GameConfig.getPvePointTemplate(id);
    if (!template) return view;
    for (const other of template.dramaNpcReplace) {
      const double = this.findFigure(other);
      if (!double) continue;
      this.assetsReplace[template.assets] = double.roleData?.bodyAssets ?? 0;
      return double;
    }
    return null;
  }

  /** Where the camera finds somebody who may not have come yet. */
  placeOf(id: number): Place {
    const template = id === HERO ? null : GameConfig.getPvePointTemplate(id);
    if (!template) return this.hero ?? { x: 0, y: 0 };
    if (template.scene === NOWHERE) return this.getRoleView(id) ?? { x: 0, y: 0 };
    return this.carrierOf(id) ?? template;
  }

  /** Whom somebody else carries. He goes nowhere by himself. */
  isCarried(id: number): boolean {
    return (GameConfig.getPvePointTemplate(id)?.parent ?? 0) > 0;
  }

  /** Notes where everybody is. The server knows nothing of it, and would put them back. */
  remember(): void {
    const { pointList = [], playerList = [] } = this.mapView.scene ?? {};
    const roles = [...pointList, ...playerList.filter(({ isStranger, isFind }) => !isStranger && !isFind)];
    const poseOf = ({ x, y, dir, bodyAssets, flags }: RoleData): Pose => ({ x, y, dir, bodyAssets, flags });
    this.poses = new Map(roles.map((role) => [role, poseOf(role)]));
    this.shown = { ...this.npcStatus };
  }

  /** Everybody is as he was last remembered. */
  restore(): void {
    const scene = this.mapView.scene!;
    for (const [old, pose] of this.poses) {
      const isPoint = scene.pointMap[old.id] === old;
      // Those who follow the player have been made anew, and guests of earlier dramas are gone.
      if (!isPoint && !scene.getPlayer(old.id)) scene.playerEnter(Object.assign(old, { notFade: true }));
      const role = isPoint ? old : scene.getPlayer(old.id)!;
      role.setPath(null);
      Object.assign(role, pose, { dramaMoving: false }).update();
    }
    this.show(this.shown);
    for (const view of this.mapView.targetList) view.place();
  }

  /** Brings in the people of a step. */
  enter(npcList: readonly DramaNpc[], notFade: boolean): void {
    const status: Record<number, boolean> = {};
    for (const npc of npcList) {
      const log = slowness(npc.templateId);
      const view = this.getRoleView(npc.templateId);
      log('getRoleView');
      if (view) this.welcome(view, npc, log);
      else this.bring(npc.templateId, npc, notFade, status);
    }
    this.show(status);
  }

  /** Brings in a single one. False when neither the scene nor the step knows him. */
  enterOne(id: number, npc: DramaNpc | undefined): boolean {
    const status: Record<number, boolean> = {};
    const isKnown = this.bring(id, npc, false, status);
    this.show(status);
    return isKnown;
  }

  /** Takes people out of the scene. True when one of them fades away. */
  remove(ids: readonly number[], notFade: boolean): boolean {
    const scene = this.mapView.scene!;
    const gone: Record<number, boolean> = {};
    let fades = false;
    for (const id of ids) {
      const point = scene.pointMap[id];
      if (point) {
        point.notFade = notFade;
        gone[id] = this.npcStatus[id] = false;
      } else if (id === HERO) this.hideHero();
      else fades = scene.playerExit(id, true) || fades;
    }
    const left = Object.keys(gone).map(Number);
    return (left.length > 0 && scene.updateNpcStatus(gone, false, left)) || fades;
  }

  /** Whoever was hidden shows. */
  reveal(view: RoleView): void {
    if (!view.roleData?.hasFlag(RoleData.FLAG_HIDDEN)) return;
    view.roleData.removeFlag(RoleData.FLAG_HIDDEN);
    view.visible = true;
    view.alpha = 1;
  }

  /** Whoever was fading out stays. */
  recall(view: RoleView): void {
    Tween.clearAll(view);
    view.alpha = 1;
  }

  /** The player and those behind him stop where they are. */
  halt(): void {
    for (let role = this.hero?.roleData; role; role = role.followRole) role.setPath(null);
  }

  /** Sends somebody to a place; he stays when he is there, or when no way leads to it. */
  walk(view: RoleView, { x, y }: Place, jumpHeight = 0, gap = 0): boolean {
    const role = view.roleData;
    if (!role || Astar.distance(role.x, role.y, x, y) <= Math.max(gap, ON_MARK)) return false;
    const path = this.mapView.scene?.map?.findPath(role.x, role.y, x, y) ?? null;
    if (!path) this.note(`no way leads ${role.id} to ${x}, ${y}`);
    if (!path?.length || (gap > 0 && !Astar.cutPath(path, gap))) return false;
    // The scene has to know this before he starts: the walk is not the player's own.
    role.dramaMoving = true;
    role.dramaMoving = !!role.setPath(path, null, 0, 0, 'run', jumpHeight);
    return role.dramaMoving;
  }

  /** Puts somebody on his mark, where there is ground. */
  put(view: RoleView, { x, y }: Place): void {
    const role = view.roleData;
    if (!role) return;
    role.dramaMoving = false;
    // Things stand where nobody could.
    const isGround = (x === role.x && y === role.y) || this.mapView.scene?.map?.findPoint({ x, y });
    if (!isGround) this.note(`no way leads ${role.id} to ${x}, ${y}`);
    this.mapView.stand(role, isGround ? { x, y } : role);
    view.place();
  }

  /** True when he looked another way before. */
  turn(id: number, dir: number): boolean {
    const role = this.getRoleView(id)?.roleData;
    if (!role || !dir || role.dir === dir) return false;
    role.dir = dir;
    role.update();
    return true;
  }

  turnTo(view: RoleView, target: number): void {
    const role = view.roleData;
    const place = this.whereIs(target);
    if (role && place && role.turnTo(place.x, place.y)) role.update();
  }

  /** Everybody of the list is there, on his mark and looks the right way. */
  arrange(npcList: readonly DramaNpc[]): void {
    this.enter(npcList, true);
    for (const { templateId, locX, locY, dir } of npcList) {
      const view = this.getRoleView(templateId);
      if (!view) continue;
      this.reveal(view);
      if (!this.isCarried(templateId)) this.put(view, { x: locX, y: locY });
      this.turn(templateId, dir);
    }
  }

  /** Lets something happen to somebody. Gives his figure when he walks because of it. `atOnce`: only what stays of it. */
  play({ type, id, value }: DramaEffect, atOnce = false): RoleView | null {
    const view = this.getRoleView(id);
    const role = view?.roleData;
    if (!view || !role) this.note(`nobody is ${id}`);
    else if (!value) this.note(`"${type}" of ${id} says nothing`);
    else if (type === 'assets') this.dress(id, role, Number(value));
    else if (type === 'move') return this.send(view, typeof value === 'string' ? Number(value) : value, atOnce);
    else if (atOnce) return null;
    else if (type === 'effect') view.addEffect(String(value));
    else if (type === 'action') view.changeAction(String(value), role.dir, 'stand');
    else if (type === 'bubble') view.drawSceneDialogues(0, String(value), BUBBLE, true);
    return null;
  }

  private dress(id: number, role: RoleData, assets: number): void {
    if (!GameConfig.getAssetsTemplate(assets)) {
      this.note(`no look is ${assets}`);
      return;
    }
    role.bodyAssets = this.npcAssets[id] = assets;
    role.update();
  }

  /** `to`: a place, or somebody whom he faces in the end. */
  private send(view: RoleView, to: Place | number, atOnce: boolean): RoleView | null {
    const other = typeof to === 'number' ? to : 0;
    const target = typeof to === 'number' ? this.whereIs(to) : to;
    if (!target) this.note(`nobody is ${to}`);
    if (!target || !this.walk(view, target, 0, other && APART)) return null;
    const role = view.roleData!;
    role.pathTarget = other;
    if (!atOnce) return view;
    this.put(view, role.path!.at(-1)!);
    if (other) this.turnTo(view, other);
    return null;
  }

  /** What the data lack is passed over, and told once. */
  private note(fault: string): void {
    if (!this.noted.has(fault)) reportFault(fault, 'drama');
    this.noted.add(fault);
  }

  /** Where somebody stands, or would if he were there. */
  private whereIs(id: number): Place | null {
    return this.getRoleView(id) ?? GameConfig.getPvePointTemplate(id);
  }

  private findFigure(id: number): RoleView | null {
    if (id === HERO) return this.hero;
    const parent = GameConfig.getPvePointTemplate(id)?.parent ?? 0;
    if (parent > 0) return this.mapView.getRoleView(parent)?.getRole(id) ?? null;
    return this.mapView.getRoleView(id);
  }

  private carrierOf(id: number): Place | null {
    const parent = GameConfig.getPvePointTemplate(id)?.parent ?? 0;
    return parent > 0 ? (this.mapView.getRoleView(parent) ?? GameConfig.getPvePointTemplate(parent)) : null;
  }

  private welcome(view: RoleView, { templateId, dir }: DramaNpc, log: (step: string) => void): void {
    const role = view.roleData!;
    this.reveal(view);
    role.dir = dir || role.dir;
    if (GameConfig.getPvePointTemplate(templateId)?.category === TOLD) this.npcStatus[templateId] = true;
    log('getPvePointTemplate');
    log('roleData.update-start');
    role.update();
    log('roleData.update-end');
  }

  private bring(id: number, npc: DramaNpc | undefined, notFade: boolean, status: Record<number, boolean>): boolean {
    const start = DateUtil.now();
    const scene = this.mapView.scene!;
    const template = GameConfig.getPvePointTemplate(id);
    const point = scene.pointMap[id];
    if (template && point) {
      if (template.parent > 0) status[template.parent] = this.npcStatus[template.parent] = true;
      else point.notFade = notFade;
      status[id] = this.npcStatus[id] = true;
      return true;
    }
    if (!npc) return false;
    if (!template) {
      this.note(`nobody is ${id}`);
      return true;
    }
    const { name, hideName, assets } = template;
    const mark = { x: npc.locX, y: npc.locY };
    const { x, y } = scene.map?.findPoint(mark) ? mark : this.placeOf(HERO);
    const role = Object.assign(new RoleData(), { id, notFade, x, y, dir: npc.dir || 1 });
    scene.playerEnter(Object.assign(role, { name: hideName ? '' : name, bodyAssets: assets }));
    logSlow('3', id, DateUtil.now() - start, SLOW_ENTER_MS);
    return true;
  }

  private show(status: Record<number, boolean>): void {
    const ids = Object.keys(status).map(Number);
    if (ids.length) this.mapView.scene!.updateNpcStatus(status, false, ids);
  }

  /** The scene can't be without the player's role. */
  private hideHero(): void {
    this.hero?.roleData?.addFlag(RoleData.FLAG_HIDDEN);
  }
}

/** Tells the operator about phones on which somebody takes seconds to appear. */
function slowness(id: number): (step: string) => void {
  const start = DateUtil.now();
  return (step) => logSlow(step, id, DateUtil.now() - start, SLOW_MS);
}

function logSlow(step: string, id: number, ms: number, limit: number): void {
  if (ms <= limit) return;
  // The page writes it into an address as it stands.
  const trace = encodeURIComponent(new Error().stack ?? '');
  page.postAccessLog?.('onGlobalError', `createNpc-${step}执行时间:${ms},npc:${id}`, trace);
}
