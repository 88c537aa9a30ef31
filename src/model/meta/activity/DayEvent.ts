import type { DayAwardTemplate, DayGiftTemplate, DayTabTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import type { Quests } from '@/model/meta/quests/Quests';
import { Updater } from '@/model/meta/Updater';
import { FIVE_DAYS } from './mergeEvents';

export interface DayRules {
  days: number;
  /** The item that counts its points. */
  points: number;
  sheets: {
    tab: 'mergeFiveDaysTab' | 'sevenDaysTab';
    gift: 'mergeFiveDaysGift' | 'sevenDaysGift';
    award: 'mergeFiveDaysAward' | 'sevenDaysAward';
  };
  /** From 1. */
  getToday(): number;
  /** Whose packs and awards the player gets; 0: none. */
  getGroup(): number;
  getQuests(tab: number): Quests[];
}

/** Days with quests and packs, and awards for the points that the quests bring. */
export class DayEvent extends Updater {
  /** The packs that the player has bought, and the awards for points that he has taken. */
  bought: number[] = [];
  taken: number[] = [];

  /** Kept apart from the fields, which a new login empties. */
  readonly #rules: DayRules;

  constructor(rules: DayRules) {
    super();
    this.#rules = rules;
  }

  get rules(): DayRules {
    return this.#rules;
  }

  get today(): number {
    return this.rules.getToday();
  }

  getPoints(): number {
    return GameData.itemData.getItemNum(this.rules.points);
  }

  getTabs(day: number): DayTabTemplate[] {
    return GameConfig.getGroup(this.rules.sheets.tab, 'day', day);
  }

  getGifts(): DayGiftTemplate[] {
    return GameConfig.getGroup(this.rules.sheets.gift, 'group', this.rules.getGroup());
  }

  getAwards(): DayAwardTemplate[] {
    const awards = GameConfig.getGroup(this.rules.sheets.award, 'group', this.rules.getGroup());
    return awards.sort((a, b) => a.needNum - b.needNum);
  }

  isBought({ id }: DayGiftTemplate): boolean {
    return this.bought.includes(id);
  }

  isTaken({ id }: DayAwardTemplate): boolean {
    return this.taken.includes(id);
  }

  isAwardDue(award: DayAwardTemplate): boolean {
    return !this.isTaken(award) && this.getPoints() >= award.needNum;
  }

  /** What waits besides the quests: awards for points, and days with a free pack. */
  countDue(): number {
    const days = Array.from({ length: this.rules.days }, (_, i) => i + 1);
    const awards = this.getAwards().filter((award) => this.isAwardDue(award));
    return awards.length + days.filter((day) => this.hasGift(day)).length;
  }

  /** Only free packs call the player. */
  hasGift(day: number): boolean {
    if (this.today < day) return false;
    return this.getGifts().some((gift) => gift.day === day && !gift.consumeItem && !this.isBought(gift));
  }

  hasReached(tab: number): boolean {
    return this.rules.getQuests(tab).some((quests) => quests.isCompassable());
  }

  hasTip(day: number): boolean {
    return this.hasGift(day) || this.getTabs(day).some(({ id }) => this.hasReached(id));
  }
}

export const dayRules = {
  /** After a merge. */
  five: {
    days: 5,
    points: 10100171,
    sheets: { tab: 'mergeFiveDaysTab', gift: 'mergeFiveDaysGift', award: 'mergeFiveDaysAward' },
    getToday: () => GameData.activityData.getActivity(FIVE_DAYS)?.getPassDay() ?? 0,
    getGroup: () => GameData.circleActivityGroupData.getGroup(FIVE_DAYS)?.group ?? 0,
    getQuests: (tab) => GameData.questsData.getFiveDaysQuestsListByTab(tab),
  },
  /** From the day on which the player came into the game. */
  seven: {
    days: 7,
    points: 10100034,
    sheets: { tab: 'sevenDaysTab', gift: 'sevenDaysGift', award: 'sevenDaysAward' },
    getToday: () => GameData.profile.getCreateDay(),
    getGroup: () => GameData.profile.activityData.sevenDaysType,
    getQuests: (tab) => GameData.questsData.getSevenDaysQuestsListByTab(tab),
  },
} satisfies Record<string, DayRules>;
