/*
 * Looks up a scene type's record for its clan flag; no record means false.
 */
import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A kind of scene. */
export class SceneTypeTemplate extends Template {
  id = 0;
  clan = false;

  static sceneTypeClanScene(type: number): boolean {
    return !!GameConfig.getSceneTypeTemplate(type)?.clan;
  }
}
