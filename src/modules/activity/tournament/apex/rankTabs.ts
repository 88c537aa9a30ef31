/** The tabs of the preliminaries' popup: what the tiers bring, and the rank of the teams. */
export const [AWARDS, RANK] = [1, 2];
