import { Template } from '@/conf/Template';

/** The mark of a tier. */
export class DevilStoneFactorTemplate extends Template {
  color = 0;
  mixLevel = 0;
  /** Names its picture. */
  level = 0;
}
