/** A draw of the day from the fortune cat; its id says the how many-eth. */
export interface FortuneCatData {
  id: number;
  /** NT$ that have to be paid today. */
  recharge: number;
  /** Jade that it costs, and what may come back. */
  consume: number;
  minAward: number;
  maxAward: number;
}
