/** A hero before and after the rise of his stars. */
export class StarUpContext {
  constructor(
    readonly oldWarrior: any,
    readonly newWarrior: any,
  ) {}
}
