export class GuInfoContext {
  constructor(readonly gu: any) {}
}
