import { ListEntrance, QuestRow, sortQuests } from '@/component';
import type { Named } from '@/component/layout';
import { View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type layout from './OpenWeaponPassQuestsView.layout';

class OpenWeaponPassQuestsViewItem extends QuestRow {
  constructor() {
    super({ text: 'beside', textWidth: 330 });
  }
}

export interface OpenWeaponPassQuestsView extends Named<typeof layout> {}

/** The quests that raise the pass. */
export class OpenWeaponPassQuestsView extends View {
  override createChildren(): void {
    super.createChildren();
    this.createView('OpenWeaponPassQuestsView');
    this.questsList.itemRender = OpenWeaponPassQuestsViewItem;
    new ListEntrance(this.questsList, 'rise');
    this.onUpdate();
  }

  onUpdate(): void {
    const quests = sortQuests(GameData.openWeaponData.passQuestsList);
    this.questsList.array = quests;
    this.nothingView.visible = !quests.length;
  }
}
