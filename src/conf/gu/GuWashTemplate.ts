import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A band of washed attributes. */
export class GuWashTemplate extends Template {
  id = 0;
  color = 0;
  type = 0;
  level = 0;
  bgColor = 0;
  section: { floor: number; ceil: number } = { floor: 0, ceil: 0 };

  /** The band that a rate in percent falls in. */
  static getTemplateByNum(color: number, type: number, level: number, rate: number): GuWashTemplate | null {
    const bands = GameConfig.getGroup('guWash', 'color', color);
    return (
      bands.find((one) => {
        const { floor, ceil } = one.section;
        return one.type === type && one.level === level && rate >= floor && (rate < ceil || ceil < 0);
      }) ?? null
    );
  }
}
