const LEVEL = 104;
const BUTTON = 140;
const FREE = 132;
const PADDING = 12;

/** Where the columns of a pass begin and how wide they are, for its rows and its head alike. */
export function passColumns(width: number, hasButton: boolean) {
  const paid = LEVEL + FREE;
  return {
    level: { x: 0, width: LEVEL },
    free: { x: LEVEL, width: FREE },
    paid: { x: paid, width: width - paid - PADDING - (hasButton ? BUTTON : 0) },
  };
}
