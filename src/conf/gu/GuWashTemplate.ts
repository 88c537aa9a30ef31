import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A band of washed attributes. `type`: 2 for a mutated gu, 1 for any other. */
export class GuWashTemplate extends Template {
  id = 0;
  color = 0;
  type = 0;
  level = 0;
  bgColor = 0;
  section: { floor: number; ceil: number } = { floor: 0, ceil: 0 };

  /** The band that a rate in percent falls in. The top one has no end, whatever the sheet says. */
  static getTemplateByNum(color: number, type: number, level: number, rate: number): GuWashTemplate | null {
    const reached = bandsOf(color, type, level).filter(({ section }) => rate >= section.floor);
    return reached.sort((a, b) => b.section.floor - a.section.floor)[0] ?? null;
  }

  /** The highest band. */
  static getTopTemplate(color: number, type: number, level: number): GuWashTemplate | null {
    return GuWashTemplate.getTemplateByNum(color, type, level, Number.POSITIVE_INFINITY);
  }
}

const bandsOf = (color: number, type: number, level: number) =>
  GameConfig.getGroup('guWash', 'color', color).filter((band) => band.type === type && band.level === level);
