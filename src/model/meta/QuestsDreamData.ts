import { Updater } from './Updater';

/** The dream branch of the story. */
export class QuestsDreamData extends Updater {
  dreamStart = false;
  dreamStageMap: Record<number, any> = {};
}
