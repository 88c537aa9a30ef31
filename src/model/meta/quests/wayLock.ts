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

/** When a way opens that leads nowhere yet; empty when the player can set out. */
export function wayLock(path: string, target = 0): string {
  const { featureData, pveData } = GameData;
  const sceneId = path === 'npc' ? GameConfig.getPvePointTemplate(target)?.scene : path === 'pveScene' ? target : 0;
  const locks = featuresOn(path, target).map((id) => featureData.getLockDesc(id));
  return [...locks, pveData.getScene(sceneId ?? 0)?.getLockDesc()].find((lock) => lock) ?? '';
}

/** When something can be done for a kind of goal; empty when that is now. */
export function goalLock(needType: string, target = 0): string {
  const { feature = 0, path = '' } = GameConfig.getQuestsTypeTemplate(needType) ?? {};
  return feature ? GameData.featureData.getLockDesc(feature) : wayLock(path, target);
}
