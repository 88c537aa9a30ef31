import { ScreenShot } from '@/component/scene';
import type { PveScene } from '@/model/meta/pve/PveScene';

/** The ground of a scene as it was when a fight began. */
export class PveSceneScreenShot extends ScreenShot {
  setData({ map }: PveScene, x: number, y: number): void {
    this.setGrounds([{ picture: map, ox: 0, oy: 0 }], x, y);
  }
}
