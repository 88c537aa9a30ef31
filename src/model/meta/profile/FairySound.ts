import { GameConfig } from '@/conf/GameConfig';
import type { FairySoundTemplate } from '@/conf/profile/profile';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';

/** A piece of music that the player can collect and listen to. */
export class FairySound extends Flagable {
  /** The player has it and hasn't looked at it yet. */
  static readonly FLAG_NEW = 2;

  constructor(readonly templateId: number) {
    super();
  }

  getTemplate(): FairySoundTemplate {
    return GameConfig.getFairySoundTemplate(this.templateId)!;
  }

  isActived(): boolean {
    return GameData.profile.simpleData.fairySoundActivateds.includes(this.templateId);
  }

  /** How often the player has heard it to the end. */
  get listenedCount(): number {
    return GameData.profile.simpleData.fairySoundListenedCountMap[this.templateId] ?? 0;
  }
}
