import type { RoleData } from '@/model/meta/RoleData';
import { RoleView } from './RoleView';

/** The figure of a point in a scene. It may carry others: passengers, goods on a cart. */
export class PointRoleView extends RoleView {
  /** The figures that stand on this one, by the ids of their points. */
  readonly npcMap: Record<number, PointRoleView> = {};

  /** The point itself; a point is the data of its figure. */
  get point(): any {
    return this.roleData;
  }

  set point(point: RoleData | null) {
    this.setData(point);
  }

  override getRole(id: number): RoleView | null {
    return this.npcMap[id] ?? null;
  }

  protected override get tapEvent(): string {
    return 'POINT_CLICK';
  }
}
