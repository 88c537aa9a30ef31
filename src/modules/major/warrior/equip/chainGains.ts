import { type AttrLine, attrLines } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import type { WarriorChain } from '@/model/meta/warrior/WarriorChain';

/** What a hero's equipment gave as a whole before a rise, and what it gives now. */
export function chainGains(chain: WarriorChain): AttrLine[] {
  const before = GameConfig.getEquipChainTemplate(chain.chainLevel);
  const now = GameConfig.getEquipChainTemplate(chain.getChainWarrior().gear.getEquipChainLevel());
  return [{ name: '啟靈等級', value: before?.level ?? 0, next: now?.level ?? 0 }, ...attrLines(before, now)];
}
