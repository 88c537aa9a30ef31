import { Updater } from '@/model/meta/Updater';
import type { OpenTreasureFragment } from './OpenTreasureFragment';

/** The treasure map of the opening weeks. */
export class OpenTreasureData extends Updater {
  fragmentList: OpenTreasureFragment[] = [];

  /** The piece to which a quest leads, by the quest's own number. */
  getFragmentByQuestsId(questsId: number): OpenTreasureFragment | null {
    return this.fragmentList.find((fragment) => fragment.questsId === questsId) ?? null;
  }
}
