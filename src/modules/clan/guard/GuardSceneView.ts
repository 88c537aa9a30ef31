import { SceneView } from '@/component/scene';
import { ClientConfig } from '@/conf/ClientConfig';
import { type Callback, Point } from '@/engine';
import type { ClanGuard } from '@/model/meta/clan/ClanGuard';
import type { ClanGuards } from '@/model/meta/clan/ClanGuards';
import { RoleData } from '@/model/meta/look/RoleData';
import type { PveScene } from '@/model/meta/pve/PveScene';
import { GameResource } from '@/utils/GameResource';
import { ClanGuardRoleView } from './ClanGuardRoleView';

/** What the pages at the foot cover on every stage. */
const FOOT = 420;
const [SCALE, DIR] = [1.15, 5];
/** From the feet to where things fly to it. */
const MOUTH = 110;
/** The beasts stand so far over their beds that the eye is led there. */
const EYE_ABOVE = 45;
const TURN_MS = 320;

/** The garden of the beasts that the clan shows. The player drags it about. */
export class GuardSceneView extends SceneView {
  private onSeen: (() => void) | null = null;

  constructor() {
    super();
    this.contentPanel.draggable = true;
  }

  override layout(): void {
    this.size(ClientConfig.width, ClientConfig.height - FOOT);
    this.contentPanel.size(this.width, this.height);
    this.weatherView.size(this.width, this.height);
    this.checkCells();
  }

  override createRoleView(): ClanGuardRoleView {
    return new ClanGuardRoleView();
  }

  getFigure(id: number): ClanGuardRoleView | null {
    return (this.playerMap[id] as ClanGuardRoleView) ?? null;
  }

  /** Moves back to the beds, if the player has dragged the garden away. Whoever waits for that already goes on at once. */
  turnToBeds(seen: () => void): void {
    this.endTurn();
    this.onSeen = seen;
    this.lookAtBeds(TURN_MS, () => this.endTurn());
  }

  /** Looks at the middle of the beds, which are all in sight then. */
  lookAtBeds(ms = 0, seen: Callback = null): void {
    const places = this.scene?.map?.wayPointList ?? [];
    const middle = (axis: 'x' | 'y') => places.reduce((sum, place) => sum + place[axis], 0) / (places.length || 1);
    this.easeToCenter(middle('x'), middle('y') - EYE_ABOVE, seen, ms);
    this.checkCells();
  }

  /** Lets beasts come and go, each to a bed of its own. */
  showGuards(scene: PveScene, guards: ClanGuards): void {
    const { shown } = guards;
    for (const { id } of [...scene.playerList]) if (!shown.some((guard) => guard.id === id)) scene.playerExit(id, true);
    for (const guard of shown) {
      const known = scene.getPlayer(guard.id);
      if (known) nameRole(known, guard).update();
      else scene.playerEnter(createRole(scene, guard));
    }
  }

  /** Where things fly to that a beast gets, on the stage. */
  mouthOf(id: number): Point | null {
    const figure = this.getFigure(id);
    return figure?.localToGlobal(new Point(0, -MOUTH)) ?? null;
  }

  private endTurn(): void {
    const { onSeen } = this;
    this.onSeen = null;
    onSeen?.();
  }
}

function nameRole(role: RoleData, guard: ClanGuard): RoleData {
  role.name = GameResource.fill('{0}·{1}級', guard.getTemplate().name, guard.level);
  return role;
}

function createRole({ map, playerList }: PveScene, guard: ClanGuard): RoleData {
  const role = nameRole(new RoleData(), guard);
  const beds = map?.wayPointList ?? [];
  const bed = beds.find(({ x, y }) => !playerList.some((other) => other.x === x && other.y === y)) ?? beds[0];
  return Object.assign(role, {
    id: guard.id,
    x: bed?.x ?? 0,
    y: bed?.y ?? 0,
    dir: DIR,
    scale: SCALE,
    bodyAssets: guard.getTemplate().assets,
    showNameBg: true,
  });
}
