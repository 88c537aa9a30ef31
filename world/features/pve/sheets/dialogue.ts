/*
 * Builds the dialogue sheet, one row per conversation, out of short tuples. talk takes a row id, a
 * speaker and exchanges, and has says turn each exchange into one detail with the speaker on the
 * left and the player on the right, while prelude makes rows of text alone. Other sheets point to
 * these rows by id, as the dramas do in their dialogues, so an id must be changed on both sides
 * together. Rows that need more fields, such as dialogueType, countdown or guide, spread the
 * result of talk and add them.
 */
import type { DialogueDetail } from '@/conf/pve/DialogueTemplate';
import { type RowOf, sheet } from '../../../game/sheet';

/**
 * Not each row has a detailList: the one with a poem carries only its key and value. Code that
 * reads rows of this type has to allow for that.
 */
type Row = RowOf<'dialogue'>;

/** The player speaks from the right, as himself; his own name stands where none is given. */
const player = { rightAssets: 110101 };

/**
 * A speaker is just the left half of a detail, a name and looks, which says copies into each line
 * he speaks. Changing an id here changes his looks in every conversation built with the constant.
 */
export const scaleMan = { leftName: '秤伯', leftAssets: 110108 };
export const weaver = { leftName: '阿蒲', leftAssets: 110104 };
export const gooseClerk = { leftName: '鵝帳房', leftAssets: 110107 };
export const miller = { leftName: '石七', leftAssets: 110105 };
/**
 * This speaker and those below stay private to the module; only the four above can be used for
 * rows built elsewhere.
 */
const weasel = { leftName: '偷油鼬', leftAssets: 410102 };
const shadow = { leftName: '磨影', leftAssets: 440107 };
const keeper = { leftName: '守閘人', leftAssets: 110152 };
const robber = { leftName: '攔路客', leftAssets: 110148 };
const child = { leftName: '小滿', leftAssets: 110147 };
/**
 * Passed where the left side is blank throughout and only the player speaks or thinks. It has no
 * name or looks to copy, so a left text given with it would stand without either.
 */
const nobody = {};

/** Somebody's line and the player's answer; either may be blank. Options, as "text#type#value", follow the last line. */
type Exchange = [line: string, answer?: string, options?: string];

/**
 * Spreading an empty string adds no keys, so a blank side loses its name and looks along with its
 * text, and the client is not told of a silent speaker. Options go to whoever speaks last: ['A',
 * '', 'yes#next#'] gives left 'A' with leftActions, while ['A', 'B', 'yes#next#'] gives both texts
 * with rightActions. The text is set after the speaker's fields are copied, so it would win over a
 * left that the speaker brought along.
 */
const says = (speaker: DialogueDetail, [left, right = '', options]: Exchange): DialogueDetail => ({
  ...(left && { ...speaker, left }),
  ...(right && { ...player, right }),
  ...(options && (right ? { rightActions: options } : { leftActions: options })),
});

/**
 * Each exchange becomes one entry of detailList, in the order given. The speaker is fixed for the
 * whole conversation, so words from a second person need a row of their own. An exchange without
 * an answer may end after its first text, but one with options must hold the answer's place with
 * '', because options are read from the third position. For example, talk(5, miller, ['A', 'B'],
 * ['C']) gives row 5 with two entries, the second without a right side.
 */
export const talk = (id: number, speaker: DialogueDetail, ...exchanges: Exchange[]): Row => ({
  id,
  detailList: exchanges.map((exchange) => says(speaker, exchange)),
});

/** Words without a speaker. "#" begins a new line. */
const prelude = (id: number, ...texts: string[]): Row => ({
  id,
  prelude: true,
  detailList: texts.map((left) => ({ left })),
});

/**
 * What people say. The number of a quest and two digits more: 01 it is offered, 02 it is under way, 04 it is handed in, from
 * 51 on what its drama tells. The number of a person and two digits more: what he says to anybody.
 */
export default sheet<Row>([
  // 第一章 渡口無燈
  prelude(1000001051, '信差不問信裡寫了什麼。#只問路。', '這封信沒有名字，#也沒有路。'),

  talk(
    1000002051,
    scaleMan,
    ['船不開。燈三夜沒亮了。', '我不坐船，我送信。'],
    ['送給誰？', '信封上沒有寫。'],
    ['放上來，讓老朽秤一秤。……怪了，比白紙還輕三錢。', '信也能比紙輕？'],
    ['能。寫信的人把話留在手裡，沒放進去。', '', '先問燈的事#jump#lamp&先問寫信的人#jump#writer'],
  ),
  talk(1000002052, scaleMan, ['芯斷了，油也夜夜變少。老朽秤過，少的都是整口。', '整口？'], ['一口一口，舔掉的。']),
  talk(1000002053, scaleMan, ['渡口的人不寫信。有話當面說，說完就上船。', '那這封呢？'], ['大概是沒趕上船的話。']),
  talk(1000002054, scaleMan, ['天黑了。老朽刮了點剩油，你來看看，它能亮多久。']),

  talk(1000003051, scaleMan, ['……一，二，三。滅了。', '沒有風。'], ['三夜都沒有風。信拿來，我再秤一回。']),

  talk(
    1000001004,
    scaleMan,
    ['還是比紙輕。可燈一滅，它重了半錢。', '信認得燈？'],
    ['紙不認得。裡頭沒寫的那些，認得。', '燈缺什麼？'],
    ['缺芯，缺油，還缺一個肯走路的。蘆花灘的老蘆葦能捻芯。', '路我會走。'],
  ),

  talk(1000002004, nobody, ['', '蘆花比人高。風一過，像有人在翻信。'], ['', '要找老的。嫩蘆葦捻不成芯。']),

  talk(
    1000003004,
    nobody,
    ['', '三把，捻成一根。一把照路，一把照水，一把留給風。'],
    ['', '……泥上有一串小腳印。每個都踩得很飽。'],
  ),

  talk(
    1000004004,
    weasel,
    ['別打了！還你半壺。另外半壺……已經是我了。', '舔之前，先聞聞是不是燈油。'],
    ['就是聞過才舔的。'],
  ),

  talk(1000005002, weaver, ['油呢？沒有油，芯就只是草。']),
  talk(
    1000005004,
    weaver,
    ['半壺？夠了。燈又不貪杯。', '芯在這裡。'],
    ['捻得不壞，就是手勁像在拆信。……咦，燈座是空的。', '該有什麼？'],
    ['光啊。有人連光一起端走了。'],
  ),

  talk(
    1000005051,
    weaver,
    ['我跟你去。蓑衣我織了一件半。', '半件？'],
    ['那半件，給還沒回來的人。', '先去哪裡？'],
    ['石磨谷。磨盤響了三夜，可沒有人送麥子去。', '', '走吧#accept#10000070&帶上那一件，路上有雨#accept#10000070'],
  ),
  talk(1000007001, weaver, ['石磨谷的磨盤響了三夜，沒有人送麥子去。', '我去看看。'], ['一起。我認得那扇門。']),

  talk(1000007051, weaver, ['霧好厚。走慢些，磨坊的人認得腳步聲。']),
  prelude(1000007052, '從前磨坊也點燈。#麥子磨多久，燈就亮多久。'),
  talk(1000007053, weaver, ['你也看見了？', '誰的事？'], ['磨盤的。石頭記性好，就是說得慢。']),

  talk(
    1000007004,
    miller,
    ['今天不磨麥子。', '磨盤在響。'],
    ['它自己要響，我管不著。', '燈呢？'],
    ['什麼燈。……你這信差，眼睛比腿還快。要問，先問我的拳頭。'],
  ),

  talk(
    1000008004,
    miller,
    ['好，我說。燈是我拿的。女兒要坐船走，沒有燈，船就不開。', '你問過她嗎？'],
    ['沒有。這種話，拳頭問不出口。', '燈現在在哪裡？'],
    ['光叫磨盤的影子吃了。剩下的殼在谷裡走，學人提燈。', '我去收。'],
    ['輕點打。看著怪難過的。'],
  ),

  talk(
    1000009004,
    weaver,
    ['殼是涼的，一點灰也沒有。', '不是燒完的。'],
    ['是被搬空的。你看那邊，磨盤的影子比磨盤還胖。'],
  ),

  talk(1000010004, shadow, ['磨了一輩子麥子，總得磨一次光。', '磨出什麼了？'], ['……還是粉。拿去吧，別撒了。']),

  talk(
    1000011004,
    scaleMan,
    ['油有了，芯有了，光也有了。怎麼還是不亮？', '輕了？'],
    ['{小友,小哥,姑娘}，你那封信，是燈芯的另一半。', '信差不燒信。'],
    ['不是燒。是送到了。'],
  ),

  talk(1000011051, miller, ['船開了。她沒有回頭。', '她舉著手。你個子高，該看得見。'], ['看見了。……風大，迷眼。']),
  talk(1000011052, gooseClerk, ['記一筆：燈油半壺，蘆芯一根，眼淚若干。鵝說，眼淚不入帳。']),
  talk(1000011053, scaleMan, ['信送到了。信差還走嗎？', '路還在，就還走。']),
  { id: 1000011061, poem: { key: 'ferry', value: 4 } },

  // 劇情回顧
  talk(
    2000001001,
    gooseClerk,
    ['鵝記帳，我記鵝。昨夜牠少記了一頁。', '忘了？'],
    ['叫撕頁獺撕去墊窩了。', '', '我去討回來#accept#20000010&讓鵝再寫一頁#cancel#'],
  ),
  talk(2000001002, gooseClerk, ['鵝今天不下蛋，說帳沒有平。']),
  talk(
    2000001004,
    gooseClerk,
    ['「初七，燈油一口。」……牠連這個都記了。', '寫是誰喝的嗎？'],
    ['「黃的，長的，跑得快。」鵝不識字，但識相。'],
  ),

  talk(
    2000002001,
    weaver,
    ['去蘆花灘的話，替我看一眼，浪往哪邊倒。', '織蓑衣要看浪？'],
    ['草順著雨編。雨聽風的，風聽水的。', '', '好#accept#20000020&改天吧#cancel#'],
  ),
  talk(2000002051, nobody, ['', '浪往岸上倒。得回去告訴阿蒲。']),
  talk(2000002104, weaver, ['往哪邊？', '往岸上。'], ['那就是有人要回來了。剩下半件，我今晚織完。']),
  talk(2000004001, scaleMan, ['這秤砣不是我的。替我還了吧，我不敢見那隻鵝。']),
  talk(2000004004, gooseClerk, ['鵝說，本金收下了。', '利息呢？'], ['利息是讓他再借十年。']),
  talk(2000005001, miller, ['磨多了。拿去渡口，別說是我給的。']),
  talk(2000005004, scaleMan, ['不多不少，正好一冬的油。', '他說是磨多了。'], ['他從來沒磨多過。']),

  // 夢境 燈滅之前
  talk(3000001051, weaver, ['今夜的燈真亮。連草都看得清。']),
  talk(
    3000001004,
    scaleMan,
    ['燈好好的，你怎麼一臉趕路的樣子？', '三夜之後，它會滅。'],
    ['那你先顧哪一頭？', '', '守住油壺#accept#30000020&讓船先開#accept#30000030&陪燈守夜#accept#30000041'],
  ),
  talk(3000002004, nobody, ['', '油壺是滿的。鼬鼠在對岸看了我一會兒，走了。'], ['', '燈沒有滅。信也就一直沒有送到。']),
  talk(3000003004, miller, ['她要走，你來做什麼？', '來告訴你，她會舉手。'], ['你怎麼知道？', '我從三夜之後來。']),
  talk(3000004104, weaver, ['這根芯能燒到開春。', '可它三夜之後就滅了。'], ['那就不是芯的錯。']),
  talk(3000004204, gooseClerk, ['油沒少。只是守燈的人，帳上多了一個。']),
  talk(3000004304, scaleMan, ['影子七斤四兩。昨夜還只有三斤。']),
  talk(3000004404, weaver, ['只有半件，擋得住嗎？', '燈不大。']),
  talk(3000004504, gooseClerk, ['你，我，秤伯，阿蒲。鵝數出來是五個。']),
  talk(3000004604, scaleMan, ['天亮了，燈還在。', '多出來的那個人呢？'], ['去問阿蒲。她給他也倒了茶。']),
  talk(3000005004, weaver, ['他背著一封沒有名字的信。', '那是我。'], ['是啊。你在這裡，等了自己三夜。']),

  // 夢境 磨坊主人
  talk(3000021004, miller, ['噓。原來不推磨的時候，谷裡這麼吵。']),

  // 尋蹤
  talk(5000001001, scaleMan, ['今早秤盤上有幾個濕腳印，一點份量也沒有。', '我去問問鵝。']),
  talk(5000002001, gooseClerk, ['鵝數過了，灘上多了一點光。多出來的，不入帳。', '那我去看看。']),
  talk(5000002004, nobody, ['', '光鑽進蘆葦裡不見了。它待過的地方，還留著一點東西。']),
  talk(5000001004, gooseClerk, ['不是鵝的。鵝都認得自己的腳。', '往哪邊去了？'], ['往水裡。圈還沒散，你快些。']),

  // 隨口說的
  talk(1001000201, scaleMan, ['秤得出來的，都不算重。']),
  talk(1001000301, weaver, ['下雨別躲。蓑衣淋過，才知道哪裡沒織好。']),
  talk(1001000401, gooseClerk, ['鵝在算帳，小聲些。牠算錯了會咬人。']),
  talk(1001000601, nobody, ['', '燈罩是冷的。裡面連灰都沒有。']),
  talk(1001000701, nobody, ['', '燈很暖。對岸的人，大概也看見了。']),
  talk(1008000201, miller, ['麥子要磨三遍。話說一遍就夠。']),
  // 舊水閘
  talk(1009001101, nobody, ['', '絞盤上纏滿了濕頭髮。得先除掉<#o>閘底水鬼<#n>。']),
  talk(1009001501, nobody, ['', '踏石沉下去了。遠處的閘門響了一聲。']),
  talk(1009003201, nobody, ['', '石蟾閉著嘴。敲一下試試。']),
  talk(1009003202, nobody, ['', '裡面有東西在響。再敲一下。']),
  talk(1009003203, nobody, ['', '它吐出幾枚銅錢，又把嘴閉上了。']),
  talk(1009004101, keeper, ['這閘比我奶奶還老，天天漏水。', '', '閘下有什麼？#dialogueAction#0&告辭#cancel#0']),
  talk(1009004102, keeper, ['閘下沉著過路人掉的銅錢。我每天撈一把，見者有份。', '那就不客氣了。']),
  talk(1009004201, robber, ['此路是我開。橋不是，橋是壞的。', '', '那就打一場#surpriseAttack#0&繞路#cancel#0']),
  talk(1009004301, child, ['姐姐在水閘對岸，別的地方我不去。你帶我過橋好不好？']),
  talk(1009005101, nobody, ['', '石像肚子裡是空的，好像藏著東西。', '砸開它#openSwitch#0&算了#cancel#0']),
  talk(1009005102, nobody, ['', '紋絲不動。得<#o>多蓄一會兒力<#n>。', '再砸一次#openSwitch#0&算了#cancel#0']),

  talk(210009515, nobody, ['', '推不動。這機關在等別的什麼事先發生。']),

  // 戰鬥裡說的
  talk(900000301, weasel, ['沒了油，燈就只是個紙殼子。你拿什麼點？', '燈點不著，那就點你。']),

  // 各種說法
  {
    ...talk(900000101, gooseClerk, ['鵝問你，一加一是幾？', '', '二#next#&看是誰的鵝#next#']),
    dialogueType: 6,
  },
  { ...talk(900000102, weaver, ['雨要來了，走不走？', '', '走#accept#20000020&再等等#cancel#']), countdown: true },
  talk(900000103, gooseClerk, ['這條{0}，{1}賣不賣？', '', '賣#fishSell#&留著自己吃#next#']),
  talk(900000104, scaleMan, [
    '記著：<#r>紅繩<#n>秤人情，<#g>綠繩<#n>秤斤兩。',
    '',
    '秤<#r>人情<#n>#next#&秤<#g>斤兩<#n>#next#',
  ]),
  { ...talk(900000105, gooseClerk, ['聽說昨夜有人看見蠱母翻了個身。鵝記了，沒敢寫地方。']), dialogueType: 15 },
  prelude(900000106, '霧往兩邊讓。#石磨谷到了。'),
  { ...talk(900000201, scaleMan, ['紅點是有事等你。點完了，它自己會走。']), guide: true },
]);
