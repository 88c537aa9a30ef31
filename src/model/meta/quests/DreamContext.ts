/** The dream whose stages a screen shows. */
export class DreamContext {
  constructor(readonly templateId: number) {}
}
