/*
 * Holds the quests of the main line, the side lines and the dreams. Main quests form a chain
 * through next, from 10000010 to 10006669, which has none; among the side lines only 20000020
 * leads on, and dream quests are listed by their stage instead. Rewards can feed a later goal:
 * 10000040 gives the oil that 10000050 hands over, and 10000120 gives six pieces of gear before
 * 10000130 wants three worn. The meaning of needParams depends on needType, so its link to another
 * sheet is worked out for each row by pathOf.
 */
import { sheet } from '../../../game/sheet';
import type { QuestRow } from '../quests';

/**
 * Quest types: MAJOR is the main line, SEE the side lines, DREAM the dreams. Every DREAM row also
 * needs a dreamStage, and that stage must list the quest: 30000041 names 104, whose questsList
 * runs from 30000041 to 30000046. Most DREAM rows come from visit, which computes handDialogue as
 * id * 100 + 4, so 30000041 gets 3000004104, and a dialogue with that id has to exist.
 */
const [MAJOR, SEE, DREAM] = [1, 5, 7];
/** Once its goal is reached, the quest hands itself in, or the role walks to whoever waits for it. */
const HANDS_ITSELF = 2;
/** He also walks on by himself as soon as it is taken. */
const WALKS = 1 | HANDS_ITSELF;
/**
 * The flags are bits, joined with |. WALKS is 1 + 2 = 3, so WALKS | SILENT_ACCEPT is 7, as in
 * 20000021, which continues 20000020 and has neither acceptNpc nor acceptDialogue. A new flag must
 * take a free power of two, or it would switch on another behaviour too. The first quest writes 2
 * directly, which equals HANDS_ITSELF without the walking bit.
 */
const SILENT_ACCEPT = 4;
/**
 * Only 30000030 sets this bit, with flags 1 + 2 + 8 = 11. It is independent of handDialogue, which
 * that row sets as well.
 */
const SILENT_HAND = 8;

/**
 * These four are ids in pvePoint. They appear as goals in needParams and as acceptNpc or handNpc,
 * so changing a number here moves every quest that uses the person. dreamWake writes three of the
 * same numbers out as pointId, and those have to be changed along with them.
 */
const SCALE_MAN = 10010002;
const WEAVER = 10010003;
const GOOSE_CLERK = 10010004;
/**
 * Both a partner for talk and an opponent: 10000070 looks for him with the goal npc, and 10000080
 * fights him with npcAttack under the same id. The fight also names him as handNpc, so the quest
 * ends with the person just fought.
 */
const MILLER = 10080002;
/**
 * Quest 10000110 swaps the two, with LIT_LAMP in its shows and DARK_LAMP in its hides. Both
 * entries are needed, since showing one point does not by itself name the other to be hidden.
 */
const [DARK_LAMP, LIT_LAMP] = [10010006, 10010007];

/**
 * Names and numbers are matched by position, so a new item must be added at the same place on both
 * sides or the later names shift to wrong ids. OIL is used in two forms: as a reward of 10000040
 * it is a plain id, while 10000050 asks for it as the text 34010001_1.
 */
const [EXP, COPPER, JADE, OIL, WICK, LEDGER] = [10200001, 10100011, 10100001, 34010001, 34010002, 34010003];
/**
 * Given only by 10000110, ten at once, just before 10000120 asks for a partner of level 3.
 */
const PILL = 32000001;
/** The lowest piece for each place on the body. */
const FIRST_GEAR = [60100001, 60200001, 60300001, 60400001, 60500001, 60600001];

/** A quest of a dream that is a word with somebody. */
const visit = (id: number, dreamStage: number, npc: number, name: string, desc: string, intro: string): QuestRow => ({
  ...{ id, name, type: DREAM, dreamStage, flags: WALKS, desc, intro },
  ...{ needType: 'npc', needNum: 1, needParams: [npc], handDialogue: id * 100 + 4 },
  items: [{ id: COPPER, num: 100 }],
});

/** The story and its side lines. A quest's dialogues have its own number with two digits more. */
export default sheet<QuestRow>(
  [
    // 主線
    {
      ...{ id: 10000010, name: '沒有名字的信', type: MAJOR, next: 10000020, flags: 2 },
      ...{ needType: 'npc', needNum: 1, needParams: [SCALE_MAN], handDialogue: 1000001004 },
      ...{ desc: '請秤伯再秤一次那封信', intro: '信封上沒有字，秤桿上也沒有份量。' },
      items: [{ id: COPPER, num: 100 }],
    },
    {
      ...{ id: 10000020, name: '三夜沒亮', type: MAJOR, next: 10000030, flags: WALKS },
      ...{ needType: 'pveScene', needNum: 1, needParams: [1005], handDialogue: 1000002004 },
      ...{ desc: '前往蘆花灘', intro: '渡口的燈斷了芯。蘆花灘的老蘆葦裡，有能捻成燈芯的東西。' },
      items: [{ id: COPPER, num: 100 }],
    },
    {
      ...{ id: 10000030, name: '割三把蘆芯', type: MAJOR, next: 10000040, flags: WALKS },
      ...{ needType: 'collect', needNum: 3, needParams: [10050031, 10050032, 10050033], handDialogue: 1000003004 },
      ...{ desc: '割下{0}把蘆芯', intro: '一根照路，一根照水，一根留給風。' },
      partner: 201,
      items: [
        { id: WICK, num: 1 },
        { id: EXP, num: 50 },
      ],
    },
    {
      ...{ id: 10000040, name: '偷油的鼬', type: MAJOR, next: 10000050, flags: WALKS },
      ...{ needType: 'pvePoint', needNum: 1, needParams: [10050021], handDialogue: 1000004004 },
      ...{ desc: '追上偷油鼬', intro: '油壺夜夜變輕。泥地上有一串小腳印，走得很飽。' },
      items: [
        { id: OIL, num: 1 },
        { id: EXP, num: 80 },
      ],
    },
    {
      ...{ id: 10000050, name: '半壺燈油', type: MAJOR, next: 10000070, flags: WALKS },
      ...{ needType: 'handItemList', needNum: 1, needParams: [`${OIL}_1`], handNpc: WEAVER, handDialogue: 1000005004 },
      ...{ acceptedDialogue: 1000005002, desc: '把半壺燈油交給阿蒲', intro: '阿蒲會捻芯，也會織蓑衣。她織了一件半。' },
      items: [
        { id: COPPER, num: 200 },
        { id: EXP, num: 60 },
      ],
    },
    {
      ...{ id: 10000070, name: '磨盤在響', type: MAJOR, next: 10000080, flags: WALKS },
      ...{ needType: 'npc', needNum: 1, needParams: [MILLER], acceptNpc: WEAVER },
      ...{ acceptDialogue: 1000007001, handDialogue: 1000007004 },
      ...{ desc: '去石磨谷找石七', intro: '燈座是空的。石磨谷的磨盤三夜沒停，卻沒人送麥子去。' },
      items: [{ id: EXP, num: 80 }],
    },
    {
      ...{ id: 10000080, name: '石七的拳頭', type: MAJOR, next: 10000090, flags: WALKS },
      ...{ needType: 'npcAttack', needNum: 1, needParams: [MILLER], handNpc: MILLER, handDialogue: 1000008004 },
      ...{ desc: '和石七講道理', intro: '石七說他只聽得懂拳頭。' },
      items: [{ id: EXP, num: 100 }],
    },
    {
      ...{ id: 10000090, name: '空殼燈', type: MAJOR, next: 10000100, flags: WALKS },
      ...{ needType: 'pvePointList', needNum: 2, needParams: [10080021, 10080022], handDialogue: 1000009004 },
      ...{ desc: '打碎{0}盞空殼燈', intro: '燈殼還在走，光不在裡面了。' },
      items: [{ id: EXP, num: 120 }],
    },
    {
      ...{ id: 10000100, name: '磨影', type: MAJOR, next: 10000110, flags: WALKS },
      ...{ needType: 'pvePoint', needNum: 1, needParams: [10080023], handDialogue: 1000010004 },
      ...{ desc: '向磨影討回渡口的光', intro: '磨盤的影子吃了三夜的光，胖得走不出谷口。' },
      items: [
        { id: JADE, num: 50 },
        { id: EXP, num: 160 },
      ],
    },
    {
      ...{ id: 10000110, name: '點燈', type: MAJOR, next: 10000120, flags: WALKS },
      ...{ needType: 'npc', needNum: 1, needParams: [SCALE_MAN], handDialogue: 1000011004 },
      ...{ desc: '帶著光回渡口見秤伯', intro: '油有了，芯有了，光也有了。還差一樣輕的東西。' },
      items: [
        { id: JADE, num: 100 },
        { id: EXP, num: 200 },
        { id: PILL, num: 10 },
      ],
      finishFollow: [{ value: WEAVER, weight: 0 }],
      ...{ shows: [LIT_LAMP], hides: [DARK_LAMP] },
    },

    // 等風的日子：各處都走一走
    {
      ...{
        id: 10000120,
        name: '等風的日子',
        type: MAJOR,
        next: 10000130,
        flags: HANDS_ITSELF,
        needType: 'partnerLevel',
        needNum: 3,
      },
      ...{ desc: '讓一位夥伴升到{0}級', intro: '船要等風。等風的人，也可以練一練拳腳。' },
      items: [...FIRST_GEAR.map((id) => ({ id, num: 1 })), { id: EXP, num: 600 }],
    },
    {
      ...{
        id: 10000130,
        name: '竹編的行頭',
        type: MAJOR,
        next: 10000140,
        flags: HANDS_ITSELF,
        needType: 'equipWorn',
        needNum: 3,
      },
      ...{ desc: '穿上{0}件裝備', intro: '篾匠說，江湖路遠，光有膽子不擋風。' },
      items: [
        { id: COPPER, num: 3000 },
        { id: EXP, num: 650 },
      ],
    },
    {
      ...{
        id: 10000140,
        name: '空著的客棧',
        type: MAJOR,
        next: 10000150,
        flags: HANDS_ITSELF,
        needType: 'innOpen',
        needNum: 1,
      },
      ...{ desc: '去渡口邊的客棧看看', intro: '渡口亮了燈，過路的人就會找地方歇腳。' },
      items: [
        { id: JADE, num: 50 },
        { id: EXP, num: 800 },
      ],
    },
    {
      ...{
        id: 10000150,
        name: '塔下問路',
        type: MAJOR,
        next: 10000160,
        flags: HANDS_ITSELF,
        needType: 'towerFloor',
        needNum: 1,
      },
      ...{ desc: '登上試煉塔第{0}層', intro: '塔有九層，人有九難。先問問第一層肯不肯讓路。' },
      items: [
        { id: JADE, num: 50 },
        { id: EXP, num: 1000 },
      ],
    },
    {
      ...{
        id: 10000160,
        name: '多一雙筷子',
        type: MAJOR,
        next: 10006669,
        flags: HANDS_ITSELF,
        needType: 'clanJoin',
        needNum: 1,
      },
      ...{ desc: '加入一個仙盟', intro: '一個人走得快，一群人走得遠。遠路就在前頭。' },
      items: [
        { id: JADE, num: 100 },
        { id: EXP, num: 1200 },
      ],
    },
    {
      ...{ id: 10006669, name: '下一程', type: MAJOR, needType: 'version', needNum: 1 },
      desc: '路還在寫',
      intro:
        '渡口的燈亮了，船卻還沒有靠岸。<br><br>秤伯說，水路要等風，山路要等鞋。下一程的信已經封好，只是收信的人還在路上。<br><br>這幾日，不妨四處走走：蘆花灘的蘆葦又長高了，鵝賬房的賬還沒有對完。',
    },

    // 劇情回顧
    {
      ...{ id: 20000010, name: '鵝的賬本', type: SEE, acceptNpc: GOOSE_CLERK, handNpc: GOOSE_CLERK, flags: WALKS },
      ...{ needType: 'pvePoint', needNum: 1, needParams: [10050041], opens: [10050041] },
      ...{ acceptDialogue: 2000001001, acceptedDialogue: 2000001002, handDialogue: 2000001004 },
      ...{ desc: '從撕頁獺那裡討回賬頁', intro: '鵝記了十年的賬，昨夜少了一頁。' },
      items: [{ id: LEDGER, num: 1 }],
    },
    {
      ...{ id: 20000020, name: '半件蓑衣', type: SEE, acceptNpc: WEAVER, next: 20000021, flags: WALKS },
      ...{ needType: 'pveScene', needNum: 1, needParams: [1005], acceptDialogue: 2000002001 },
      ...{ desc: '替阿蒲看一眼灘上的浪', intro: '蓑衣織到一半，阿蒲說要先看看風往哪邊。' },
      items: [{ id: COPPER, num: 100 }],
    },
    {
      ...{ id: 20000021, name: '另外半件', type: SEE, flags: WALKS | SILENT_ACCEPT },
      ...{ needType: 'npc', needNum: 1, needParams: [WEAVER], handDialogue: 2000002104 },
      ...{ desc: '告訴阿蒲風向', intro: '風從水上來，那半件也該從水上織起。' },
      items: [{ id: JADE, num: 20 }],
    },
    {
      ...{ id: 20000030, name: '趁手的傢伙', type: SEE, needType: 'warriorEquipGrade', needNum: 2 },
      ...{ desc: '讓一件裝備達到{0}階', intro: '石七說，拳頭會累，好鐵不會。' },
      items: [{ id: COPPER, num: 300 }],
    },
    {
      ...{ id: 20000040, name: '借來的秤砣', type: SEE, acceptNpc: SCALE_MAN, flags: WALKS },
      ...{
        needType: 'npc',
        needNum: 1,
        needParams: [GOOSE_CLERK],
        acceptDialogue: 2000004001,
        handDialogue: 2000004004,
      },
      ...{ desc: '把秤砣還給鵝賬房', intro: '秤伯的秤砣是十年前借的。鵝每年記一筆利息，記到今年，利息比秤砣還重。' },
      items: [{ id: COPPER, num: 100 }],
    },
    {
      ...{ id: 20000050, name: '給燈添油', type: SEE, acceptNpc: MILLER, flags: WALKS },
      ...{ needType: 'npc', needNum: 1, needParams: [SCALE_MAN], acceptDialogue: 2000005001, handDialogue: 2000005004 },
      ...{ desc: '替石七把新榨的油送到渡口', intro: '石七磨了一夜的菜籽，說是磨多了，沒處放。' },
      items: [{ id: COPPER, num: 100 }],
    },

    // 夢境 燈滅之前
    {
      ...{ id: 30000010, name: '三夜之前', type: DREAM, dreamStage: 101, flags: WALKS },
      ...{ needType: 'npc', needNum: 1, needParams: [SCALE_MAN], handDialogue: 3000001004 },
      ...{ desc: '和三夜之前的秤伯說話', intro: '夢裡的渡口還亮著。你知道它什麼時候會滅。' },
      items: [{ id: COPPER, num: 100 }],
    },
    {
      ...{ id: 30000020, name: '守住油壺', type: DREAM, dreamStage: 102, flags: WALKS },
      ...{ needType: 'pveScene', needNum: 1, needParams: [1005], handDialogue: 3000002004 },
      ...{ desc: '趕在鼬鼠之前到蘆花灘', intro: '油沒丟，燈就不會滅。那封信呢？' },
      items: [{ id: COPPER, num: 200 }],
    },
    {
      ...{ id: 30000030, name: '讓她上船', type: DREAM, dreamStage: 103, flags: WALKS | SILENT_HAND },
      ...{ needType: 'npc', needNum: 1, needParams: [MILLER], handDialogue: 3000003004 },
      ...{ desc: '去石磨谷勸一勸石七', intro: '燈若是亮的，船就會開。石七的女兒就在船上。' },
      items: [{ id: COPPER, num: 200 }],
    },
    visit(30000041, 104, WEAVER, '一更・問芯', '問阿蒲燈芯還能燒多久', '芯是她捻的，她最清楚。'),
    visit(30000042, 104, GOOSE_CLERK, '二更・對賬', '請鵝賬房查一查油賬', '油一滴沒少，賬上卻多出一個人的名字。'),
    visit(
      30000043,
      104,
      SCALE_MAN,
      '三更・秤影',
      '請秤伯秤一秤燈的影子',
      '燈越亮，影子越沉。秤伯說，它是被自己的影子拖滅的。',
    ),
    visit(30000044, 104, WEAVER, '四更・借衣', '向阿蒲借那半件蓑衣', '起風了。半件蓑衣，剛好夠擋一盞燈。'),
    visit(30000045, 104, GOOSE_CLERK, '五更・點名', '和鵝賬房數一數誰還醒著', '數來數去，總是多一個。'),
    visit(30000046, 104, SCALE_MAN, '天明', '告訴秤伯，天亮了', '三夜過去，誰也沒有合眼。'),
    visit(30000050, 105, WEAVER, '多出來的人', '問阿蒲，多出來的是誰', '燈下坐著的那一個，一直是你自己。'),

    // 夢境 磨坊主人
    visit(30000210, 201, MILLER, '磨盤停下來', '去石磨谷聽一聽', '二十年來頭一回，谷裡聽得見蟲叫。'),
  ],
  {
    next: 'quests',
    acceptNpc: 'pvePoint',
    handNpc: 'pvePoint',
    shows: 'pvePoint',
    hides: 'pvePoint',
    acceptDialogue: 'dialogue',
    acceptedDialogue: 'dialogue',
    targetDialogue: 'dialogue',
    handDialogue: 'dialogue',
    dreamStage: 'dreamStage',
    items: 'item',
    needType: 'questsType',
    // The other links name one fixed sheet, but the numbers in needParams come from different
    // sheets depending on the goal. This function therefore returns pairs of sheet and values for
    // the row at hand. Quest 10000030 collects, so it yields pvePoint with 10050031, 10050032 and
    // 10050033.
    needParams: (row) => {
      // Turns the answer of pathOf into a sheet name: npc becomes pvePoint, pveScene stays as it
      // is, and the empty string has no entry, which leaves target undefined.
      const target = { npc: 'pvePoint', pveScene: 'pveScene' }[pathOf(row.needType!)];
      // An empty list means that nothing is linked. That is right for 10000050, whose parameter is
      // a text with an item id inside rather than a plain id, and for goals such as partnerLevel,
      // which have no needParams.
      return target ? [[target, row.needParams]] : [];
    },
    // The entries are objects, so the point ids are taken out of value and weight is left aside.
    // Quest 10000110 yields pvePoint with 10010003; rows without finishFollow yield undefined in
    // place of the ids.
    finishFollow: (row) => [['pvePoint', row.finishFollow?.map(({ value }) => value)]],
  },
);

/** Which sheet the goal's numbers are from. */
function pathOf(needType: string): string {
  // Goals such as 10000020 and 30000020 name a whole scene, 1005, and not a point in it, so they
  // must be told apart before the list below.
  if (needType === 'pveScene') return 'pveScene';
  // The word npc stands for every goal whose parameters are points, whether people, plants or
  // enemies. A kind of goal that takes point ids has to be in this list; otherwise the result is
  // empty and its needParams stay unlinked. As a function declaration this is hoisted, so the
  // sheet call above can use it.
  return ['npc', 'npcAttack', 'takeout', 'collect', 'pvePoint', 'pvePointList'].includes(needType) ? 'npc' : '';
}
