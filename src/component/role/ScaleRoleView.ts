import { RoleView } from './RoleView';

/** A figure on a map: it stands where its data say, by the map's own measure, and takes no taps. */
export class ScaleRoleView extends RoleView {
  constructor(
    private readonly mapScaleX: number,
    private readonly mapScaleY: number,
  ) {
    super();
    this.showName = false;
    this.mouseEnabled = false;
    this.mouseThrough = true;
  }

  override setScale(scale: number): void {
    super.setScale(scale * this.mapScaleX);
  }

  /** Its frames belong to the figure in the scene. */
  override update(): void {
    const { role } = this;
    if (!role) return;
    this.pos(role.x * this.mapScaleX, role.y * this.mapScaleY);
    super.update(true, true);
  }
}
