import { ListEntrance, QuestRow } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import type { Quests } from '@/model/meta/quests/Quests';
import { AbstractFullPopup } from '@/view';
import { addPageHead } from '../pageHead';
import type layout from './SharpPlusQuestsView.layout';

const placeOf = (quests: Quests) => (quests.isCompassable() ? 0 : 1 + Number(quests.isFinished()));

class SharpPlusQuestsViewItem extends QuestRow {
  protected override readonly events = { claim: 'E_HAND', go: 'E_QUESTS_PATH' };
}

export interface SharpPlusQuestsView extends Named<typeof layout> {}

/** The event's quests. Rows raise "E_HAND" and "E_QUESTS_PATH". */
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
    const quests = [...GameData.questsData.sharpPlusQuestsList].sort(
      (a, b) => placeOf(a) - placeOf(b) || a.templateId - b.templateId,
    );
    const known = this.questsList.array;
    for (const [i, one] of quests.entries()) if (!known.includes(one)) this.entrance?.options.played.delete(i);
    this.questsList.array = quests;
    this.nothingView.visible = !quests.length;
  }
}
