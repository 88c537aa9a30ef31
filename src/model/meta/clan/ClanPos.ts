/** The positions in a clan. Whoever has no clan counts as a member. */
export const ClanPos = { MEMBER: 1, ELITE: 2, ELDER: 3, LEADER: 4 } as const;
