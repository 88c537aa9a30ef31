import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { MazeDecayRatioTemplate } from './MazeDecayRatioTemplate';
import { MazeRatioTemplate } from './MazeRatioTemplate';

/** A maze. */
export class MazeTemplate extends Template {
  id = 0;
  name = '';
  novice = false;
}

/** A level of a maze. */
export class MazeLevelTemplate extends Template {
  id = 0;
  level = 0;
  name = '';
  sound = 0;
  /** ms after the maze has begun. */
  unlockTime = 0;
}

/** The words before a tutorial maze. */
export class MazeEntryTemplate extends Template {
  id = 0;
  desc = '';
}

/** What stands in a maze. */
export class MazePointTemplate extends Template {
  id = 0;
  name = '';
  type = 0;
  assets = 0;
  gameId = 0;
  springRate = 0;
  fightEndDialogue = 0;
}

/** A blessing in a maze. */
export class MazeBuffTemplate extends Template {
  id = 0;
  name = '';
  desc = '';
  icon = '';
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
};
