import { GameConfig } from '@/conf/GameConfig';
import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import type { DreamFinishAwardTemplate, DreamInfoTemplate } from '@/conf/quests/quests';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import type { DreamStage } from './DreamStage';
import type { Quests } from './Quests';
import type { QuestsParent } from './QuestsParent';

/** A dream: a part of the story that can be played again to other endings. */
export class DreamInfo extends Flagable implements QuestsParent {
  static readonly FLAGABLE_SELECTED = 1;
  /** An award waits. */
  static readonly RED_TIPS = 2;
  /** Never entered. */
  static readonly NEW_TIPS = 4;
  /** An ending was reached for the first time, and the player can go back into the dream. */
  static readonly FIRST_FINISH_QUEST_DREAM = 8;

  static readonly STATUS_NEW = 0;
  static readonly STATUS_ENDED = 1;
  static readonly STATUS_RETURNED = 2;

  templateId = 0;
  /** The template of the quest under way. */
  quest = 0;
  status = DreamInfo.STATUS_NEW;
  /** Awards of endings that were received. */
  receiveAwards: number[] = [];
  /** Above 0: the award for all endings was received. */
  finishAward = 0;

  getTemplate(): DreamInfoTemplate {
    return GameConfig.getDreamInfoTemplate(this.templateId)!;
  }

  getQuests(): Quests | null {
    return GameData.questsData.questsDic?.[this.quest] ?? null;
  }

  getQuestsType(): number {
    return QuestsTemplate.TYPE_DREAM;
  }

  getTemplateId(): number {
    return this.templateId;
  }

  getQuestsName(): string {
    return this.getTemplate().name;
  }

  /** The story has come far enough. */
  isUnlocked(): boolean {
    return !!GameData.questsData.finished[this.getTemplate().questsId];
  }

  /** The player has never been in it. */
  isNew(): boolean {
    return this.status < DreamInfo.STATUS_ENDED;
  }

  /** Every ending was reached, the hidden ones too. */
  isPassed(): boolean {
    const { length } = this.getTemplate().finishIds;
    return length > 0 && this.getFinishEndingStage().length === length;
  }

  /** The award for all endings waits. */
  hasPassAward(): boolean {
    return this.isPassed() && this.finishAward <= 0;
  }

  getStages(): DreamStage[] {
    const stages = Object.values(GameData.questsDreamData.dreamStageMap);
    return stages.filter((stage) => stage.getTemplate().group === this.templateId);
  }

  /** What each ending brings. */
  getFinishAwards(): DreamFinishAwardTemplate[] {
    return this.getTemplate().finishIds.flatMap((id) => GameConfig.getDreamFinishAwardTemplate(id) ?? []);
  }

  /** A quest of it is under way. */
  isDoing(): boolean {
    const quests = this.getQuests();
    return !!quests && !quests.isFinished();
  }

  checkEndingQuests(questId: number): boolean {
    return questId > 0 && this.getEndingStages().some((stage) => stage.getTemplate().endQuest === questId);
  }

  checkISEndingStage(stageId: number): boolean {
    return this.getEndingStages().some((stage) => stage.templateId === stageId);
  }

  /** The endings that were reached. */
  getFinishEndingStage(): DreamStage[] {
    return this.getEndingStages().filter((stage) => stage.finishCount > 0);
  }

  /** As the player knows them: a hidden one counts from when he has reached it. */
  countEndings(): { reached: number; all: number } {
    const reached = this.getFinishEndingStage();
    const found = reached.filter((stage) => stage.getFinishAward()?.hide);
    return { reached: reached.length, all: this.getTemplate().getFinishIdsWithoutHide().length + found.length };
  }

  private getEndingStages(): DreamStage[] {
    const { dreamStageMap } = GameData.questsDreamData;
    return this.getTemplate().finishIds.flatMap(
      (id) => dreamStageMap[GameConfig.getDreamFinishAwardTemplate(id)?.stage ?? 0] ?? [],
    );
  }
}
