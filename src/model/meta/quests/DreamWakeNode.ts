import { GameConfig } from '@/conf/GameConfig';
import type { DreamWakeTemplate } from '@/conf/quests/quests';
import { Updater } from '@/model/meta/Updater';

/** A moment of the story that a place remembers. */
export class DreamWakeNode extends Updater {
  templateId = 0;
  /** The story has reached it. */
  actived = false;
  /** Its gift was taken. */
  received = false;

  getTemplate(): DreamWakeTemplate {
    return GameConfig.getDreamWakeTemplate(this.templateId)!;
  }
}
