import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';

/** Their one name holds those of all their places; each place goes with an event. */
export const EVENT_WAYS = ['warriorUpShop', 'warriorUpQuests', 'warriorUpBoss', 'warriorUpLottery'];

/** What must be open for a kind of path to lead to its target. */
function featuresOn(path: string, target: number): number[] {
  if (EVENT_WAYS.includes(path)) return [GameConfig.getWarriorUpTypeTemplate(target)?.feature ?? 0];
  const shops = path === 'shop' ? GameConfig.getShopGroupTemplate(target) : null;
  return [GameConfig.getQuestsPathTemplate(path)?.feature ?? 0, shops?.featureId ?? 0];
}

/** When a way opens that leads nowhere yet; empty when the player can set out. `feature` must be open, too. */
export function wayLock(path: string, target = 0, feature = 0): string {
  const { featureData, pveData } = GameData;
  const closed = [feature, ...featuresOn(path, target)].find((id) => id > 0 && !featureData.isFeatureOpen(id));
  if (closed) return featureData.getFeature(closed).getLockDesc();
  const sceneId = path === 'npc' ? GameConfig.getPvePointTemplate(target)?.scene : path === 'pveScene' ? target : 0;
  return pveData.getScene(sceneId ?? 0)?.getLockDesc() ?? '';
}
