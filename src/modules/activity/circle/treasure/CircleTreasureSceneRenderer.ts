import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { SceneCard } from '../../shared/SceneCard';

/** A scene where treasures are left. Its button raises "E_CIRCLE_TREASURE_PATH" with it. */
export class CircleTreasureSceneRenderer extends SceneCard {
  constructor() {
    super('E_CIRCLE_TREASURE_PATH');
  }

  protected leftIn(sceneId: number): string {
    const left = GameData.circleTreasureData.getAvailableTreasures(sceneId).length;
    return GameResource.fill('尚餘<#c>{0}<#n>處寶藏', left);
  }
}
