import { Updater } from '@/model/meta/Updater';

/** Boxes that stand in the scenes. */
export class SceneBoxData extends Updater {
  sceneBoxMap: Record<number, any> = {};

  getSceneBox(id: number): any {
    return this.sceneBoxMap[id] ?? null;
  }
}
