export class FavorInfoContext {
  constructor(readonly favorNpc: any) {}
}
