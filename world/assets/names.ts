/** What the sheets know about a picture: pictures of things follow their names. */

import type { Drawing } from '../art/draw';
import { at, circle, pick, random, wash } from '../art/draw';
import { item, thingOf } from '../art/item';
import { type ObjectName, objects } from '../art/object';
import { likeness, whole } from '../art/portrait';
import { type SkillKind, skill } from '../art/skill';
import { type Element, elements, gold, lacquer } from '../art/tokens';
import { row, sheets } from '../sheets';

/** The row whose column has the value, in sheets that are found by something else. */
export const rowWith = (sheet: string, column: string, value: string): Record<string, any> | undefined =>
  sheets.get(sheet)?.rows.find((r) => String(r[column]) === value);
export const nameOf = (sheet: string, id: string): string => row<any>(sheet, Number(id))?.name ?? '';

export function itemIcon(id: string, size: number): Drawing {
  const creature = row('elf', Number(id))?.assets ?? rowWith('gu', 'card', id)?.assetsId;
  if (creature) return whole(String(creature), size);
  const piece = rowWith('warriorForm', 'fragment', id);
  const form =
    piece ?? rowWith('warriorForm', 'card', id) ?? row('warriorForm', rowWith('warrior', 'card', id)?.initForm);
  if (form && Number(id)) return likeness(String(form.actualAssets), size, !!piece);
  const { name = '', icon = '' } = row('item', Number(id)) ?? {};
  return item(id, name, icon, size);
}

/** Features by their Chinese names. */
const features: [name: RegExp, thing: ObjectName][] = [
  [/夢境預覽/, 'hourglass'],
  // These stand side by side on the main screen, so that no two may look alike
  [/^成就$/, 'token'],
  [/^貴賓$/, 'ingot'],
  [/^貴賓通行證$/, 'necklace'],
  [/^章節$/, 'fan'],
  [/^召喚$/, 'censer'],
  [/^古董收藏$/, 'shard'],
  [/^公眾號$/, 'bell'],
  [/^商店$/, 'silk'],
  [/^錢莊$/, 'silver'],
  [/^藏寶圖$/, 'shell'],
  [/^(七日|節慶)登入$/, 'candle'],
  [/^三才縱橫$/, 'spear'],
  [/^開服儲值$/, 'horn'],
  [/^限時累儲$/, 'bolt'],
  [/回顧/, 'book'],
  [/迷宮/, 'key'],
  [/行業/, 'hammer'],
  [/主角|角色|帳號|跑堂|客人|成員|人物|職業|頭像/, 'person'],
  [/料理|食|外送|宴席|餃子|餵養|客棧|酒/, 'bowl'],
  [/夢|雪人/, 'cloud'],
  [/問|競猜|客服/, 'question'],
  [/拼圖|消消|一筆|幻境/, 'chess'],
  [/首領|妖|魔|傷害|討伐|擊殺/, 'mask'],
  [/蠱/, 'beetle'],
  [/釣|魚|漁/, 'fish'],
  [/獵/, 'bow'],
  [/資源/, 'chest'],
  [/農|作物|樹/, 'herb'],
  [/礦|磚/, 'pick'],
  [/鍛造|強化|神鑄|鐵/, 'hammer'],
  [/分解|融煉|回收|洗煉|洗髓/, 'fire'],
  [/抽獎|翻牌|招財|抽籤|數字|輪盤/, 'dice'],
  [/月卡|特權卡|券|禮包碼/, 'ticket'],
  [/基金|錢|特惠|直購|收益/, 'coin'],
  [/儲|消費/, 'ingot'],
  [/貴賓|稱號|成就|排行|榜|段位|巔峰/, 'crown'],
  [/禮|福利|獎|登入|信物/, 'box'],
  [/商|市|兌換|店/, 'pouch'],
  [/節慶|燈|活動|狂歡/, 'lantern'],
  [/好友/, 'heart'],
  [/分享|聊天|遊戲圈/, 'chat'],
  [/信|郵|公告|公眾號|預告|版本/, 'letter'],
  [/仙音/, 'zither'],
  [/傢俱|服飾|外觀|穿裝|裝扮/, 'robe'],
  [/升星|覺醒|成長|星/, 'star'],
  [/共鳴|靈氣|屬性|五靈|元素|陣位/, 'orb'],
  [/修煉|歷練|天賦|化靈|培育|養成/, 'censer'],
  [/^裝備$/, 'helm'],
  [/神兵|劍|裝備/, 'sword'],
  [/夥伴|陣容|競技|決|戰|武|擂|招募|召喚|邂逅/, 'swords'],
  [/背|囊|倉庫/, 'pouch'],
  [/盟|殿|臺|塔|樓|屋/, 'hall'],
  [/賽|試煉|迷宮|目標/, 'flag'],
  [/尋|遊|地圖|世界|場景|探|藏寶/, 'map'],
  [/技能|圖鑑|收藏|書|連鎖|協戰/, 'book'],
  [/好感|情緣|心/, 'heart'],
  [/任務|江湖|劇情|章|劇|紀錄/, 'scroll'],
  [/設定|脫離|加到/, 'gear'],
  [/限時|時段|閒置|跳過/, 'hourglass'],
];
export const featureThing = (id: string, name: string): ObjectName =>
  features.find(([words]) => words.test(name))?.[1] ?? thingOf(id, name);

export function featureIcon(id: string, size = 88): Drawing {
  const thing = featureThing(id, nameOf('feature', id));
  return { width: size, height: size, body: at(size / 2, size / 2, objects[thing], size / 76) };
}

/** Prompts lie on lacquer, so that they differ from the buttons that are always there. */
export function promptIcon(id: string, size = 64): Drawing {
  const r = size / 2;
  const ground = circle(
    r,
    r,
    r - 2,
    wash([0, lacquer[500]], [1, lacquer[900]]),
    `stroke="${gold[300]}" stroke-width="3"`,
  );
  return { width: size, height: size, body: ground + at(size * 0.12, size * 0.12, featureIcon(id, size).body, 0.76) };
}

/** Characters that say what a skill does, the telling ones first. */
const telling = '斬焰霜雷護療毒縛劍刀風火冰血魂影破殺怒嘯舞針掌拳指箭陣盾靈咒醉夢蝕裂崩雨雪月日星';
export function skillIcon(icon: string, kind?: SkillKind, size = 80): Drawing {
  const found = rowWith('skill', 'icon', icon) ?? row<any>('skill', Number(icon)) ?? {};
  const name: string = found.name ?? '';
  const glyph = [...name].find((c) => telling.includes(c)) ?? name[0] ?? pick(random(`glyph${icon}`), [...telling]);
  const element: Element = elements[(found.element ?? 0) - 1] ?? pick(random(`element${icon}`), elements);
  const passive = found.passive || found.type === 2 || found.type === 21;
  return {
    width: size,
    height: size,
    body: at(
      size / 2,
      size / 2,
      skill(glyph, element, kind ?? (found.heji ? 'team' : passive ? 'passive' : 'active')),
      size / 78,
    ),
  };
}

/** The quality of whoever has these looks; without a row each has one of his own. */
export function gradeOf(assets: string): number {
  const found = rowWith('warriorForm', 'actualAssets', assets) ?? rowWith('warrior', 'assets', assets);
  return found?.initColor ? found.initColor - 1 : 2 + Math.floor(random(`grade${assets}`)() * 5);
}
