import { GameConfig } from '@/conf/GameConfig';
import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { AirwarEffectTemplate } from './AirwarEffectTemplate';

/** A flight. */
export class AirwarPointTemplate extends Template {
  id = 0;
  name = '';
  attEffGroup = 0;
  initHp = 0;
  bg = '';
  skillEff = '';
  enemyList: { value: number; weight: number }[] = [];

  getAirwarChapterPointTemplate(): AirwarChapterPointTemplate | null {
    return GameConfig.getAirwarChapterPointTemplate(this.id);
  }
}

/** A chapter of flights. */
export class AirwarChapterTemplate extends Template {
  id = 0;
  name = '';
}

/** A flight's place in its chapter. */
export class AirwarChapterPointTemplate extends Template {
  id = 0;
  order = 0;
  next = 0;
  chapter = 0;

  getChapterTemplate(): AirwarChapterTemplate | null {
    return GameConfig.getAirwarChapterTemplate(this.chapter);
  }
}

/** How enemies come. */
export class AirwarEnemyLineupTemplate extends Template {
  id = 0;
  gap = 0;
  num = 0;
  moveType = 0;
  moveParam: number[] = [];
  speed = 0;
  delay = 0;
  hp = 0;
  score = 0;
  attDelay = 0;
  attEff = 0;
  enemy = 0;
  boss = false;
  awardGroup = 0;

  getAirwarEnemyTemplate(): AirwarEnemyTemplate | null {
    return GameConfig.getAirwarEnemyTemplate(this.enemy);
  }

  getAirwarAwardGroupTemplate(): AirwarAwardGroupTemplate | null {
    return GameConfig.getAirwarAwardGroupTemplate(this.awardGroup);
  }

  isBoss(): boolean {
    return this.boss;
  }
}

/** An enemy. */
export class AirwarEnemyTemplate extends Template {
  id = 0;
  name = '';
  assets = 0;
  scale = 1;
  morale = 0;
}

/** The shots that one flight offers. */
export class AirwarEffectGroupTemplate extends Template {
  id = 0;
  effects: number[] = [];
}

/** What falls from enemies. */
export class AirwarAwardTemplate extends Template {
  id = 0;
  type = 0;
  param = 0;
  speed = 0;
}

/** What one kind of enemy may drop. */
export class AirwarAwardGroupTemplate extends Template {
  id = 0;
  awards: { value: number; weight: number }[] = [];
}

/** The air war. */
export const airwarSheets = {
  getAirwarAwardTemplate: sheet(() => AirwarAwardTemplate),
  getAirwarAwardGroupTemplate: sheet(() => AirwarAwardGroupTemplate),
  getAirwarChapterTemplate: sheet(() => AirwarChapterTemplate),
  getAirwarChapterPointTemplate: sheet(() => AirwarChapterPointTemplate),
  getAirwarEffectTemplate: sheet(() => AirwarEffectTemplate, 'type', 'level'),
  getAirwarEffectGroupTemplate: sheet(() => AirwarEffectGroupTemplate),
  getAirwarEnemyTemplate: sheet(() => AirwarEnemyTemplate),
  getAirwarEnemyLineupTemplate: sheet(() => AirwarEnemyLineupTemplate),
  getAirwarPointTemplate: sheet(() => AirwarPointTemplate),
};
