import { GameConfig } from '@/conf/GameConfig';
import type { FairySoundTemplate } from '@/conf/profile/profile';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';

/** A piece of music that the player can collect and listen to. */
export class FairySound extends Flagable {
  /** Its tab is open. */
  static readonly FLAG_SELECTED = 1;
  /** It can be activated. One that is hidden from all others says so without a red dot. */
  static readonly FLAG_READY = 2;
  static readonly FLAG_HIDDEN_READY = 16;
  /** It plays in the inn. */
  static readonly FLAG_IN_INN = 4;
  static readonly FLAG_ACTIVATED = 8;

  constructor(readonly templateId: number) {
    super();
  }

  getTemplate(): FairySoundTemplate {
    return GameConfig.getFairySoundTemplate(this.templateId)!;
  }

  isActivated(): boolean {
    return GameData.profile.simpleData.fairySoundActivateds.includes(this.templateId);
  }

  /** How often the player has heard it to the end. */
  get listenedCount(): number {
    return GameData.profile.simpleData.fairySoundListenedCountMap[this.templateId] ?? 0;
  }
}
