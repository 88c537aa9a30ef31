/** The inn's own currency, and its experience, which is shown as an item and lies in no bag. */
export const INN_COPPER = 10100035;
export const INN_EXP = 10200002;
/** What a shout costs once the day's free ones are used up. */
export const YAOHE_ITEM = 34000001;

/** The only piece that makes jade. */
export const JADE_TREE = 100401;

export const InnFeature = {
  INN: 1002,
  INFO: 100205,
  INCOME: 10020501,
  STARS: 10020502,
  WAITERS: 10020503,
  FURNITURE: 100206,
  FURNITURE_LIST: 10020601,
  SKINS: 10020602,
  YAOHE: 100209,
  GUESTS: 100210,
  GUEST_LIST: 10021001,
  RECIPES: 10021002,
  RECIPE_UPGRADE: 1002100201,
  DRAW: 100211,
  TROUBLE: 100212,
  TAKEOUT: 100213,
  FEAST: 100214,
  AUTO_YAOHE: 100215,
  TRAIN: 100216,
  GU: 100217,
} as const;

/** Points of the inn's scene that the client knows by name. */
export const InnPoint = {
  PAY: 20019121,
  WAITERS: 20019122,
  MANAGER: 20019123,
  KITCHEN: 20019124,
  MAZE_VISITOR: 20019501,
  FESTIVAL_MERCHANT: 20019502,
  MERCHANT: 20019503,
  TILL: 20019504,
  FEAST_HOST: 20019505,
  TRAIN: 20019506,
  GU: 20019507,
} as const;

/** The category of those points of a table on which its chairs stand. */
export const CHAIR_CATEGORY = 100101;

/** Kinds of furniture of which there are several pieces. */
export const CATEGORY_NAMES: Record<number, string> = { 1001: '餐桌' };

/** The `pointType` of the people in the inn. */
export const InnRoleType = { WAITER: 10, GUEST: 11, MANAGER: 12, VISITOR: 14 } as const;

/** The kinds of income that wait to be collected. */
export const InnIncome = { COPPER: 1, JADE: 2 } as const;
