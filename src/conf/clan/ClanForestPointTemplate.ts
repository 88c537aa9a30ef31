import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** What stands in a forest that clans clear. */
export class ClanForestPointTemplate extends Template {
  id = 0;
  pointId = 0;
  forestId = 0;
  boss = false;

  static getTemplateByPointId(pointId: number): ClanForestPointTemplate | null {
    return GameConfig.getGroup('clanForestPoint', 'pointId', pointId)[0] ?? null;
  }
}
