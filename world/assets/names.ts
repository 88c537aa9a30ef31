/** What the sheets know about a picture: pictures of things follow their names. */

import type { Drawing } from '../art/draw';
import { at, pick, random } from '../art/draw';
import { item, thingOf } from '../art/item';
import { type ObjectName, objects } from '../art/object';
import { type SkillKind, skill } from '../art/skill';
import { type Element, elements } from '../art/tokens';
import { row, sheets } from '../sheets';

/** The row whose column has the value, in sheets that are found by something else. */
const rowWith = (sheet: string, column: string, value: string): Record<string, any> | undefined =>
  sheets.get(sheet)?.rows.find((r) => String(r[column]) === value);
export const nameOf = (sheet: string, id: string): string => row<any>(sheet, Number(id))?.name ?? '';

export function itemIcon(id: string, size: number): Drawing {
  const { name = '', icon = '' } = row('item', Number(id)) ?? {};
  return item(id, name, icon, size);
}

/** Features by their Chinese names. */
const features: [name: RegExp, thing: ObjectName][] = [
  [/客棧|酒/, 'bowl'],
  [/主角|角色|帳號/, 'person'],
  [/夥伴|陣容|競技|決|戰|武|擂/, 'swords'],
  [/背|囊|商|市|兌換/, 'pouch'],
  [/盟|殿/, 'hall'],
  [/蠱/, 'beetle'],
  [/任務|江湖|劇情|章/, 'scroll'],
  [/試煉|塔|迷宮/, 'flag'],
  [/信|郵/, 'letter'],
  [/節|燈|活動|狂歡/, 'lantern'],
  [/禮|福利|獎|登入/, 'box'],
  [/儲值|消費|貴賓|特權/, 'ingot'],
  [/釣|魚/, 'fish'],
  [/妖|魔|首領|魘/, 'mask'],
  [/圖鑑|收藏|書/, 'book'],
  [/神兵|劍|裝備/, 'sword'],
  [/排行|榜/, 'crown'],
  [/聊天|好友/, 'chat'],
  [/設定/, 'gear'],
  [/地圖|世界|場景/, 'map'],
];
export function featureIcon(id: string, size = 88): Drawing {
  const name = nameOf('feature', id);
  const thing = features.find(([words]) => words.test(name))?.[1] ?? thingOf(id, name);
  return { width: size, height: size, body: at(size / 2, size / 2, objects[thing], size / 76) };
}

/** Characters that say what a skill does, the telling ones first. */
const telling = '斬焰霜雷護療毒縛劍刀風火冰血魂影破殺怒嘯舞針掌拳指箭陣盾靈咒醉夢蝕裂崩雨雪月日星';
export function skillIcon(icon: string, kind?: SkillKind, size = 80): Drawing {
  const found = rowWith('skill', 'icon', icon) ?? row<any>('skill', Number(icon)) ?? {};
  const name: string = found.name ?? '';
  const glyph = [...name].find((c) => telling.includes(c)) ?? name[0] ?? pick(random(`glyph${icon}`), [...telling]);
  const element: Element = elements[(found.element ?? 0) - 1] ?? pick(random(`element${icon}`), elements);
  const passive = found.passive || found.type === 2;
  return {
    width: size,
    height: size,
    body: at(size / 2, size / 2, skill(glyph, element, kind ?? (passive ? 'passive' : 'active')), size / 78),
  };
}
