import type { Named } from '@/component/layout';
import type { Quests } from '@/model/meta/quests/Quests';
import { AbstractPopup } from '@/view';
import type layout from './AncientQuestsView.layout';
import { QuestRow } from './QuestRow';

const turnOf = (quests: Quests) => {
  if (quests.isCompassable()) return 0;
  if (quests.isFinished()) return 3;
  return quests.getLockDesc() ? 2 : 1;
};

/** What can be handed in, then what is open, what opens later, and what is done; each in the order of the list. */
export const bringDueFirst = (list: readonly Quests[]): Quests[] => [...list].sort((a, b) => turnOf(a) - turnOf(b));

/** The same, each by id. */
export const sortQuests = (list: readonly Quests[]): Quests[] =>
  bringDueFirst([...list].sort((a, b) => a.templateId - b.templateId));

/** Of a row with its gap. */
const ROW = 144;
const LEAST_ROWS = 3;
const MOST_ROWS = 6;
const FOOT = 30;

export interface AncientQuestsView extends Named<typeof layout> {}

/** The daily quests of an activity. Its rows raise "E_PATH" and "E_HAND". */
export class AncientQuestsView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    this.questsList.itemRender = QuestRow;
  }

  /** Rows follow their quests by themselves; call it again to put them in order. */
  setQuests(list: readonly Quests[]): void {
    const { questsList } = this;
    questsList.height = ROW * Math.min(MOST_ROWS, Math.max(LEAST_ROWS, list.length));
    this.height = questsList.y + questsList.height + FOOT;
    questsList.array = sortQuests(list);
    this.nothingView.visible = !list.length;
  }
}
