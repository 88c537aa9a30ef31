import type { List, View } from '@/engine';

/** What a note takes that there are none. */
const LEAST = 310;

/**
 * Makes a popup only as high as the rows of its list, which keeps to its top and its foot. `most` is the popup's full height.
 * Call it after each new `array`.
 */
export function fitToRows(popup: View, list: List, most: number): void {
  const around = popup.height - list.height;
  popup.height = Math.min(most, around + Math.max(LEAST, list.length * list.cellHeight));
}
