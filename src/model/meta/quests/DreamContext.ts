/** The dream whose stages a screen shows. */
export class DreamContext {
  /** Opens a screen of the dreams with the awards over it. */
  static readonly WITH_AWARDS = 1;

  constructor(
    readonly templateId: number,
    readonly subType = 0,
  ) {}
}
