import type { FavorNpc } from './FavorNpc';

export class FavorInfoContext {
  constructor(readonly favorNpc: FavorNpc) {}
}
