import { Sprite } from './Sprite';

/** A container with a fixed depth: layers that lie side by side keep the order of their depths, whoever comes first. */
export class SpriteLayer extends Sprite {
  constructor(readonly depth: number) {
    super();
  }

  protected override placeAmong(siblings: readonly Sprite[], wanted: number): number {
    let first = 0;
    for (let i = 0; i < siblings.length; i++) {
      const other = siblings[i];
      if (!(other instanceof SpriteLayer)) continue;
      if (other.depth > this.depth) return Math.max(first, Math.min(wanted, i));
      first = i + 1;
    }
    return Math.max(first, wanted);
  }
}
