import { GameConfig } from '@/conf/GameConfig';
import { order } from '@/core/mvc';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';

/** The event opens with the server's answer. */
function enter({ id }: { id: number }): void {
  const theme = GameConfig.getSheetList('warriorUpType', 'id').find(({ feature }) => feature === id);
  if (theme) order('PATH_WARRIOR_UP', { theme: theme.id, kind: 0 });
}

export const features: FeatureTable = { 5012: enter, 5014: enter };
