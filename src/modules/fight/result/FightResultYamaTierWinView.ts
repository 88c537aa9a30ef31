import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { ALONE, LOWER, UPPER } from './FightResultInfoWinView';
import { FightResultNextWinView } from './FightResultNextWinView';

const OWNER_FIGHT = 38;

/** A guard of the sacred tree, or the owner of a tier. */
export class FightResultYamaTierWinView extends FightResultNextWinView {
  protected readonly autoEvent = 'E_YAMA_TIER_AUTO';
  protected readonly nextText = '自動挑戰下一層';

  protected get goesOn(): boolean {
    return GameData.yamaTierData.autoAttack;
  }

  protected set goesOn(goesOn: boolean) {
    GameData.yamaTierData.autoAttack = goesOn;
  }

  protected override drawDetails(): void {
    const { type, defender, replay } = this.record;
    const tier = type === OWNER_FIGHT ? 0 : defender.playerId;
    const next = GameConfig.getYamaTemplate(tier + 1);
    const hasNext = tier > 0 && !replay && next?.stage === GameConfig.getYamaTemplate(tier)?.stage;
    this.offerNext(hasNext);
    this.yesBtn.label = '下一層';
    this.drawInfo(tier ? UPPER : ALONE, '恭喜您戰勝<#o>{0}<#n>', defender.name);
    if (tier) this.drawInfo(LOWER, '已通關神樹<#g>{0}層<#n>', tier);
  }
}
