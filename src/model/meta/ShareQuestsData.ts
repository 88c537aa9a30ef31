import { Updater } from './Updater';

/** Quests for sharing the game. */
export class ShareQuestsData extends Updater {
  shareQuestsList: any[] = [];
}
