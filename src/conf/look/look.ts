import { GameConfig } from '@/conf/GameConfig';
import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import type { Place } from '@/core/ui';
import { EffectTemplate } from './EffectTemplate';
import { RoleTemplate } from './RoleTemplate';

/** A figure: how it is drawn and where it stands. */
export class AssetsTemplate extends Template {
  id = 0;
  /** Names its pictures, and its measures in the sheet "role". */
  url = '';
  /** How fast it walks; 0: as most do. */
  speed = 0;
  /** It moves on joints. */
  bones = false;
  /** How large it stands beside others. */
  scale = 1;
  /** For each kind of screen: where a jointed figure is moved to, and its size in percent. */
  bonesConfig: { offsetMap: Record<string, { x: number; y: number; scale: number }> } = { offsetMap: {} };
}

/** Music or an effect. */
export class SoundTemplate extends Template {
  id = 0;
  url = '';
  /** The music grows quiet while it plays. */
  lightenMusic = false;
}

/** What falls from the sky. */
export class WeatherTemplate extends Template {
  id = 0;
  name = '';
  effect = '';
  sound = 0;
}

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

/** A small picture in chat texts. */
export class FaceTemplate extends Template {
  id = 0;
  name = '';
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

/** A weapon or a garment that changes the protagonist's looks. */
export class ApparelTemplate extends Template {
  id = 0;
  name = '';
  type = 0;
  itemId = 0;
  color = 0;
  initLevel = 0;
}

/** A small game and the one after it. */
export class SmallGameTemplate extends Template {
  id = 0;
  /** 1 white tiles, 2 one stroke, 3 puzzle, 4 tile removal, 5 air war. */
  type = 0;
  /** The game's own record. */
  gameId = 0;
  nextId = 0;
}

/** An event that the regional edition's SDK is told of. */
export class KvtEventTemplate extends Template {
  id = 0;
  /** Its name there. */
  key = '';
}

/** A round of white tiles. */
export class NotWhiteTemplate extends Template {
  id = 0;
  lineNum = 0;
  isAuto = false;
  initSpeed = 0;
  sound = 0;

  getSoundTemplate(): SoundTemplate | null {
    return GameConfig.getSoundTemplate(this.sound);
  }
}

/** A figure to draw in one stroke. */
export class OneTouchTemplate extends Template {
  id = 0;
  editorInfo: { pointList: Place[]; lineList: { start: Place; end: Place }[] } = { pointList: [], lineList: [] };
}

/** A heap of tiles to clear. */
export class RemoveFloorTemplate extends Template {
  id = 0;
  /** Sets of three of each kind. */
  num = 0;
  types: number[] = [];
}

/** A picture to put together. */
export class PuzzleTemplate extends Template {
  id = 0;
  /** Pieces a side. */
  level = 3;
  bgAssets = '';

  /** Side of a cell: the picture is 600 wide. */
  getBlockWidth(): number {
    return Math.floor(600 / this.level);
  }
}

/** Pictures, figures, sounds, and small games before the login. */
export const lookSheets = {
  getApparelTemplate: sheet(() => ApparelTemplate),
  getAssetsTemplate: sheet(() => AssetsTemplate),
  getAvatarTemplate: sheet(() => AvatarTemplate),
  getAvatarBoxTemplate: sheet(() => AvatarBoxTemplate),
  getEffectTemplate: sheet(() => EffectTemplate),
  getFaceTemplate: sheet(() => FaceTemplate),
  getFairySoundTemplate: sheet(() => FairySoundTemplate),
  getKvtEventTemplate: sheet(() => KvtEventTemplate),
  getNotWhiteTemplate: sheet(() => NotWhiteTemplate),
  getOneTouchTemplate: sheet(() => OneTouchTemplate),
  getPuzzleTemplate: sheet(() => PuzzleTemplate),
  getRemoveFloorTemplate: sheet(() => RemoveFloorTemplate),
  getRoleTemplate: sheet(() => RoleTemplate),
  getSmallGameTemplate: sheet(() => SmallGameTemplate),
  getSoundTemplate: sheet(() => SoundTemplate),
  getWeatherTemplate: sheet(() => WeatherTemplate),
};
