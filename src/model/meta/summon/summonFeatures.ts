// The hub of summoning and what lies in it.
export const SUMMON_FEATURE = 5008;
export const NEW_FEATURE = 500801;
export const COMMON_FEATURE = 50080202;
export const CARRY_FEATURE = 500803;
