import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

const UNKNOWN = '#FFFFFF';

/** A quality: its name and the colours in which names of that quality stand. */
export class ColorTemplate extends Template {
  id = 0;
  name = '';
  /** On dark ground. */
  hexColor = UNKNOWN;
  /** On paper. */
  brightHexColor = UNKNOWN;
  borderColor = UNKNOWN;
  talentFactor = 1;

  static getName(color: number): string {
    return GameConfig.getColorTemplate(color)?.name ?? '';
  }

  static getHexColor(color: number): string {
    return GameConfig.getColorTemplate(color)?.hexColor ?? UNKNOWN;
  }

  static getHexColorInBright(color: number): string {
    return GameConfig.getColorTemplate(color)?.brightHexColor ?? UNKNOWN;
  }
}
