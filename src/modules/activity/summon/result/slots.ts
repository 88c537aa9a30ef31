import { CARD } from './CardFace';

/** Where a card lies on the table, when it sets out and how long it flies. */
export interface Slot {
  x: number;
  y: number;
  scale: number;
  delay: number;
  ms: number;
}

const SCALE = 0.9;
const ROW = CARD.height * SCALE + 20;
const COLUMN = CARD.width * SCALE + 44;
const MIDDLE = { x: 360, y: 541 };
const STEP_MS = 120;
/** A further column begins so much sooner. */
const EARLY_MS = 40;
/** A card flies so much longer for each that will lie below it. */
const ROW_MS = 20;

/** Three columns, of three, four and three. */
const TEN_SLOTS: Slot[] = [3, 4, 3]
  .flatMap((rows, column) =>
    Array.from({ length: rows }, (_, row) => ({
      x: MIDDLE.x + (column - 1) * COLUMN,
      y: MIDDLE.y + (row - (rows - 1) / 2) * ROW,
      scale: SCALE,
      delay: column && !row ? -EARLY_MS : 0,
      ms: STEP_MS + (rows - 1 - row) * ROW_MS,
    })),
  )
  .map((slot, index) => ({ ...slot, delay: slot.delay + index * STEP_MS }));

const ONLY_SLOT: Slot = { ...MIDDLE, scale: 1.6, delay: 0, ms: STEP_MS };

/** Fewer than ten cards fill the first slots. */
export const slotsFor = (count: number): Slot[] => (count === 1 ? [ONLY_SLOT] : TEN_SLOTS.slice(0, count));
