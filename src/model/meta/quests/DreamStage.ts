import { GameConfig } from '@/conf/GameConfig';
import type { DreamStageTemplate } from '@/conf/quests/quests';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import type { DreamInfo } from './DreamInfo';
import type { Quests } from './Quests';

/** A stage of a dream. */
export class DreamStage extends Updater {
  templateId = 0;
  /** How often it was cleared; for an ending, how often it was reached. */
  finishCount = 0;
  /** Points of its fights that are won. */
  passPoints: number[] = [];

  getTemplate(): DreamStageTemplate {
    return GameConfig.getDreamStageTemplate(this.templateId)!;
  }

  getDreamInfo(): DreamInfo | null {
    return GameData.questsDreamData.dreamInfoMap[this.getTemplate().group] ?? null;
  }

  /** Its quests that the player has, in the order of the story. */
  getQuestList(): Quests[] {
    const { questsDic } = GameData.questsData;
    return this.getTemplate().questsList.flatMap((id) => questsDic?.[id] ?? []);
  }

  isPointPass(pointId: number): boolean {
    return this.passPoints.includes(pointId);
  }
}
