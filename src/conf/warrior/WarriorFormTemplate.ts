import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { WarriorTemplate } from './WarriorTemplate';
import type { WarriorStarLevelTemplate } from './warrior';

/** The first number is for level 1, the second what each further level adds. */
function atLevel([first = 0, step = 0]: number[], level: number): number {
  return first + step * (level - 1);
}

/** One form of a hero, with its own looks, quality and skills. */
export class WarriorFormTemplate extends Template {
  id = 0;
  warriorId = 0;
  name = '';
  /** Names its talents. */
  type = 0;
  elementType = 0;
  /** Its race. */
  unit = 0;
  typeIcon = '';
  fragment = 0;
  /** The items that it is made of, and that unlocks it. */
  card = 0;
  initColor = 0;
  initStar = 0;
  /** Above 0: a legend. */
  initGrade = 0;
  actualAssets = 0;
  /** It can train in the inn, and this clip shows where it strikes the stake. */
  train = false;
  trainEffect = '';
  magic = false;
  /** The four that its talent levels raise in turn. */
  talentSkills: number[] = [];
  /** Those that awaken with it. */
  awakenSkills: number[] = [];
  /** Main attributes at level 1, and what each level adds. */
  wu: number[] = [];
  ling: number[] = [];
  su: number[] = [];
  fang: number[] = [];
  yun: number[] = [];

  static getWarriorByFragment(itemId: number): WarriorFormTemplate | null {
    return GameConfig.getGroup('warriorForm', 'fragment', itemId)[0] ?? null;
  }

  getWarriorTemplate(): WarriorTemplate {
    return GameConfig.getWarriorTemplate(this.warriorId)!;
  }

  getStarLevelTemplate(): WarriorStarLevelTemplate {
    return GameConfig.getWarriorStarLevelTemplate(this.initStar)!;
  }

  /** It strikes with magic. */
  isMagWarrior(): boolean {
    return this.magic;
  }

  getTotalLevelWu(level: number): number {
    return atLevel(this.wu, level);
  }

  getTotalLevelLing(level: number): number {
    return atLevel(this.ling, level);
  }

  getTotalLevelSu(level: number): number {
    return atLevel(this.su, level);
  }

  getTotalLevelFang(level: number): number {
    return atLevel(this.fang, level);
  }

  getTotalLevelYun(level: number): number {
    return atLevel(this.yun, level);
  }
}
