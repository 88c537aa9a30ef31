import { GameConfig } from '@/conf/GameConfig';
import type { RankTemplate } from '@/conf/rank/rank';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { RankGoalData, type RankGoalRecord } from './RankGoalData';

/** A kind of rank list: who leads it, and the goals that the server reaches by it. */
export class RankTypeData extends Updater {
  /** Without a name nobody is ranked. */
  firstName = '';
  firstProfileId = 0;
  firstScore = 0;
  firstAssets = 0;
  firstLevel = 0;
  firstAvatar = 0;
  firstAvatarBox = 0;

  rankGoalList: RankGoalData[] = [];
  /** Goals whose award can be taken. */
  rankGoalTipNum = 0;

  constructor(readonly type: number) {
    super();
  }

  get order(): number {
    return this.getTemplate().order;
  }

  /** The rank hall shows it, as soon as somebody leads it. */
  get isListed(): boolean {
    const { list, feature } = this.getTemplate();
    return list && (feature <= 0 || GameData.featureData.isFeatureOpen(feature));
  }

  getTemplate(): RankTemplate {
    return GameConfig.getRankTemplate(this.type)!;
  }

  /** Goals that the sheets don't know are left out. */
  setRankGoal(records: readonly RankGoalRecord[] = []): void {
    const known = records.filter(({ templateId }) => GameConfig.getRankGoalTemplate(templateId));
    this.rankGoalList = known.map((record) => new RankGoalData(record));
    this.update();
  }

  checkTipNum(): void {
    this.rankGoalTipNum = this.rankGoalList.filter(({ isDue }) => isDue).length;
    this.update();
  }
}
