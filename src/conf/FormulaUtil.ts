import { GameConfig } from './GameConfig';

/** Numbers that the server computes in the same way, from the same sheets. */
export class FormulaUtil {
  /** The fighting capacity of a set of attributes. */
  static evalFc(attributes: Record<string, number>): number {
    let fc = 0;
    for (const key in attributes) fc += attributes[key] * (GameConfig.getWarriorFightAttrTemplate(key)?.fc ?? 0);
    return Math.floor(fc);
  }

  // Prices in jade, which rise with each use.

  /** Of the next inspire after n of them. */
  static evalBattleInspirePrice(n: number): number {
    return priceOf('battleInspire', n);
  }

  static evalApexInspirePrice(n: number): number {
    return priceOf('apexInspire', n);
  }

  static evalDragonInspirePrice(n: number): number {
    return priceOf('dragonInspire', n);
  }

  static evalBattleRefreshChallengeList(): number {
    return priceOf('battleRefreshChallengeList');
  }

  static evalInnDrawGold(buyCount: number): number {
    return priceOf('innDraw', buyCount);
  }

  static evalWarriorResetCountGold(buyCount: number): number {
    return priceOf('warriorReset', buyCount);
  }

  static evalWarriorAwakenResetCountGold(): number {
    return priceOf('warriorAwakenReset');
  }

  static evalWarriorStrengthenResetCountGold(): number {
    return priceOf('warriorStrengthenReset');
  }

  static evalClanRecruitGold(): number {
    return priceOf('clanRecruit');
  }

  /** Of the next card after so many turns; 0: free. */
  static evalClanLotteryGold(turn: number): number {
    return priceOf('clanLottery', turn);
  }

  static evalResetElf(): number {
    return priceOf('resetElf');
  }

  /** Of the day's n-th purchase of stamina; the first is 1. */
  static evalEquipExploreStrength(n: number): number {
    return priceOf('equipExploreStrength', n - 1);
  }

  static evalMazeShopGold(buyCount: number): number {
    return priceOf('mazeShop', buyCount);
  }
}

/** The last price of a list repeats. */
function priceOf(operation: string, bought = 0): number {
  const prices = GameConfig.getFormulaTemplate(operation)?.prices ?? [];
  return prices[Math.min(Math.max(0, bought), prices.length - 1)] ?? 0;
}
