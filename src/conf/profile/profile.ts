import { GameConfig } from '@/conf/GameConfig';
import type { SoundTemplate } from '@/conf/look/look';
import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { CdTemplate } from './CdTemplate';

/** A portrait, by the item that unlocks it. */
export class AvatarTemplate extends Template {
  id = 0;
  icon = '';
  type = 0;
}

/** A frame of portraits. */
export class AvatarBoxTemplate extends Template {
  id = 0;
  /** Items that unlock it or make it last longer; the first one gives it its name. */
  cards: number[] = [];
  /** The item that unlocks it for ever. */
  oldId = 0;
  icon = '';
}

/** A piece of music that players collect. */
export class FairySoundTemplate extends Template {
  id = 0;
  name = '';
  icon = '';
  /** Above 0, it is listed only for those who have it. */
  hide = 0;
  sound = 0;

  getSoundTemplate(): SoundTemplate | null {
    return GameConfig.getSoundTemplate(this.sound);
  }
}

export const profileSheets = {
  getAvatarTemplate: sheet(() => AvatarTemplate),
  getAvatarBoxTemplate: sheet(() => AvatarBoxTemplate),
  getCdTemplate: sheet(() => CdTemplate),
  getFairySoundTemplate: sheet(() => FairySoundTemplate),
};
