/** Rows of the sound sheet: each move in a small game has its own. */
export const gameSounds = {
  pick: 9111,
  place: 9112,
  back: 9113,
  open: 9121,
  pair: 9122,
  miss: 9123,
  deal: 9124,
  stroke: 9131,
  deadEnd: 9132,
};
