import { type FightRecordLine, FightRecordRow } from '@/component';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { GameData } from '@/model/meta/GameData';
import type { PreliminaryRecord } from '@/model/meta/tournament/BattleData';

const WON = 1;
const CHALLENGER = 8;

/** A challenge brings the player points, and takes some from him when it is another's and he loses. */
export class AreaBattleRecordViewItem extends FightRecordRow<PreliminaryRecord> {
  protected describe({ result, type, targetName, score = 0, colorScore }: PreliminaryRecord): FightRecordLine {
    const isOwn = type === CHALLENGER;
    const color = ColorTemplate.getHexColorInBright(GameData.battleData.getScoreNameColor(colorScore));
    return {
      won: result === WON,
      text: [isOwn ? `您挑戰了<${color}>[{0}]<#n>。` : `<${color}>[{0}]<#n>挑戰了您。`, targetName],
      change: score ? { text: `積分${isOwn ? '+' : '-'}${score}`, good: isOwn } : undefined,
    };
  }
}
