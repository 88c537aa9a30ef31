import { GameConfig } from '@/conf/GameConfig';
import { PointType } from '@/conf/pve/pve';
import { drawPicture } from '@/engine';
import type { RoleData } from '@/model/meta/look/RoleData';
import { PvePoint } from '@/model/meta/pve/PvePoint';
import { RoleView } from './RoleView';

/** What a person has for the player: a quest to take, one under way, one to hand in. */
const QUEST_MARKS: Record<number, string> = {
  3: 'ui/main/icon_quest_3.png',
  4: 'ui/main/icon_quest_4.png',
  5: 'ui/main/icon_quest_5.png',
};
const ENVELOPE = 'ui/main/icon_envelope.png';
const MARK = { width: 46, height: 64 };

/** The figure of a point in a scene. It may carry others: passengers, goods on a cart. */
export class PointRoleView extends RoleView {
  /** The figures that stand on this one, by their ids. */
  readonly npcMap: Record<number, RoleView> = {};

  /** The point itself; a point is the data of its figure. */
  get point(): PvePoint {
    return this.roleData as PvePoint;
  }

  set point(point: PvePoint | null) {
    this.setData(point);
  }

  override setData(...[role, ...more]: Parameters<RoleView['setData']>): void {
    this.role?.offAllCaller(this);
    for (const view of Object.values(this.npcMap)) this.removeCarried(view.roleData!);
    super.setData(role, ...more);
    if (!(role instanceof PvePoint)) return;
    role.on('PLAYER_ENTER', this, this.addCarried);
    role.on('PLAYER_EXIT', this, this.removeCarried);
    for (const carried of role.playerList) this.addCarried(carried);
  }

  override update(...args: Parameters<RoleView['update']>): void {
    super.update(...args);
    for (const id in this.npcMap) this.npcMap[id].update(...args);
  }

  override roleUpdate(): void {
    super.roleUpdate();
    for (const view of Object.values(this.npcMap)) this.placeCarried(view);
    const type = GameConfig.getPvePointTemplate(this.point?.id ?? 0)?.type;
    // That row is the mark of a forest's boss, who has another type in the scene.
    const effect = type && type !== PointType.GATHERED && GameConfig.getMapPointTypeTemplate(type)?.effect;
    if (effect) this.addEffect(effect, true);
  }

  /** The most urgent quest, or else a red envelope, over the head. */
  override drawStatus(offset = 0): void {
    const { point, statusView } = this;
    const { graphics } = statusView;
    graphics.clear();
    const mark = QUEST_MARKS[point?.getQuestsMark() ?? 0] ?? (point?.hasFestivalMoney() && ENVELOPE);
    if (mark) drawPicture(graphics, mark, -MARK.width / 2, offset - MARK.height, MARK.width, MARK.height);
  }

  override getRole(id: number): RoleView | null {
    return this.npcMap[id] ?? null;
  }

  protected override get tapEvent(): string {
    return 'POINT_CLICK';
  }

  /** Points that carry figures of their own kind make them here. */
  protected createCarriedView(role: RoleData): RoleView {
    return role instanceof PvePoint ? new PointRoleView() : new RoleView();
  }

  private addCarried(role: RoleData): void {
    const view = this.addChildAt(this.createCarriedView(role), this.getChildIndex(this.nameView));
    this.npcMap[role.id] = view;
    view.hasShadow = false;
    view.setData(role);
    view.enableButtonProxy();
    this.placeCarried(view);
  }

  private removeCarried({ id }: RoleData): void {
    this.npcMap[id]?.destroy();
    delete this.npcMap[id];
  }

  /** This figure's measures say where each kind stands on it. One that is no point of the map counts its place from there. */
  private placeCarried(view: RoleView): void {
    const role = view.roleData!;
    const url = GameConfig.getAssetsTemplate(role.bodyAssets)?.url ?? '';
    const { x = 0, y = 0 } = this.body?.actionMap.stand?.childOffset?.[url] ?? {};
    if (role instanceof PvePoint) view.pos(x, y);
    else view.pos(x + role.x, y + role.y);
  }
}
