import { drawPicture, Point, Sprite, Stage } from '@/engine';
import type { MazeData } from '@/model/meta/maze/MazeData';
import { MazeMarks } from './MazeMarks';

const UNSEEN = 0.65;

/** The rooms of the level as far as the player knows them, with marks for what is there and for him. */
export class MazeMap extends Sprite {
  readonly pointView: MazeMarks;
  readonly roleView = this.addChild(new Sprite());
  private mazeData: MazeData | null = null;

  /** `share`: its size, seen from the level's. */
  constructor(public share: number) {
    super();
    this.pointView = this.addChildAt(new MazeMarks(), 0);
    drawPicture(this.roleView.graphics, 'ui/main/me_icon.png', -15, -32, 30, 36);
  }

  /** Where the pointer is on it. */
  get mouseX(): number {
    return this.globalToLocal(new Point(Stage.mouseX, Stage.mouseY)).x;
  }

  get mouseY(): number {
    return this.globalToLocal(new Point(Stage.mouseX, Stage.mouseY)).y;
  }

  setData(mazeData: MazeData | null): void {
    this.mazeData?.offAllCaller(this);
    this.mazeData = mazeData;
    mazeData?.on('SCENE_CHANGE', this, this.draw);
    mazeData?.onFlagChange(this, this.draw);
    this.draw();
  }

  /** Puts him and all others where they are now. */
  follow(): void {
    const { mazeData, share, roleView } = this;
    if (!mazeData?.role) return;
    const { x, y } = mazeData.role;
    roleView.pos(Math.round(x * share), Math.round(y * share));
    this.pointView.follow(mazeData, share);
  }

  private draw(): void {
    const { mazeData, graphics, share } = this;
    graphics.clear();
    if (!mazeData || this.destroyed) return;
    this.size(mazeData.width * share, mazeData.height * share);
    for (const room of mazeData.sceneList) {
      if (!room.canShowInMap()) continue;
      const { ox, oy, width, height, entered, thumb } = room;
      const place = [ox, oy, width, height].map((pixels) => pixels * share) as [number, number, number, number];
      drawPicture(graphics, thumb, ...place, { alpha: entered ? 1 : UNSEEN });
    }
    this.follow();
  }
}
