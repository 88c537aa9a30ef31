import type { BattlePassLevelTemplate, BattlePassTemplate } from '@/conf/achieve/battlePass';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { Quests } from '@/model/meta/quests/Quests';
import { type Fields, Updater } from '@/model/meta/Updater';

const MAX_LEVEL = 5003;
const HIGH_LEVELS = 5005;

/** The bounty pass: a track of levels, each with an award for everybody and one for who has bought the top tier. */
export class BattlePassData extends Updater {
  templateId = 0;
  /** When the season ends. */
  stopTime = 0;
  battlePassLevel = 0;
  /** Within the level. */
  battlePassExp = 0;
  /** The level before the quest that is being handed in; 0: none is. */
  currBattlePassLevel = 0;
  buyHigh = false;
  /** The levels whose awards were taken, on each track. */
  baseReceives: number[] = [];
  highReceives: number[] = [];

  /** At the start of a level or of a season the record may say nothing of these. */
  override setData(record: Fields<BattlePassData>): void {
    const begun = { battlePassLevel: 0, battlePassExp: 0, buyHigh: false, baseReceives: [], highReceives: [] };
    super.setData({ ...begun, ...record });
  }

  get maxLevel(): number {
    return ConstantTemplate.getIntValue(MAX_LEVEL);
  }

  /** The levels that the top tier brings at once. */
  get highLevels(): number {
    return ConstantTemplate.getIntValue(HIGH_LEVELS);
  }

  get levelsLeft(): number {
    return Math.max(0, this.maxLevel - this.battlePassLevel);
  }

  get levelList(): BattlePassLevelTemplate[] {
    const { maxLevel } = this;
    return GameConfig.getSheetList('battlePassLevel', 'level').filter(({ level }) => level <= maxLevel);
  }

  getCurrBattlePassTemplate(): BattlePassTemplate | null {
    return GameConfig.getBattlePassTemplate(this.templateId);
  }

  getLevelPrice(count: number): Goods {
    return { id: JADE, num: count * (this.getCurrBattlePassTemplate()?.levelPrice ?? 0) };
  }

  /** What so many further levels bring. */
  getBattlePassAward(count: number, high = false): AwardItem[] {
    return this.awardsBetween(this.battlePassLevel, this.battlePassLevel + count, high);
  }

  /** What all levels up to this one bring. */
  getAwardByLevel(level: number, high = false): AwardItem[] {
    return this.awardsBetween(0, level, high);
  }

  /** Something waits at the level, on either track. */
  isDue({ level, highAward }: BattlePassLevelTemplate): boolean {
    const isHighDue = this.buyHigh && highAward.length > 0 && !this.highReceives.includes(level);
    return level <= this.battlePassLevel && (isHighDue || !this.baseReceives.includes(level));
  }

  getQuestsList(group: number): Quests[] {
    return GameConfig.getGroup('battlePassQuests', 'group', group).flatMap(
      ({ questsId }) => GameData.questsData.getBattlePassQuestsByTemplateId(questsId) ?? [],
    );
  }

  private awardsBetween(after: number, upTo: number, high: boolean): AwardItem[] {
    const levels = this.levelList.filter(({ level }) => level > after && level <= upTo);
    return AwardItem.mergeAwardItemListSort(levels.flatMap((one) => (high ? one.highAward : one.baseAward)));
  }
}
