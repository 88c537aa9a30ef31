import { ScreenShot } from '@/component/scene';
import type { MazeData } from '@/model/meta/maze/MazeData';

/** The rooms around the hero as they were when a fight began. */
export class MazeSceneScreenShot extends ScreenShot {
  setData({ sceneList }: MazeData, x: number, y: number): void {
    this.setGrounds(sceneList, x, y);
  }
}
