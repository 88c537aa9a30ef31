/** A place within a scene, and what waits there. */
export class ScenePoint {
  /** An ore of the mining event. */
  static readonly TYPE_MINE = 14;

  private constructor(
    readonly scene: number,
    readonly x: number,
    readonly y: number,
    readonly id: number,
    readonly type: number,
  ) {}

  static createScenePoint(scene: number, x: number, y: number, id: number, type: number): ScenePoint {
    return new ScenePoint(scene, x, y, id, type);
  }
}
