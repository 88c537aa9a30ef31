import type { AwardItem } from '@/conf/item/AwardItem';
import { cost, sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { MazeDecayRatioTemplate } from './MazeDecayRatioTemplate';
import { MazePointTemplate } from './MazePointTemplate';
import { MazeRatioTemplate } from './MazeRatioTemplate';
import { MazeSceneCollectTemplate } from './MazeSceneCollectTemplate';
import { MazeTemplate } from './MazeTemplate';

/** A level of a maze. */
export class MazeLevelTemplate extends Template {
  id = 0;
  level = 0;
  name = '';
  sound = 0;
  /** ms after the maze has begun. */
  unlockTime = 0;
}

/** A room of a level, and where its picture lies there. */
export class MazeRoomTemplate extends Template {
  id = 0;
  maze = 0;
  level = 0;
  /** The folder of its pictures. */
  map = '';
  ox = 0;
  oy = 0;
  width = 0;
  height = 0;
  /** As those of a scene. */
  weathers: number[] = [];
  defaultWeahter = 0;
}

/** The words before a tutorial maze. */
export class MazeEntryTemplate extends Template {
  id = 0;
  desc = '';
}

/** A task of a level. */
export class MazeTargetTemplate extends Template {
  id = 0;
  maze = 0;
  level = 0;
  /** 1 to open boxes, 2 to beat monsters, 4 to buy from traders. */
  type = 0;
  desc = '';
  needNum = 0;
  awardList: AwardItem[] = [];
}

/** A blessing in a maze. */
export class MazeBuffTemplate extends Template {
  id = 0;
  name = '';
  desc = '';
  /** The name of its icon. */
  assets = '';
  group = 0;
}

/** Blessings of one kind. */
export class MazeBuffGroupTemplate extends Template {
  id = 0;
  useMax = 0;
}

/** What heals in a maze. */
export class MazeDrugTemplate extends Template {
  id = 0;
  hpValue = 0;
  hpPercent = 0;
}

/** What a trader in a maze has to sell. */
export class MazeShopItemTemplate extends Template {
  id = 0;
  awardItem: AwardItem | null = null;
  consumeItem = cost();
}

export const mazeSheets = {
  getMazeTemplate: sheet(() => MazeTemplate),
  getMazeBuffTemplate: sheet(() => MazeBuffTemplate),
  getMazeBuffGroupTemplate: sheet(() => MazeBuffGroupTemplate),
  getMazeDecayRatioTemplate: sheet(() => MazeDecayRatioTemplate),
  getMazeDrugTemplate: sheet(() => MazeDrugTemplate),
  getMazeEntryTemplate: sheet(() => MazeEntryTemplate),
  getMazeLevelTemplate: sheet(() => MazeLevelTemplate, 'id', 'level'),
  getMazePointTemplate: sheet(() => MazePointTemplate),
  getMazeRatioTemplate: sheet(() => MazeRatioTemplate, 'id', 'type'),
  getMazeRoomTemplate: sheet(() => MazeRoomTemplate),
  getMazeSceneCollectTemplate: sheet(() => MazeSceneCollectTemplate),
  getMazeShopItemTemplate: sheet(() => MazeShopItemTemplate),
  getMazeTargetTemplate: sheet(() => MazeTargetTemplate),
};
