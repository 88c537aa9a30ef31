import { Image } from '@/engine';
import { PodiumStand } from './PodiumStand';
import type { Ranked } from './Ranked';

const HEIGHT = 392;
const RIM = 8;
const GAP = 4;
/** From the left: the best stands highest, in the middle. */
const STANDS = [
  { place: 2, height: 122 },
  { place: 1, height: 152 },
  { place: 3, height: 104 },
];

/** The three best before the sun. A tap on a player opens his preview. */
export class Podium extends Image {
  readonly stands: readonly PodiumStand[];

  /** `picture`: another landscape; with '' the stands are alone. */
  constructor(width = 632, picture = 'ui/bg/result_podium.png') {
    super(picture);
    this.size(width, HEIGHT);
    const each = Math.floor((width - 2 * RIM - 2 * GAP) / STANDS.length);
    this.stands = STANDS.map(({ place, height }, i) =>
      this.addChild(new PodiumStand(place, each, height)).pos(RIM + i * (each + GAP), HEIGHT - RIM - height),
    );
    for (const stand of this.stands) stand.setData(undefined);
  }

  /** The first, the second and the third, in this order. A place without an entry is empty. */
  setData(best: readonly (Ranked | null | undefined)[]): void {
    for (const stand of this.stands) stand.setData(best[stand.place - 1] ?? null);
  }
}
