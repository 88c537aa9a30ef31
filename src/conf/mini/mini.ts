import { GameConfig } from '@/conf/GameConfig';
import type { SoundTemplate } from '@/conf/look/look';
import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import type { Place } from '@/core/ui';

/** A small game and the one after it. */
export class SmallGameTemplate extends Template {
  id = 0;
  /** 1 white tiles, 2 one stroke, 3 puzzle, 4 tile removal, 5 air war. */
  type = 0;
  /** The game's own record. */
  gameId = 0;
  nextId = 0;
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
}

export const miniSheets = {
  getNotWhiteTemplate: sheet(() => NotWhiteTemplate),
  getOneTouchTemplate: sheet(() => OneTouchTemplate),
  getPuzzleTemplate: sheet(() => PuzzleTemplate),
  getRemoveFloorTemplate: sheet(() => RemoveFloorTemplate),
  getSmallGameTemplate: sheet(() => SmallGameTemplate),
};
