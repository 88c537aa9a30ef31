import { type Beast, beastAt } from '@/model/meta/festival/Beast';
import type { FestivalExchange } from '@/model/meta/festival/FestivalExchange';
import type { FloorAward } from '@/model/meta/festival/GoalAward';
import { GameData } from '@/model/meta/GameData';
import type { Quests } from '@/model/meta/quests/Quests';
import { Updater } from '@/model/meta/Updater';

/** Quests of which one follows the other. */
export interface MonsterQuestsGroup {
  group: number;
  templateIds: number[];
}

/** The beasts that raid the player's server. */
export class MonsterData extends Updater {
  /** How many the player has beaten, and what the present one has left. */
  monsterLevel = 0;
  monsterHp = 0;
  /** Empty until they were asked for. */
  monsterTemplateList: Beast[] = [];

  stageAwardList: FloorAward[] = [];
  stageAwardDic: Record<number, FloorAward> = {};
  monsterStageReceived: number[] = [];

  exchangeList: FestivalExchange[] = [];
  exchangeDic: Record<number, FestivalExchange> = {};

  monsterQuestsGroupList: MonsterQuestsGroup[] = [];

  getCurrLevel(): number {
    return this.monsterLevel + 1;
  }

  getMonsterById(id: number): Beast | null {
    return beastAt(this.monsterTemplateList, id);
  }

  /** Of each group the first that was not handed in, or else its last. */
  get monsterQuestsList(): Quests[] {
    const { questsDic } = GameData.questsData;
    return this.monsterQuestsGroupList.flatMap(({ templateIds }) => {
      const held = templateIds.flatMap((id) => questsDic?.[id] ?? []);
      return held.find((quests) => !quests.isFinished()) ?? held.slice(-1);
    });
  }
}
