/** The people of the story, as every picture shows them. */
import type { Look } from './look';

const [FAIR, WARM, TANNED, DARK] = ['#F8E3C9', '#F3D7B6', '#E3BC94', '#C98F62'];
const [BLACK, BROWN, GREY, WHITE] = ['#20232D', '#5A3B28', '#8E8F92', '#EDEAE0'];

const usual: Look = {
  robe: 0,
  hair: 'long',
  face: 'calm',
  weapon: 'none',
  hairColor: BLACK,
  skin: WARM,
  dress: 'long',
  scarf: false,
  fringe: false,
};

type Line = [look: Partial<Look>, ...forms: Partial<Look>[]];

/** One line each, with what changes in his further forms. Their figures follow one another. */
const heroes: Line[] = [
  // 主角
  [
    { hair: 'band', face: 'steady', weapon: 'sword', robe: 4, dress: 'short', scarf: true, fringe: true },
    { robe: 0, dress: 'long', accent: '#3D8FB8' },
    { robe: 6, dress: 'armour', accent: '#DDB973' },
  ],
  // 阿蒲
  [{ hair: 'buns', face: 'gentle', robe: 2, scarf: true, fringe: true }],
  // 石七
  [{ hair: 'kerchief', face: 'rough', robe: 17, dress: 'short', skin: TANNED, size: 1.06 }],
  // 老刀
  [{ hair: 'patch', face: 'stern', beard: 'goatee', robe: 16, dress: 'short', hairColor: GREY, weapon: 'saber' }],
  // 鵝帳房
  [{ hair: 'goose', face: 'sly', beard: 'moustache', robe: 5, weapon: 'brush' }],
  // 秤伯
  [{ hair: 'knot', face: 'elder', robe: 0, hairColor: '#DAD6CB', weapon: 'staff' }],
  // 柳三更
  [{ hair: 'night', face: 'stern', robe: 6, dress: 'short', weapon: 'saber', skin: FAIR }],
  // 白鷺生
  [{ hair: 'egret', face: 'steady', robe: 10, hairColor: WHITE, skin: FAIR, weapon: 'fan', fringe: true }],
  // 青螺
  [{ hair: 'shell', face: 'gentle', robe: 7, hairColor: '#3E8C84', skin: FAIR, weapon: 'staff', sky: 'water' }],
  // 樵隱
  [
    {
      hair: 'twig',
      face: 'steady',
      beard: 'full',
      robe: 11,
      dress: 'short',
      hairColor: '#7B5233',
      skin: TANNED,
      size: 1.06,
    },
  ],
  // 鐵梨
  [{ hair: 'iron', face: 'proud', robe: 1, dress: 'armour', hairColor: '#7A3426', skin: DARK }],
  // 沈無聲
  [{ hair: 'bound', face: 'steady', robe: 0, skin: FAIR, weapon: 'fan' }],
  // 燈娘
  [{ hair: 'lanterns', face: 'gentle', robe: 15, hairColor: BROWN, weapon: 'staff', fringe: true, sky: 'night' }],
  // 紙衣
  [{ hair: 'cutout', face: 'gentle', robe: 5, skin: '#FFFDF6', weapon: 'saber', sky: 'night' }],
  // 裴長風
  [{ hair: 'helmet', face: 'stern', robe: 1, dress: 'armour', weapon: 'spear', scarf: true }],
  // 胡不語
  [{ hair: 'bald', face: 'stern', beard: 'full', robe: 4, dress: 'short', skin: TANNED, size: 1.1 }],
  // 葉下珠
  [{ hair: 'leaf', face: 'gentle', robe: 11, hairColor: BROWN, weapon: 'staff' }],
  // 燕歸遲
  [{ hair: 'swallow', face: 'steady', robe: 8, hairColor: '#2B3F6B', dress: 'short', weapon: 'spear', fringe: true }],
  // 半卷
  [{ hair: 'scholar', face: 'calm', robe: 12, hairColor: BROWN, weapon: 'brush', sky: 'water' }],
  // 渡鴉
  [
    {
      hair: 'raven',
      face: 'sly',
      robe: 8,
      eyes: '#FFD65A',
      skin: '#D8C9BE',
      dress: 'short',
      weapon: 'saber',
      sky: 'night',
      cape: ['#262A38', '#6B79A0'],
    },
  ],
  // 蓑衣客
  [
    {
      hair: 'angler',
      face: 'stern',
      beard: 'goatee',
      robe: 7,
      dress: 'short',
      skin: TANNED,
      weapon: 'spear',
      cape: ['#C79A50', '#7D5626'],
    },
  ],
  // 墨君
  [
    { hair: 'horns', face: 'sly', robe: 6, eyes: '#FFD65A', skin: '#C3CBD6', weapon: 'brush', sky: 'night' },
    { robe: 0, hairColor: '#1E3B63' },
  ],
  // 霜娘子
  [
    {
      hair: 'ice',
      face: 'proud',
      robe: 10,
      hairColor: '#D6E9F2',
      skin: '#F7F2F0',
      eyes: '#5FA3DA',
      weapon: 'fan',
      sky: 'night',
    },
    { robe: 15, accent: '#F5A078' },
  ],
  // 藺千山
  [
    {
      hair: 'mane',
      face: 'stern',
      beard: 'full',
      robe: 12,
      dress: 'armour',
      hairColor: '#8A4322',
      skin: TANNED,
      weapon: 'spear',
      size: 1.12,
    },
    { robe: 1, accent: '#DCE2E6' },
  ],
  // 朱砂
  [
    {
      hair: 'cinnabar',
      face: 'gentle',
      robe: 5,
      hairColor: '#C5341E',
      skin: '#FBEFE2',
      weapon: 'brush',
      fringe: true,
      sky: 'water',
    },
  ],
  // 謝停雲
  [
    { hair: 'cloud', face: 'steady', beard: 'thin', robe: 13, skin: FAIR, weapon: 'sword' },
    { robe: 0, weapon: 'none' },
  ],
  // 九娘
  [
    {
      hair: 'fox',
      tails: '#DE7A2C',
      face: 'sly',
      robe: 1,
      hairColor: '#DE7A2C',
      skin: FAIR,
      eyes: '#F0B429',
      weapon: 'fan',
      fringe: true,
      sky: 'night',
    },
  ],
  // 厲青鋒
  [{ hair: 'hilts', face: 'stern', robe: 2, hairColor: '#2F5A54', dress: 'armour', weapon: 'sword' }],
  // 蓮生
  [{ hair: 'lotus', face: 'gentle', robe: 9, hairColor: '#4E7A5C', skin: FAIR, weapon: 'staff', sky: 'water' }],
  // 紅線
  [{ hair: 'loops', face: 'proud', robe: 1, skin: FAIR, weapon: 'none', fringe: true }],
  // 玄機
  [{ hair: 'orbit', face: 'steady', beard: 'thin', robe: 0, weapon: 'staff', skin: FAIR }, { robe: 6 }],
  // 霽山君
  [
    {
      hair: 'antlers',
      face: 'stern',
      robe: 13,
      hairColor: '#F4F6F7',
      skin: WARM,
      dress: 'armour',
      weapon: 'spear',
      size: 1.08,
      sky: 'water',
      cape: ['#FFFFFF', '#B9CAD6'],
    },
  ],
  // 長明
  [
    {
      hair: 'flame',
      face: 'steady',
      robe: 15,
      hairColor: '#E2562A',
      weapon: 'staff',
      skin: '#FBE3BF',
      eyes: '#E2562A',
      sky: 'night',
    },
    { robe: 1, hairColor: '#B53A25', accent: '#FFB04A' },
    { robe: 7, hairColor: '#4E8FD0', accent: '#CDEBFF' },
    { robe: 12, hairColor: '#8F4A2A', accent: '#FF9A4A' },
    { robe: 4, hairColor: '#F2B33A', accent: '#FFF6C8' },
  ],
  // 鶴歸
  [
    {
      hair: 'crane',
      face: 'steady',
      robe: 13,
      hairColor: WHITE,
      weapon: 'staff',
      skin: FAIR,
      cape: ['#FBFAF5', '#23262F'],
    },
  ],
  // 照影
  [{ hair: 'mirror', face: 'calm', robe: 14, hairColor: '#B9B0DC', skin: FAIR, weapon: 'sword', sky: 'water' }],
];

/** Whom one meets on the way. */
const passers: Line[] = [
  // 小滿
  [{ hair: 'tufts', face: 'bright', robe: 1, dress: 'short', size: 0.66 }],
  // 攔路客
  [{ hair: 'kerchief', face: 'veiled', robe: 16, dress: 'short', skin: TANNED, weapon: 'saber' }],
  // 賣燈梁姑
  [{ hair: 'braid', face: 'calm', robe: 15, hairColor: BROWN, skin: TANNED, fringe: true }],
  // 說書人
  [{ hair: 'cap', face: 'elder', robe: 12, hairColor: '#DAD6CB', weapon: 'fan' }],
  // 燈市夫人
  [{ hair: 'crown', face: 'proud', robe: 3, skin: FAIR }],
  // 守閘人
  [{ hair: 'hat', face: 'elder', robe: 17, dress: 'short', hairColor: '#DAD6CB', skin: TANNED, weapon: 'staff' }],
  // 行腳商
  [{ hair: 'cap', face: 'steady', beard: 'moustache', robe: 4, dress: 'short' }],
  // 沈三娘
  [{ hair: 'hood', face: 'sly', robe: 3, skin: FAIR, sky: 'night' }],
  // 收魚人
  [{ hair: 'hat', face: 'rough', robe: 7, dress: 'short', skin: TANNED }],
  // 獵戶
  [
    {
      hair: 'tail',
      face: 'rough',
      robe: 11,
      dress: 'short',
      skin: TANNED,
      weapon: 'spear',
      cape: ['#8A5A34', '#D9B98A'],
    },
  ],
  // 收糧人
  [{ hair: 'kerchief', face: 'steady', beard: 'full', robe: 4, dress: 'short', skin: DARK, size: 1.06 }],
  // 湯圓阿嫂
  [{ hair: 'kerchief', face: 'gentle', robe: 5, dress: 'short', skin: TANNED }],
  // 糖畫老劉
  [{ hair: 'hat', face: 'bright', beard: 'thin', robe: 9, dress: 'short', skin: TANNED }],
];

/** Heads that players wear. */
const guises: Line[] = [
  // 燈下客: himself
  [{ ...heroes[0][0], sky: 'night' }],
  // 江上客
  [{ hair: 'hat', face: 'steady', beard: 'thin', robe: 7, skin: TANNED, sky: 'water' }],
  // 山中客
  [{ hair: 'kerchief', face: 'steady', beard: 'full', robe: 11, hairColor: BROWN, skin: TANNED }],
  // 雪中客
  [{ hair: 'hood', face: 'gentle', robe: 10, skin: FAIR, sky: 'night' }],
  // 醉客
  [{ hair: 'knot', face: 'rough', robe: 6, hairColor: BROWN, skin: '#EDA58A' }],
  // 書生
  [{ hair: 'cap', face: 'calm', robe: 0, skin: FAIR }],
  // 俠女
  [{ hair: 'tail', face: 'proud', robe: 1, skin: FAIR, fringe: true }],
  // 道人
  [{ hair: 'crown', face: 'elder', robe: 3, hairColor: '#DAD6CB', sky: 'water' }],
];

const numbered = (first: number, lines: Line[]) =>
  lines
    .flatMap(([look, ...forms]) => [{}, ...forms].map((form): Look => ({ ...usual, ...look, ...form })))
    .map((look, i): [string, Look] => [String(first + i), look]);

export const cast = new Map<string, Look>([
  ...numbered(110101, [...heroes, ...passers]),
  ...numbered(31910001, guises),
]);
