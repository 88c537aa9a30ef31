import { PathTarget } from '@/component/scene';
import { RoleTemplate } from '@/conf/look/RoleTemplate';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { GameData } from '@/model/meta/GameData';
import { Astar } from '@/model/meta/pve/Astar';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { ScenePart } from './ScenePart';

/** A walk that ends further away is no walk into the exit. */
const REACH = 200;
/** Who stands so near to an exit steps off it. */
const IN_EXIT = 20;
const STEP_BACK = 120;

/** The ways out into the scenes next door. */
export class SceneExits extends ScenePart {
  /** The exit whose scene the server has been asked for. */
  private leaving: PvePointTemplate | null = null;

  override listNotify(): void {
    this.hear('PVE_SCENE_ENTER_SUCC', () => this.onStay());
    this.hear('REQUEST_REFUSED', ({ object, method }) => {
      if (object === 'pveRO' && method === 'enter') this.onRefused();
    });
  }

  /** Who walks towards an exit in its reach leaves through it. */
  check(): void {
    const { view, hero } = this;
    if (!hero || hero.pathTarget > 0 || GameData.questsData.pathType) return;
    const end = hero.path?.at(-1);
    for (const entry of view.scene?.entryList ?? []) {
      if (!entry.available || view.getPoint(entry.id)?.body?.singleDir) continue;
      if (end && Astar.distance(end.x, end.y, entry.x, entry.y) > REACH) continue;
      if (!entry.getEntryPolygon().isIn(hero)) continue;
      const range = RoleTemplate.ROLE_ANGLE_RANGE[entry.dir];
      if (!range) continue;
      const { from, to } = range;
      const { angle } = hero;
      if (from > to ? angle > from || angle < to : angle > from && angle < to) view.pathNpc(entry.id);
      return;
    }
  }

  /** The hero stands in an exit: asks for the scene behind it, once until the server has answered. */
  leave(template: PvePointTemplate): void {
    const behind = template.getPre();
    if (!behind || this.leaving) return;
    const dialogue = GameData.profile.simpleData.getEntryLockedDialogue(template.id);
    if (dialogue > 0) this.leadBack(template, dialogue);
    else if (this.getService(PveService).enter(behind.scene, behind.id)) this.leaving = template;
    else this.leadBack(template);
  }

  /** The server lets nobody through. */
  private onRefused(): void {
    const { leaving } = this;
    this.leaving = null;
    if (leaving && !this.isGone) this.leadBack(leaving);
  }

  /** The scene's data have come anew. */
  breakOff(): void {
    this.leaving = null;
  }

  /** Leads the player out of an exit that he may not take, and tells him why. */
  private leadBack(template: PvePointTemplate, dialogueId = 0): void {
    const map = this.view.scene?.map;
    const { x, y, dir, entryRadius } = template;
    const path =
      entryRadius > 0
        ? map?.findPath(x, y, template.getOffsetExtraX(), template.getOffsetExtraY())
        : map?.findPathDirectionTo(x, y, dir, -STEP_BACK);
    this.getService(QuestsPathService).stopPath(false);
    if (!path) return;
    this.hero?.setPath(path, null, dialogueId, dialogueId > 0 ? PathTarget.DIALOGUE : 0);
  }

  /** The player has asked for the scene that he is in. */
  private onStay(): void {
    const { hero, view } = this;
    if (this.isGone || !hero || view.context.targetPos) return;
    const entry = view.scene!.pointList.find(
      (point) => point.getTemplate().isEntry() && Astar.distance(point.x, point.y, hero.x, hero.y) <= IN_EXIT,
    );
    const template = entry?.getTemplate();
    if (template) view.pathPointTo(template.getOffsetExtraX(), template.getOffsetExtraY());
    else view.updateNextFrame();
  }
}
