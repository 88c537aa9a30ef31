import { at, between, type Drawing, pick, random } from './draw';
import { isMotif, type Motif, motif, type ObjectName, objects } from './object';
import { plaque } from './signs';

/** What a name tells about a thing. The first that fits wins, so the special stand before the general. */
const meanings: [words: RegExp, object: ObjectName][] = [
  [/券|票/, 'ticket'],
  [/令|牌|符/, 'token'],
  [/銅錢|錢幣/, 'coin'],
  [/銀/, 'silver'],
  [/元寶|金錠|黃金|金條/, 'ingot'],
  [/寶箱|箱|匣/, 'chest'],
  [/禮|盒|福袋包/, 'box'],
  [/囊|袋|包/, 'pouch'],
  [/鑰/, 'key'],
  [/圖|輿/, 'map'],
  [/經驗|秘籍|書|訣|譜|經|冊|集/, 'book'],
  [/卷|帖|契|詔/, 'scroll'],
  [/信|函|箋/, 'letter'],
  [/丹|丸/, 'pill'],
  [/露|液|藥|漿|水/, 'vial'],
  [/草|葉|參|藤|艾/, 'herb'],
  [/菇|芝/, 'mushroom'],
  [/花|蓮|梅|蘭|菊/, 'flower'],
  [/酒|釀|壇/, 'jar'],
  [/葫蘆/, 'gourd'],
  [/茶/, 'tea'],
  [/麵|飯|粥|湯|食|羹|餃/, 'bowl'],
  [/月餅|糕|餅/, 'mooncake'],
  [/肉|腿/, 'meat'],
  [/桃|果|杏|李/, 'peach'],
  [/魚|鯉|鰱|蝦|蟹/, 'fish'],
  [/釣|竿|鉤|餌/, 'hook'],
  [/蠱|蟲|蠶|蠍|蛛/, 'beetle'],
  [/蛋|卵/, 'egg'],
  [/羽|翎/, 'feather'],
  [/牙|骨|角|爪/, 'fang'],
  [/貝|螺/, 'shell'],
  [/槍|矛|戟/, 'spear'],
  [/弓|箭|弩/, 'bow'],
  [/劍|刀|刃|兵/, 'sword'],
  [/扇/, 'fan'],
  [/傘/, 'umbrella'],
  [/琴|箏/, 'zither'],
  [/笛|簫/, 'flute'],
  [/鼓/, 'drum'],
  [/鈴|鐘/, 'bell'],
  [/燈/, 'lantern'],
  [/燭/, 'candle'],
  [/香|爐/, 'censer'],
  [/煙花|爆竹|煙火/, 'firework'],
  [/冠|盔|帽/, 'helm'],
  [/衣|袍|甲|裳/, 'robe'],
  [/靴|鞋|履/, 'boots'],
  [/戒|環/, 'ring'],
  [/鏈|墜|佩/, 'necklace'],
  [/盾/, 'shield'],
  [/布|綢|絲|緞|錦/, 'silk'],
  [/木|柴/, 'wood'],
  [/鎬/, 'pick'],
  [/錘/, 'hammer'],
  [/礦|鐵|銅|金屬/, 'ore'],
  [/玉|璧|珏/, 'jade'],
  [/珠/, 'orb'],
  [/印|璽/, 'seal'],
  [/魂|魄|晶|石/, 'stone'],
  [/碎片|殘/, 'shard'],
  [/旗/, 'flag'],
  [/面具|面/, 'mask'],
  [/棋|子/, 'chess'],
  [/骰/, 'dice'],
  [/心|情|好感/, 'heart'],
  [/火|焰/, 'fire'],
  [/雷|電/, 'bolt'],
  [/沙|時/, 'hourglass'],
  [/喇叭|號角/, 'horn'],
  [/體力|活力|精力/, 'bowl'],
  [/星/, 'star'],
];

/** Icons of the sheets that have another name than the thing that they show. */
const icons: Record<string, ObjectName> = { exp: 'book', strength: 'bowl', gold: 'ingot', money: 'coin', box: 'box' };

const common: ObjectName[] = ['pouch', 'stone', 'herb', 'scroll', 'vial', 'token', 'ore', 'jade', 'book', 'box'];

/** The thing that suits an item, from its icon's name, its own name, or at worst its id. */
export function thingOf(id: string | number, name = '', icon = ''): Motif {
  if (isMotif(icon)) return icon;
  if (icon in icons) return icons[icon];
  const base = name.replace(/碎片$/, '');
  return meanings.find(([words]) => words.test(base))?.[1] ?? pick(random(`item${icon || id}`), common);
}

/** Beside a number, an icon is as high as the text and has no room for a second thing. */
const SMALL = 48;

function shown(id: string | number, name: string, icon: string, size: number): string {
  if (icon === 'plaque') return plaque(name.split(/[：（]/)[1]);
  const thing = thingOf(id, name, icon);
  return size < SMALL ? objects[thing.split('+')[0] as ObjectName] : motif(thing);
}

/** An item without its frame. Pieces of something show a corner of it. */
export function item(id: string | number, name: string, icon: string, size = 96): Drawing {
  const thing = shown(id, name, icon, size);
  const r = random(`turn${id}`);
  const scale = size / 74;
  const piece = name.endsWith('碎片') || name.includes('殘片');
  const body = piece ? at(0, 0, thing, 0.86) + at(-17, 17, objects.shard, 0.52) : at(0, 0, thing, 1, between(r, -4, 4));
  return { width: size, height: size, body: at(size / 2, size / 2, body, scale) };
}
