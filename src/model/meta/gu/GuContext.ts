/** Opens the gu screen on one of its tabs. */
export class GuContext {
  childType = 0;

  constructor(readonly featureId: number) {}
}
