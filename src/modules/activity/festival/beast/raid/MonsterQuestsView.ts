import { ActivityHead, ListEntrance, QuestRow } from '@/component';
import type { Named } from '@/component/layout';
import { ActivityId } from '@/conf/activity/ActivityId';
import type { MonsterData } from '@/model/meta/activity/MonsterData';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { MONSTER_CHARM } from '@/model/service/activity/festival/MonsterService';
import { AbstractFullPopup } from '@/view';
import type layout from './MonsterQuestsView.layout';

export interface MonsterQuestsView extends Named<typeof layout> {}

/** Quests that bring charms, one of each group. */
export class MonsterQuestsView extends AbstractFullPopup {
  private monsterData: MonsterData | null = null;

  override createChildren(): void {
    super.createChildren();
    const look = {
      picture: 'ui/bg/festival/raid_quests.jpg',
      focus: 0.75,
      title: '討妖任務',
      mark: '任',
      currency: MONSTER_CHARM,
    };
    const activity = GameData.activityData.getActivity(ActivityId.MONSTER);
    this.headBox.addChild(new ActivityHead(look)).setTime(activity?.isRunning() ? activity.stopTime : 0);
    this.questsList.itemRender = QuestRow;
    new ListEntrance(this.questsList, 'slide');
  }

  setData(monsterData: MonsterData | null): void {
    this.monsterData = monsterData;
    follow(this, monsterData, this.refresh);
    this.refresh();
  }

  refresh(): void {
    const { monsterQuestsList = [] } = this.monsterData ?? {};
    this.questsList.array = monsterQuestsList;
    this.nothingView.visible = !monsterQuestsList.length;
  }
}
