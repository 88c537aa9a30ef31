import { Updater } from '@/model/meta/Updater';

/** Quests for sharing the game. */
export class ShareQuestsData extends Updater {
  shareQuestsList: any[] = [];
}
