import { chance, Image, Sprite, Stage } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { DataUtil } from '@/utils/DataUtil';

/** The picture is so much larger than the tallest stage, and moves by that when the hero crosses the level. */
const SPARE = 120;
const CLOUDS = 12;
const CLOUD = { width: 420, height: 130 };
/** Clouds lie between the picture and the rooms, and so move by this share of the rooms' way. */
const NEARNESS = 0.55;

interface Cloud {
  sprite: Image;
  /** Pixels a tick. */
  speed: number;
}

/** What lies far below the rooms of a maze, with the clouds that drift over it. */
export class MazeAbyss extends Sprite {
  private readonly picture = this.addChild(new Image());
  private readonly clouds: Cloud[] = [];

  constructor() {
    super();
    this.mouseEnabled = false;
    this.frameLoop(1, this, this.drift);
  }

  setMaze(templateId: number): void {
    this.picture.skin = AssetsUtil.getMazeMapUrl(templateId);
    for (const { sprite } of this.clouds.splice(0)) sprite.destroy();
    for (let i = 0; i < CLOUDS; i++) {
      const size = DataUtil.random(80, 170) / 100;
      const sprite = this.addChild(new Image(AssetsUtil.getMazeMapAdriftUrl(templateId)));
      sprite
        .size(CLOUD.width * size, CLOUD.height * size)
        .pos(chance() * Stage.width * 1.6, (i / CLOUDS) * Stage.height);
      sprite.alpha = DataUtil.random(35, 80) / 100;
      this.clouds.push({ sprite, speed: size * 0.6 });
    }
  }

  /** The window stands at these shares of its way over the level. */
  look(across: number, down: number): void {
    this.picture.pos(-SPARE * across, -SPARE * down);
  }

  /** The rooms have moved so far. */
  offset(dx: number, dy: number): void {
    for (const { sprite } of this.clouds) this.place(sprite, sprite.x + dx * NEARNESS, sprite.y + dy * NEARNESS);
  }

  private drift(): void {
    if (!this.isSeen) return;
    for (const { sprite, speed } of this.clouds) this.place(sprite, sprite.x - speed, sprite.y);
  }

  /** What leaves on one side comes back on the other. */
  private place(sprite: Image, x: number, y: number): void {
    sprite.pos(wrap(x, sprite.width, Stage.width), wrap(y, sprite.height, Stage.height));
  }
}

function wrap(at: number, size: number, room: number): number {
  const way = room + size;
  return ((((at + size) % way) + way) % way) - size;
}
