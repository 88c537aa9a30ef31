import type { WeaponForgeLevelTemplate } from '@/conf/weapon/WeaponForgeLevelTemplate';
import { Flagable } from '@/model/meta/Flagable';

/** A level of the smith with its award. */
export class WeaponForgeLevel extends Flagable {
  static readonly REACHED = 1;
  static readonly RECEIVED = 2;
  /** The experience that is still missing. */
  needExp = 0;

  constructor(private readonly template: WeaponForgeLevelTemplate) {
    super();
  }

  /** Its award waits. */
  get isDue(): boolean {
    return this.hasFlag(WeaponForgeLevel.REACHED) && !this.hasFlag(WeaponForgeLevel.RECEIVED);
  }

  getTemplate(): WeaponForgeLevelTemplate {
    return this.template;
  }

  getNeedExp(): number {
    return this.needExp;
  }
}
