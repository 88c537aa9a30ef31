/*
 * Lays out the dumpling tables and the reward a guest gives for being served. The tables hang
 * together by id: each recipe lists the ids of its materials, and a guest's likes are recipe ids.
 * They are built once, when the module loads.
 */
import type { Goods } from '../../game/sheet';
import { copper, flowers, goods, jade } from './goods';

/**
 * The type is the hundreds part of the id: 101 gives 1, 203 gives 2, 302 gives 3. A dumpling needs
 * one material of each type, so a new material's id decides where it may go.
 */
const material = (id: number, name: string, color: number, desc: string) => ({
  id,
  name,
  color,
  type: Math.floor(id / 100),
  desc,
});

export const materials = [
  material(101, '豬肉', 2, '三分肥，七分瘦，剁足一刻鐘。'),
  material(102, '蝦仁', 3, '整隻包進去，咬到的時候會響。'),
  material(103, '蟹肉', 4, '拆一隻蟹要半個時辰，吃完只要一口。'),
  material(201, '白菜', 2, '霜打過的才甜。'),
  material(202, '韭菜', 2, '頭一茬最香，隔壁也知道你吃了。'),
  material(203, '香菇', 3, '泡香菇的水別倒。'),
  material(301, '水煮', 2, '三次點水，浮起來就好。'),
  material(302, '香煎', 3, '底下金黃，上頭還是軟的。'),
];

export const SKINS = 34000015;
/** Whatever follows no recipe. */
export const PLAIN_DUMPLING = 23010007;

/**
 * Each recipe shows a cost of ten skins.
 */
const recipe = (id: number, ...parts: number[]) => ({ id, materials: parts, consumeItem: goods(SKINS, 10) });

export const dumplingRecipes = [
  recipe(23010001, 101, 201, 301),
  recipe(23010002, 102, 202, 301),
  recipe(23010003, 103, 203, 301),
  recipe(23010004, 101, 202, 302),
  recipe(23010005, 102, 201, 302),
  recipe(23010006, 103, 203, 302),
];

/** Who waits in the market: for anybody but the second, it matters what he gets. */
export const guests = [
  { id: 10040001, day: 1, color: 3, type: 1, likes: [23010001, 23010004] },
  { id: 10040002, day: 2, color: 2, type: 2, likes: [] as number[] },
  { id: 10040003, day: 3, color: 4, type: 1, likes: [23010002, 23010005] },
  { id: 10040004, day: 5, color: 5, type: 1, likes: [23010003, 23010006] },
].map((guest) => ({ ...guest, dialogues: [1, 2, 3].map((i) => guest.id * 100 + i) }));

/**
 * A guest who gets something else still pays, only less and without jade.
 */
export const thanksFor = (isLiked: boolean): Goods[] =>
  isLiked ? [jade(60), flowers(30), copper(10_000)] : [flowers(10), copper(5000)];
