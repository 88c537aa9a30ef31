import { GameConfig } from '@/conf/GameConfig';
import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { AirwarEffectTemplate } from './AirwarEffectTemplate';

/** The figure of the hero on his sword, seen from behind. */
export const FLYING_HERO = 7010116;

/** A flight. */
export class AirwarPointTemplate extends Template {
  id = 0;
  name = '';
  /** What the hero fires at first. */
  attEffGroup = 0;
  initHp = 0;
  bg = '';
  /** The effect that his morale buys, at level 1. */
  skillEff = 0;
  /** Line-ups in their order, each so many times in a row. */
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

/** What enemies fire while they have at most so many percent of their hit points. */
export interface AirwarPhase {
  hp: number;
  attEffGroup: number;
  effLevel: number;
}

/** How enemies come. Times are in ms, speeds in ms a pixel. */
export class AirwarEnemyLineupTemplate extends Template {
  id = 0;
  /** Since the line-up before. */
  gap = 0;
  num = 0;
  /** 1 in columns, 2 in a line, 3 in a wave. */
  moveType = 0;
  moveParam: number[] = [];
  speed = 0;
  delay = 0;
  hp = 0;
  score = 0;
  /** They hold their fire so long. */
  attDelay = 0;
  attEff: AirwarPhase[] = [];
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

/** Effects that are fired together, by their types. */
export class AirwarEffectGroupTemplate extends Template {
  id = 0;
  effects: number[] = [];
}

/** What falls from enemies. */
export class AirwarAwardTemplate extends Template {
  static readonly WEAPON = 1;
  static readonly HEAL = 2;
  static readonly SHIELD = 3;

  id = 0;
  type = 0;
  /** Of a weapon its group of effects, of a shield its time. */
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
