import type { AchieveHideAwardTemplate } from '@/conf/achieve/achieve';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { LastingObjects } from '@/model/meta/LastingObjects';
import { Updater } from '@/model/meta/Updater';
import { Achieve } from './Achieve';
import type { AchieveHideRank } from './AchieveHideRank';
import { AchieveLevelAward } from './AchieveLevelAward';
import { AchieveMerge } from './AchieveMerge';

export type AchieveRecord = { templateId: number } & Partial<Achieve>;

/** What another player has done first. */
export interface AchieveMark {
  profileId: number;
  profileName: string;
}

/** What the tab screen is opened for. */
export interface AchieveOpening {
  /** The achievement whose row is to be seen. */
  questsId?: number;
  /** The player was somewhere else than in the hub. */
  fromTip?: boolean;
}

/** Achievements, their levels and awards. */
export class AchieveData extends Updater {
  /** Every achievement of the game. */
  achieveMap: Record<number, Achieve> = {};
  achieveTypeMap: Record<number, Achieve[]> = {};
  mergeTypeMap: Record<number, AchieveMerge> = {};
  levelAwardList: AchieveLevelAward[] = [];
  /** The award of a level waits. */
  achieveLevelAward = false;

  /** Achievement → who has reached it. */
  achieveRecordMap: Record<number, AchieveMark[]> = {};
  /** Achievement → the player whose help has revealed its goal. */
  hideAchieveUnlockMap: Record<number, string> = {};
  rankList: AchieveHideRank[] = [];
  hideAchieveTotalAwardTip = false;
  /** The last request for help. */
  achieveHelpLastSendTime = 0;
  achieveHelpLastTemplateId = 0;

  readonly #achieves = new LastingObjects(Achieve);

  /** Those for a limited time; the list is the caller's own. */
  getLimitAchieve(): Achieve[] {
    return this.getFeatureOpenAchievesByType(Achieve.TYPE_LIMIT);
  }

  getRunningLimitAchieve(): Achieve[] {
    return this.getLimitAchieve().filter((achieve) => !achieve.isOver());
  }

  getFeatureOpenAchievesByType(type: number): Achieve[] {
    return (this.achieveTypeMap[type] ?? []).filter((achieve) => achieve.isOpen() && achieve.isFeatureOpen());
  }

  getAchieveMergeListByType(type: number): AchieveMerge[] {
    return Object.values(this.mergeTypeMap).filter((merge) => merge.achieves[0].getTemplate().type === type);
  }

  /** What the list of a feature shows. */
  getShowAchieveByFeatureId(featureId: number): Achieve[] {
    const type = GameConfig.getGroup('achieveType', 'feature', featureId)[0]?.type ?? 0;
    return this.getFeatureOpenAchievesByType(type);
  }

  getAchieveFinishNum(type: number): number {
    return (this.achieveTypeMap[type] ?? []).filter((achieve) => achieve.reached).length;
  }

  /** What the player has of the achievements; the others begin anew. */
  override setData({ achieves, ...more }: { achieves: AchieveRecord[] } & Partial<AchieveData>): void {
    const templates = GameConfig.getSheetList('achieveQuest', 'id');
    this.achieveMap = this.#achieves.renewAll(templates, achieves);
    const list = Object.values(this.achieveMap);
    this.achieveTypeMap = groupBy(list, (achieve) => achieve.getTemplate().type);
    const merged = groupBy(list, (achieve) => achieve.getTemplate().mergeType);
    this.mergeTypeMap = Object.fromEntries(
      Object.entries(merged).map(([type, levels]) => [type, new AchieveMerge(levels)]),
    );
    this.levelAwardList = GameConfig.getSheetList('achieveLevel', 'level')
      .filter(({ awards }) => awards.length)
      .map(({ level }) => new AchieveLevelAward(level));
    super.setData({ hideAchieveTotalAwardTip: false, ...more });
  }

  /** An award for hidden achievements that the player can take now. Some ask for a level or a quest, too. */
  isHideAwardDue({ id, achieveCount, level, majorQuest }: AchieveHideAwardTemplate): boolean {
    const { profile, questsData } = GameData;
    if (profile.commonData.achieveHideAwardReceiveds.includes(id)) return false;
    if (this.getAchieveFinishNum(Achieve.TYPE_HIDE) < achieveCount) return false;
    return (level <= 0 || profile.level >= level) && (majorQuest <= 0 || !!questsData.finished[majorQuest]);
  }

  /** Another player has been told of nothing. */
  override dropData(): void {
    for (const achieve of Object.values(this.achieveMap)) achieve.showTiped = false;
    super.dropData();
  }
}

function groupBy<T>(list: readonly T[], keyOf: (one: T) => number): Record<number, T[]> {
  const groups: Record<number, T[]> = {};
  for (const one of list) (groups[keyOf(one)] ??= []).push(one);
  return groups;
}
