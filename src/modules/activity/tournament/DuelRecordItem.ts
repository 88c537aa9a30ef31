import { type FightRecordLine, FightRecordRow } from '@/component';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import type { DuelRecord } from '@/model/meta/tournament/PartnerData';

const WON = 1;
const CHALLENGER = 8;
const NAME_COLOR = 5;

/** A fight with lent partners: either side may win or lose points. */
export class DuelRecordItem extends FightRecordRow<DuelRecord> {
  protected describe({ result, type, targetName, score }: DuelRecord): FightRecordLine {
    const isOwn = type === CHALLENGER;
    const color = ColorTemplate.getHexColorInBright(NAME_COLOR);
    return {
      won: result === WON,
      text: [isOwn ? `您挑戰了<${color}>[{0}]<#n>。` : `<${color}>[{0}]<#n>挑戰了您。`, targetName],
      change: score ? { text: `積分${score > 0 ? '+' : ''}${score}`, good: score > 0 } : undefined,
    };
  }
}
