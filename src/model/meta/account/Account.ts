import { Updater } from '@/model/meta/Updater';

export enum AgeClass {
  UNKNOWN = 0,
  JUVENILE = 1,
  ADULT = 2,
}

/** How old the player is, as far as the server knows. */
export class Account extends Updater {
  /** Only accounts under the real-name rules are asked; all others count as adults. */
  ageClass = AgeClass.ADULT;

  isAdult(): boolean {
    return this.ageClass === AgeClass.ADULT;
  }

  isJuvenile(): boolean {
    return this.ageClass === AgeClass.JUVENILE;
  }

  isUnknown(): boolean {
    return this.ageClass === AgeClass.UNKNOWN;
  }
}
