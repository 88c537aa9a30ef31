import { ActivityId } from '@/conf/activity/ActivityId';
import type { OpenTreasureAwardTemplate } from '@/conf/activity/activity';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { OpenTreasureFragment } from './OpenTreasureFragment';

const CLUES_A_DAY = 3502;

/** A clue that is out: its quest's template, and that quest's own number. */
export interface ClueRecord {
  templateId: number;
  questsId: number;
}

export interface TreasureRecord {
  awardTemplateId: number;
  clues: ClueRecord[] | null;
}

/** The treasure map of the opening weeks, which is won piece by piece. */
export class OpenTreasureData extends Updater {
  awardTemplateId = 0;
  /** In the order of their places. */
  fragmentList: OpenTreasureFragment[] = [];
  /** By place. */
  fragmentMap: Record<number, OpenTreasureFragment> = {};

  /** For as long as the game runs, since screens keep them. */
  readonly #fragments: Record<number, OpenTreasureFragment> = {};

  /** There is no hunt. */
  init(): void {
    this.awardTemplateId = 0;
    this.fragmentList = [];
    this.fragmentMap = {};
  }

  override setData({ awardTemplateId, clues }: TreasureRecord): void {
    this.awardTemplateId = awardTemplateId;
    const places = GameConfig.getSheetList('openTreasureQuest', 'pos').map(({ pos }) => pos);
    this.fragmentList = places.map((pos) => {
      const fragment = (this.#fragments[pos] ??= new OpenTreasureFragment());
      fragment.setData({ pos, questsId: 0, showFragment: true });
      return fragment;
    });
    this.fragmentMap = Object.fromEntries(this.fragmentList.map((fragment) => [fragment.pos, fragment]));
    this.setClues(clues);
  }

  setClues(clues: readonly ClueRecord[] | null): void {
    for (const { templateId, questsId } of clues ?? []) this.getFragmentByClue(templateId)?.setData({ questsId });
  }

  getFragmentByClue(templateId: number): OpenTreasureFragment | null {
    return this.fragmentMap[GameConfig.getOpenTreasureQuestTemplate(templateId)?.pos ?? 0] ?? null;
  }

  /** The piece to which a quest leads, by the quest's own number. */
  getFragmentByQuestsId(questsId: number): OpenTreasureFragment | null {
    return this.fragmentList.find((fragment) => fragment.questsId === questsId) ?? null;
  }

  getAwardTemplate(): OpenTreasureAwardTemplate | null {
    return GameConfig.getOpenTreasureAwardTemplate(this.awardTemplateId);
  }

  /** The map is whole, and its award waits. */
  isAvailable(): boolean {
    const { fragmentList } = this;
    const isWhole = fragmentList.length > 0 && fragmentList.every((fragment) => fragment.isFinished());
    return isWhole && !GameData.profile.activityData.openTreasureReceived;
  }

  /** Every clue has come out. */
  isAllReceive(): boolean {
    return this.fragmentList.every(({ questsId }) => questsId > 0);
  }

  /** The next clue only waits for the present one to be solved. */
  hasNewQuest(): boolean {
    const day = GameData.activityData.getActivity(ActivityId.OPEN_TREASURE)?.getPassDay() ?? 0;
    const allowed = day * ConstantTemplate.getIntValue(CLUES_A_DAY);
    return !this.isAllReceive() && this.fragmentList.filter(({ questsId }) => questsId > 0).length < allowed;
  }

  /** Nothing flies any more: whatever is lit shows. */
  checkFragmentList(): void {
    for (const fragment of this.fragmentList.filter(({ showFragment }) => !showFragment)) {
      fragment.showFragment = true;
      fragment.update();
    }
  }
}
