import { GameConfig } from '@/conf/GameConfig';
import type { DreamStageTemplate } from '@/conf/quests/quests';
import { GameData } from '@/model/meta/GameData';
import { LastingObjects } from '@/model/meta/LastingObjects';
import { Updater } from '@/model/meta/Updater';
import { DreamInfo } from './DreamInfo';
import { DreamStage } from './DreamStage';

export type DreamInfoRecord = { templateId: number } & Partial<DreamInfo>;
export type DreamStageRecord = { templateId: number } & Partial<DreamStage>;

/** The dreams of the story. */
export class QuestsDreamData extends Updater {
  /** The player has gone back into a dream, and its result has not come yet. */
  dreamStart = false;
  dreamInfoMap: Record<number, DreamInfo> = {};
  dreamStageMap: Record<number, DreamStage> = {};

  readonly #dreams = new LastingObjects(DreamInfo);
  readonly #stages = new LastingObjects(DreamStage);

  get dreamInfoList(): DreamInfo[] {
    return Object.values(this.dreamInfoMap);
  }

  getDreamStageByQuest(questId: number): number {
    return GameConfig.getQuestsTemplate(questId)?.dreamStage ?? 0;
  }

  getDreamStageTemplateByQuest(questId: number): DreamStageTemplate | null {
    return GameConfig.getDreamStageTemplate(this.getDreamStageByQuest(questId));
  }

  getDreamInfoByStage(stageId: number): DreamInfo | null {
    return this.dreamStageMap[stageId]?.getDreamInfo() ?? null;
  }

  /** The dream in progress. */
  getDoingDream(): DreamInfo | null {
    return this.dreamInfoList.find((dream) => dream.isDoing()) ?? null;
  }

  /** The dream at whose end the tutorial points. */
  getEndingDreamInfo(): DreamInfo | null {
    const { finished } = GameData.questsData;
    return this.dreamInfoList.find((dream) => dream.checkEndingQuests(dream.quest) && finished[dream.quest]) ?? null;
  }

  /** What the player has of the dreams; those that he has not entered begin anew. */
  override setData({ dreams, stages }: { dreams: DreamInfoRecord[]; stages: DreamStageRecord[] }): void {
    this.dreamInfoMap = this.#dreams.renewAll(GameConfig.getSheetList('dreamInfo', 'id'), dreams);
    this.dreamStageMap = this.#stages.renewAll(GameConfig.getSheetList('dreamStage', 'id'), stages);
  }
}
