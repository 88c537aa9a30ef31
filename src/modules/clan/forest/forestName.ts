import { GameConfig } from '@/conf/GameConfig';
import { bossOf } from '@/model/meta/clan/ClanForest';

/** Its scene's name. */
export function forestName(forestId: number): string {
  const point = GameConfig.getPvePointTemplate(bossOf(forestId)?.pointId ?? 0);
  return GameConfig.getPveSceneTemplate(point?.scene ?? 0)?.name ?? '';
}
