import { GameData } from '@/model/meta/GameData';
import { ALONE, FightResultInfoWinView } from './FightResultInfoWinView';

/** A demon: whoever kills it first gets more. */
export class FightResultDemonView extends FightResultInfoWinView {
  protected override drawDetails(): void {
    const { name, playerId } = this.record.defender;
    const isFirst = GameData.demonData.getBoss(playerId)?.killId === GameData.profile.id;
    const text = isFirst ? '恭喜你成功擊殺<#o>{0}<#n>，獲得首殺獎勵' : '已有玩家擊殺<#o>{0}<#n>，您獲得了擊殺獎勵';
    this.drawInfo(ALONE, text, name);
  }
}
