/** Rules that several screens show. Those of one screen stand in its file. */
export const RuleId = {
  FURNITURE: 1105,
  CLAN_FOREST: 1308,
  ELF_FORMATION: 3801,
  FESTIVAL_BEAST: 6914,
  ELEMENT_TOWER: 7807,
  PET_RACE: 8501,
} as const;
