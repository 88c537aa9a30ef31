import { GameConfig } from '@/conf/GameConfig';
import { drawPicture } from '@/engine';
import type { PvePoint } from '@/model/meta/pve/PvePoint';
import { RoleView } from './RoleView';

/** What a person has for the player: a quest to take, one under way, one to hand in. */
const QUEST_MARKS: Record<number, string> = {
  3: 'ui/main/icon_quest_3.png',
  4: 'ui/main/icon_quest_4.png',
  5: 'ui/main/icon_quest_5.png',
};
const MARK = { width: 46, height: 64 };

/** The figure of a point in a scene. It may carry others: passengers, goods on a cart. */
export class PointRoleView extends RoleView {
  /** The figures that stand on this one, by the ids of their points. */
  readonly npcMap: Record<number, PointRoleView> = {};

  /** The point itself; a point is the data of its figure. */
  get point(): PvePoint {
    return this.roleData as PvePoint;
  }

  set point(point: PvePoint | null) {
    this.setData(point);
  }

  override roleUpdate(): void {
    super.roleUpdate();
    const type = GameConfig.getPvePointTemplate(this.point?.id ?? 0)?.type;
    const effect = type && GameConfig.getMapPointTypeTemplate(type)?.effect;
    if (effect) this.addEffect(effect, true);
  }

  /** The most urgent quest, over the head. */
  override drawStatus(offset = 0): void {
    const { point, statusView } = this;
    const { graphics } = statusView;
    graphics.clear();
    const mark = QUEST_MARKS[point?.getQuestsMark() ?? 0];
    if (mark) drawPicture(graphics, mark, -MARK.width / 2, offset - MARK.height, MARK.width, MARK.height);
  }

  override getRole(id: number): RoleView | null {
    return this.npcMap[id] ?? null;
  }

  protected override get tapEvent(): string {
    return 'POINT_CLICK';
  }
}
