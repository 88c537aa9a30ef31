/** By these a phone knows which pages its owner has looked at today. Most are those of events and offers. */
const PAGES = [
  'fishLogTime',
  'huntLogTime',
  'plantLogTime',
  'LOCAL_ACHIEVE_DAY_TIP',
  'LOCAL_BANK_ACTIVITY',
  'LOCAL_CIRCLE_MAKE_GIFT_TIP',
  'LOCAL_DELIVERY_GIFT_TIP',
  'LOCAL_ELF_TREASURE_LEVEL_TIP',
  'LOCAL_FESTIVAL_DUMPLING_TIP',
  'LOCAL_FISHER_DAILY_TIP',
  'LOCAL_GAME_CLUB_SIGN_TIP',
  'LOCAL_GU_TOWER_DAILY_TIP',
  'LOCAL_MAZE_SHOP_TIP',
  'LOCAL_MERGE_GIFT_TIP',
  'LOCAL_MONTH_CARD_DAY_TIP',
  'LOCAL_MOVIE_GIFT_TIP',
  'LOCAL_OPEN_RECHARGE',
  'LOCAL_PRIVILEGE_CARD_DAY_TIP',
  'LOCAL_RESONATR_ARENA_TIP',
  'LOCAL_SHOP_TIP',
  'LOCAL_VIP_LEVEL_GIFT_DAY_TIP',
  'LOCAL_WARRIOR_UP_BOSS_TIP',
  'TIPTIME_CLAN_FOREST_RED70010404',
  'TIPTIME_ELEMENT_POINT',
  'TIPTIME_FESTIVAL_SPECIAL_GIFT',
  'TIPTIME_MERGE_SWOP',
  'TIPTIME_OPEN_SWOP',
  'TIPTIME_REVEL_RANK2300101',
  'TIPTIME_REVEL_RANK2300102',
  'TIPTIME_REVEL_RANK2300103',
  'TIPTIME_REVEL_RANK2300104',
  'TIPTIME_SINGLE_RECHARGE',
  'TIPTIME_TOTAL_CONSUME',
  'TIPTIME_TOTAL_LOGIN',
  'TIPTIME_TOTAL_RECHARGE',
];

/** Who plays every day has looked at them all. A phone that has been played on knows better. */
export function lookAtAll(phone: Pick<Storage, 'getItem' | 'setItem'>, now: number): void {
  for (const page of PAGES) if (phone.getItem(page) === null) phone.setItem(page, String(now));
}
