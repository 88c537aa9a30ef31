import { Template } from '@/conf/Template';

/** A kind of bullets at one level, or a skill. */
export class AirwarEffectTemplate extends Template {
  /** Up to 7 the pattern in which the bullets fly; skills come after. */
  type = 0;
  /** Heroes' weapons go up from 1, enemies' are from 101 on. */
  level = 0;
  params: number[] = [];
  /** Between two volleys; of a skill the morale that it costs. */
  attGap = 0;
  scale = 1;
  /** The clip of a bullet. */
  att = '';
  /** In ms a pixel. */
  speed = 0;
  harm = 0;
  hurtEff = '';
  /** The clip of a skill. */
  skill = '';
  /** Width and height of what it touches. */
  attArea: number[] = [];

  /** `params` as the game counts with them: six whole numbers, however the sheet writes them. */
  getParams(): number[] {
    return [0, 1, 2, 3, 4, 5].map((i) => Math.trunc(this.params[i] ?? 0));
  }
}
