import { notBuilt } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ClanGuards } from './ClanGuards';

/** The counters of the fights in a forest. */
const FIGHTS = [2063, 2064];

/** The forests that a clan clears. */
export abstract class ClanForests extends ClanGuards {
  override onInitialize(): void {
    super.onInitialize();
    for (const id of FIGHTS) GameData.profile.getCd(id).onUpdate(this, this.checkClanForestTips);
  }

  override onUninitialize(): void {
    super.onUninitialize();
    for (const id of FIGHTS) GameData.profile.getCd(id).offUpdate(this, this.checkClanForestTips);
  }

  override checkTip(): void {
    super.checkTip();
    this.checkClanForestTips();
  }

  checkClanForestTips(): void {
    notBuilt('ClanService.checkClanForestTips');
  }
}
