import type { ContestExchangeTemplate } from '@/conf/career/ContestExchangeTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';

/** What the player has exchanged of one good since its limit was last reset. */
export class ContestExchange extends Updater {
  count = 0;
  /** When that period has begun; ms. */
  exchangeTime = 0;

  constructor(readonly templateId: number) {
    super();
  }

  getTemplate(): ContestExchangeTemplate {
    return GameConfig.getContestExchangeTemplate(this.templateId)!;
  }

  /** Without a limit there is always more. */
  checkLimitBuyNum(): boolean {
    const { limit } = this.getTemplate();
    return limit <= 0 || this.count < limit;
  }
}
