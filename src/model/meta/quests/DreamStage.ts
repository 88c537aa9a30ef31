import { GameConfig } from '@/conf/GameConfig';
import type { DreamFinishAwardTemplate, DreamStageTemplate } from '@/conf/quests/quests';
import { GameData } from '@/model/meta/GameData';
import { type Fields, Updater } from '@/model/meta/Updater';
import type { DreamInfo } from './DreamInfo';
import type { Quests } from './Quests';

/** A stage of a dream. */
export class DreamStage extends Updater {
  templateId = 0;
  /** How often it was cleared; for an ending, how often it was reached. */
  finishCount = 0;
  /** Points of its fights that are won. */
  passPoints: number[] = [];

  /** Back in a dream, its fights are still to be won. */
  override setData(record: Fields<DreamStage>): void {
    super.setData({ passPoints: [], ...record });
  }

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

  /** What it brings, if it is an ending. */
  getFinishAward(): DreamFinishAwardTemplate | null {
    const awards = this.getDreamInfo()?.getFinishAwards();
    return awards?.find(({ stage }) => stage === this.templateId) ?? null;
  }

  isFirst(): boolean {
    return this.getDreamInfo()?.getTemplate().initStage === this.templateId;
  }

  /** The dream's current quest is one of its own. */
  isCurrent(): boolean {
    return this.getTemplate().questsList.includes(this.getDreamInfo()?.quest ?? 0);
  }

  /** A hidden ending that the player has not found yet. */
  isSecret(): boolean {
    return !this.finishCount && !!this.getFinishAward()?.hide;
  }

  /** The player may look into it. */
  isKnown(): boolean {
    return this.isFirst() || this.finishCount > 0 || this.isCurrent();
  }

  /** A new dream is entered at its first stage; after an ending, any stage that was cleared leads back in. */
  canStart(): boolean {
    const dream = this.getDreamInfo();
    if (!dream) return false;
    return (this.finishCount > 0 && dream.getFinishEndingStage().length > 0) || (dream.isNew() && this.isFirst());
  }

  isPointPass(pointId: number): boolean {
    return this.passPoints.includes(pointId);
  }
}
