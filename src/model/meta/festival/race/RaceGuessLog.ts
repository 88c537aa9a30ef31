import { AwardItem } from '@/conf/item/AwardItem';
import type { Goods } from '@/core/ui';
import { numbered } from '@/model/meta/numbered';
import { type Fields, Updater } from '@/model/meta/Updater';

/** How a pet came in. */
export interface PetResult {
  templateId: number;
  rank: number;
  /** How many had bet on it. */
  guessCount: number;
  /** How long it ran, in ms. */
  useTime: number;
}

export interface RaceAward {
  award: AwardItem;
  /** The stake, which comes back. */
  isConsume: boolean;
}

/** A race that is over, and the player's bet on it. */
export class RaceGuessLog extends Updater {
  /** A time within the race's hour. */
  raceIndex = 0;
  /** The pet he bet on, and how; 0: he had no bet. */
  racePetId = 0;
  raceBetType = 0;
  odds = 0;
  petVOList: PetResult[] = [];
  /** The stake that came back, and what he won. */
  consumes: Goods[] = [];
  awards: Goods[] = [];

  static create(record: Fields<RaceGuessLog>): RaceGuessLog {
    const log = new RaceGuessLog();
    log.setData({ ...record, petVOList: numbered(record.petVOList, 'guessCount') });
    return log;
  }

  /** How his pet came in. */
  getGuessRank(): PetResult | null {
    return this.petVOList.find(({ templateId }) => templateId === this.racePetId) ?? null;
  }

  getAwardList(): RaceAward[] {
    const listed = (goods: Goods[], isConsume: boolean) =>
      AwardItem.generate(goods).map((award) => ({ award, isConsume }));
    return [...listed(this.consumes, true), ...listed(this.awards, false)];
  }
}
