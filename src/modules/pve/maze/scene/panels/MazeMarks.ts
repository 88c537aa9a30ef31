import { drawPicture, Sprite } from '@/engine';
import { MazeData } from '@/model/meta/maze/MazeData';
import { MazePoint } from '@/model/meta/maze/MazePoint';

const SIZE = 30;

/** The mark of what stands there; empty for what no map shows, or no longer. */
function markOf(point: MazePoint): string {
  if (!point.isAvailable()) return '';
  if (point.isExit()) return 'ui/maze/mark_exit.png';
  if (point.isBoss()) return 'ui/maze/mark_boss.png';
  if (point.isAlive()) return 'ui/maze/mark_monster.png';
  if (point.isBox()) return point.boxOpen ? '' : 'ui/maze/mark_box.png';
  if (point.isTrader() || point.isShop()) return 'ui/maze/mark_trader.png';
  if (point.isTask()) return 'ui/maze/mark_task.png';
  if (point.hasFlag(MazePoint.FLAG_DONE) || point.hasFlag(MazePoint.FLAG_USED)) return '';
  if (point.isAltar()) return 'ui/maze/mark_altar.png';
  if (point.isSpring()) return 'ui/maze/mark_spring.png';
  if (point.isSwitch()) return 'ui/maze/mark_switch.png';
  return point.isObstacle() ? 'ui/maze/mark_gate.png' : '';
}

/** What stands in the rooms that he was in, and what props or his eyes have found elsewhere. */
function isKnown(point: MazePoint, mazeData: MazeData): boolean {
  if (point.isExit()) return point.hasFlag(MazePoint.FLAG_FOUND);
  if (point.scene?.entered) return true;
  if (point.isAlive()) return mazeData.hasFlag(MazeData.FLAG_MONSTERS);
  return point.isBox() && mazeData.hasFlag(MazeData.FLAG_BOXES);
}

/** The marks on a map. Each is drawn once, and then only moved. */
export class MazeMarks extends Sprite {
  private readonly marks = new Map<object, Sprite>();

  follow(mazeData: MazeData, share: number): void {
    const { marks } = this;
    for (const point of mazeData.pointList) this.place(point, isKnown(point, mazeData) ? markOf(point) : '', share);
    for (const gear of mazeData.gearList) {
      const isSeen = mazeData.getRoomAt(gear.startExit)?.entered || mazeData.getRoomAt(gear.endExit)?.entered;
      this.place(gear, isSeen ? 'ui/maze/mark_platform.png' : '', share);
    }
    for (const [thing, mark] of marks) {
      if (thing instanceof MazePoint && mazeData.pointMap[thing.id] !== thing) {
        mark.destroy();
        marks.delete(thing);
      }
    }
  }

  private place(thing: { x: number; y: number }, picture: string, share: number): void {
    let mark = this.marks.get(thing);
    if (mark?.name !== picture) {
      mark?.destroy();
      this.marks.delete(thing);
      if (!picture) return;
      mark = this.addChild(new Sprite());
      mark.name = picture;
      drawPicture(mark.graphics, picture, -SIZE / 2, -SIZE / 2, SIZE, SIZE);
      this.marks.set(thing, mark);
    }
    mark.pos(Math.round(thing.x * share), Math.round(thing.y * share));
  }
}
