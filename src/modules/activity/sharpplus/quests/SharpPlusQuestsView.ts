import { ListEntrance, QuestRow, sortQuests } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import { addPageHead } from '../pageHead';
import type layout from './SharpPlusQuestsView.layout';

/** Raises "E_QUESTS_PATH", since the points above the list have an "E_PATH" of their own. */
class SharpPlusQuestsViewItem extends QuestRow {
  protected override readonly events = { claim: 'E_HAND', go: 'E_QUESTS_PATH' };
}

export interface SharpPlusQuestsView extends Named<typeof layout> {}

/** The event's quests. */
export class SharpPlusQuestsView extends AbstractFullPopup {
  private entrance: ListEntrance | null = null;

  override createChildren(): void {
    super.createChildren();
    addPageHead(this.headBox, { picture: 'quests', title: '鋒芒任務', mark: '務', rule: 4007 });
    this.questsList.itemRender = SharpPlusQuestsViewItem;
    this.entrance = new ListEntrance(this.questsList, 'slide');
    this.draw();
  }

  /** What can be handed in comes first, what was handed in last. The next of a chain slides into its place. */
  draw(): void {
    const quests = sortQuests(GameData.questsData.sharpPlusQuestsList);
    const known = this.questsList.array;
    for (const [i, one] of quests.entries()) if (!known.includes(one)) this.entrance?.options.played.delete(i);
    this.questsList.array = quests;
    this.nothingView.visible = !quests.length;
  }
}
