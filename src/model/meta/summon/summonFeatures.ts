// The hub of summoning and what lies in it.
export const SUMMON_FEATURE = 5008;
export const NEW_FEATURE = 500801;
/** The tab with the two pools below. */
export const DEFAULT_FEATURE = 500802;
export const RELATION_FEATURE = 50080201;
export const COMMON_FEATURE = 50080202;
export const CARRY_FEATURE = 500803;
export const MEET_FEATURE = 500804;
