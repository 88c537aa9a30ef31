/** What the festival's kitchen knows. */
const fish = (id: number) => 220100000 + id;
export const seasoning = (id: number) => 220200000 + id;

/**
 * Ids follow the position, from 1, and the recipes count on it: a new name belongs at the end.
 */
export const seasonings = ['老薑', '青蔥', '香醋', '花椒', '豆豉', '黃酒'].map((name, i) => ({
  id: seasoning(i + 1),
  name,
}));

const recipe = (id: number, name: string, main: number, ...with_: number[]) => ({
  id,
  name,
  mainId: fish(main),
  selectIds: with_.map(seasoning),
});

export const recipes = [
  recipe(1, '糖醋紅封鯉', 21, 3, 1, 2),
  recipe(2, '豆豉年餘鰱', 22, 5, 1, 6),
  recipe(3, '椒香爆竹蝦', 23, 4, 2, 6),
  recipe(4, '薑醋元寶蟹', 24, 1, 3, 6),
  recipe(5, '酒醉紅封鯉', 21, 6, 4, 1),
  recipe(6, '麻辣年餘鰱', 22, 4, 5, 2),
];

export const [PLAIN, GOOD, PERFECT] = [3, 4, 5];
/**
 * The last digit is the colour, so it must stay below 10: recipe 2 at PERFECT gives 220300025.
 */
export const dishOf = (id: number, color: number) => 220300000 + id * 10 + color;
