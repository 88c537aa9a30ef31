import type { RowOf } from '../../../game/sheet';
import { sheet } from '../../../game/sheet';

const TREASURE = 10;
/** The hero walks from the one who gives the clue to the one who knows more. */
const WALKS = 1 | 2;
/** The map itself shows what was won. */
const SILENT_HAND = 8;

const [SCALE_MAN, WEAVER, GOOSE_CLERK, MILLER] = [10010002, 10010003, 10010004, 10080002];
export const [MAP_OTTER, HOLLOW_LAMP] = [10050042, 10080024];

const clue = (id: number, name: string, row: RowOf<'quests'>): RowOf<'quests'> => ({
  id,
  name,
  type: TREASURE,
  flags: SILENT_HAND,
  needNum: 1,
  items: [{ id: 10100011, num: 500 }],
  ...row,
});

/** Somebody has a clue, and somebody else knows what it means. */
const visit = (id: number, name: string, from: number, to: number, row: RowOf<'quests'>) =>
  clue(id, name, {
    flags: SILENT_HAND | WALKS,
    needType: 'npc',
    needParams: [to],
    acceptNpc: from,
    acceptDialogue: id * 100 + 1,
    handDialogue: id * 100 + 4,
    ...row,
  });

/** The clues to the treasure map. What is to be fought shows as long as its clue is open. */
export default sheet<RowOf<'quests'>>([
  clue(40000010, '蘆根下的匣子', {
    needType: 'pveScene',
    needParams: [1005],
    desc: '到蘆花灘找線索',
    intro: '殘圖上畫著三根蘆葦，中間那根是彎的。<br>畫圖的人在旁邊寫了兩個字：<#o>往西<#n>。',
  }),
  visit(40000020, '秤不出的半張圖', SCALE_MAN, WEAVER, {
    desc: '替秤伯拿殘圖去問阿蒲',
    intro: '秤伯的秤盤底下，壓著<#o>半張舊圖<#n>。他說壓了二十年，秤一直偏一錢。',
    acceptedIntro: '圖的邊上有一排針孔，不是撕下來的，是<#o>拆<#n>下來的。阿蒲認得針腳。',
  }),
  visit(40000030, '磨盤下的紙', WEAVER, MILLER, {
    desc: '替阿蒲去石磨谷問石七',
    intro: '阿蒲說，縫這張圖的線，是用<#o>麥稈灰<#n>染的。渡口沒有人種麥。',
    acceptedIntro: '石七的磨盤二十年沒有換過。磨盤底下有什麼，只有他知道。',
  }),
  clue(40000040, '銜圖獺', {
    needType: 'pvePoint',
    needParams: [MAP_OTTER],
    desc: '在蘆花灘追上銜圖獺',
    intro: '有一角圖被撕去墊了窩。泥上的腳印很新，銜著紙的那一隻跑在最前面。',
  }),
  visit(40000050, '鵝帳裡的夾頁', SCALE_MAN, GOOSE_CLERK, {
    desc: '替秤伯請鵝帳房翻舊帳',
    intro: '秤伯想起來了：十年前有人拿<#o>一張圖<#n>抵過渡錢。渡錢，是要入帳的。',
    acceptedIntro: '帳本有十七冊，鵝只肯讓出一冊。看牠蹲在哪一冊上，就是哪一冊。',
  }),
  visit(40000060, '蓑衣的夾層', GOOSE_CLERK, WEAVER, {
    desc: '替鵝帳房請阿蒲拆蓑衣',
    intro: '帳上寫著：「圖一角，換<#o>蓑衣一件<#n>。」換蓑衣的人，後來再也沒有淋過雨。',
    acceptedIntro: '那件蓑衣一直掛在阿蒲的門後。她說太重了，不像只有草。',
  }),
  clue(40000070, '石七的賭注', {
    needType: 'npcAttack',
    needParams: [MILLER],
    handNpc: MILLER,
    handDialogue: 4000007004,
    desc: '和石七賭一場',
    intro: '石七手裡還有一角。他不賣，也不送，只肯<#o>輸<#n>給別人。',
    compassableIntro: '他輸了。輸了的人，說話要算數。',
  }),
  clue(40000080, '燈殼裡的影子', {
    needType: 'pvePoint',
    needParams: [HOLLOW_LAMP],
    desc: '在石磨谷打碎守圖燈',
    intro: '石磨谷有一盞燈，從不照路，只照著自己肚子裡的<#o>一角紙<#n>。',
  }),
  visit(40000090, '最後一筆', MILLER, SCALE_MAN, {
    desc: '替石七把殘圖帶給秤伯',
    intro: '八角拼在一起，正中間還空著。石七說，畫圖的人總把<#o>最要緊的<#n>留在自己手裡。',
    acceptedIntro: '畫圖的人，手很穩，能把一錢分成十份。渡口只有一個人有這樣的手。',
  }),
]);
