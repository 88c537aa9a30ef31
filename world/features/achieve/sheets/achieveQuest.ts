import { DAY } from '@/utils/spans';
import { type RowOf, sheet } from '../../../game/sheet';

const [HIDDEN, LIMITED] = [4, 5];
const [JADE, COPPER, STAR_SAND, PILL] = [10100001, 10100011, 34000020, 32000003];

type Row = RowOf<'achieveQuest'>;

/** The first id, the group (whose hundreds are the type), what is counted, and how much of it each level asks for. */
const chains: [id: number, smallType: number, name: string, desc: string, needType: string, needs: number[]][] = [
  [18010101, 101, '初出茅廬', '角色達到{0}級', 'level', [5, 10, 20, 40]],
  [18010301, 101, '力能扛鼎', '戰力達到{0}', 'profileFc', [50_000, 250_000]],
  [18010401, 101, '日日新', '累計登入{0}天', 'loginDays', [7, 100]],
  [18010501, 101, '一路向前', '擊敗{0}名攔路的對手', 'pvePoint', [8]],
  [18010201, 102, '言而有信', '完成{0}個劇情或尋蹤任務', 'questsFinish', [1, 5, 10]],
  [18010601, 102, '高朋滿座', '結識{0}位夥伴', 'warriorCount', [5, 30]],
  [18010701, 102, '座上貴賓', '貴賓達到{0}級', 'vipLevel', [12]],
  [18010801, 102, '不吝賜教', '與人切磋{0}次', 'npcAttack', [20]],
  [18010901, 103, '掌櫃的', '回客棧看看{0}次', 'innOpen', [10, 100]],
  [18011001, 103, '靠山吃山', '獵得{0}隻獵物', 'huntCount', [30]],
  [18011101, 103, '破殼之喜', '敲開{0}枚靈卵', 'elfEgg', [20]],
  [18011201, 103, '行囊漸豐', '擁有{0}種物品', 'itemKinds', [100, 250]],
  [18020101, 201, '山水相識', '通關{0}處場景', 'pveScene', [1, 2]],
  [18020201, 201, '風塵僕僕', '在江湖上走過{0}天', 'loginDays', [30]],
  [18020301, 202, '草蛇灰線', '禦靈尋蹤{0}次', 'elfTreasure', [5, 50]],
  [18020401, 202, '俯拾皆是', '收成{0}次', 'farmReap', [10, 80]],
  [18020501, 201, '煙波釣徒', '釣起{0}條魚', 'fishCatch', [30, 300]],
  [18020601, 201, '霧裡尋路', '通關迷宮{0}次', 'maze', [10, 50]],
  [18020701, 202, '不負所託', '送達{0}份外送', 'takeoutDone', [10, 100]],
  [18030101, 301, '不打不相識', '贏得{0}場戰鬥', 'pveFight', [3, 30]],
  [18030201, 301, '過關斬將', '擊敗{0}名攔路的對手', 'pvePoint', [3, 8]],
  [18030301, 302, '登台亮相', '在競技場挑戰{0}次', 'arenaFight', [5, 50]],
  [18030401, 302, '點到為止', '與人切磋{0}次', 'npcAttack', [5, 40]],
  [18030501, 301, '降妖有術', '討伐妖王{0}次', 'demonFight', [10, 50]],
  [18030601, 301, '威震一方', '戰力達到{0}', 'profileFc', [300_000, 350_000]],
  [18030701, 302, '同仇敵愾', '挑戰仙盟首領{0}次', 'clanBoss', [10, 60]],
  [18040101, 401, '水裡的字', '在一處風景停留{0}分鐘', 'formInMapTime', [60]],
  [18040201, 401, '戳一戳', '對同一個人點了{0}下', 'photoClickCount', [20]],
  [18040301, 401, '姑娘請留步', '在圖鑑裡點一位女俠{0}下', 'photoPigHand', [30]],
  [18040401, 401, '相看兩不厭', '對著一頁圖鑑看了{0}分鐘', 'photoSelectSexStayTime', [5]],
  [18040501, 401, '顧影自憐', '看自己的圖鑑{0}分鐘', 'photoMajorStayTime', [3]],
  [18040601, 401, '坐看雲起', '在一處風景停留{0}分鐘', 'formInMapTime', [180]],
];

const levels = chains.flatMap(([from, smallType, name, desc, needType, needs], chain) =>
  needs.map(
    (needNum, i): Row => ({
      id: from + i,
      name,
      desc,
      needType,
      needNum,
      type: Math.floor(smallType / 100),
      smallType,
      mergeType: 1801 + chain,
      items: [
        { id: JADE, num: 10 * (i + 1) },
        smallType > HIDDEN * 100 ? { id: STAR_SAND, num: 5 } : { id: COPPER, num: 2000 * (i + 1) },
      ],
    }),
  ),
);

const limited = (id: number, days: number, row: Row): Row => ({
  id,
  type: LIMITED,
  mergeType: id,
  cycle: days * DAY,
  ...row,
});

/** Achievements. The lists show those of one `mergeType` as one line. */
export default sheet<Row>(
  [
    ...levels,
    limited(18050101, 7, {
      name: '七日之約',
      desc: '七日內贏得{0}場戰鬥',
      needType: 'pveFight',
      needNum: 5,
      items: [{ id: JADE, num: 50 }],
    }),
    limited(18050201, 3, {
      name: '月下尋蹤',
      desc: '三日內禦靈尋蹤{0}次',
      needType: 'elfTreasure',
      needNum: 4,
      feature: 1900105,
      items: [
        { id: STAR_SAND, num: 10 },
        { id: JADE, num: 30 },
      ],
    }),
    limited(18050301, 14, {
      name: '擂台爭鋒',
      desc: '十四日內在競技場挑戰{0}次',
      needType: 'arenaFight',
      needNum: 30,
      items: [
        { id: PILL, num: 3 },
        { id: JADE, num: 100 },
        { id: COPPER, num: 50_000 },
      ],
    }),
  ],
  { items: 'item', feature: 'feature', smallType: 'achieveSmallType' },
);
