import type { Warrior } from './Warrior';

/** A hero before and after the rise of his stars. */
export class StarUpContext {
  constructor(
    readonly oldWarrior: Warrior,
    readonly newWarrior: Warrior,
  ) {}
}
