import { ClientConfig } from '@/conf/ClientConfig';
import { Point } from '@/engine';

export const SLOTS = 5;

const TALLEST = 1580;
/** The rocks stand right and left by turns. */
const COLUMNS = [186, 534];
/** From the upper edge to the ground of the first rock, and from that of the last to the lower one, on the tallest stage. */
const [ABOVE, BELOW] = [280, 110];
const BARS = { top: 104, bottom: 110 };

/** The places shrink with the stage. */
export const placeScale = () => 1 + (0.15 / 300) * (ClientConfig.height - TALLEST);

/** The middle of the ground of a slot's rock. */
export function footOf(slot: number): Point {
  const scale = placeScale();
  const first = BARS.top + ABOVE * scale;
  const last = ClientConfig.height - BARS.bottom - BELOW * scale - 24;
  return new Point(COLUMNS[slot % 2], first + ((last - first) * (slot - 1)) / (SLOTS - 1));
}
