import type { Goods } from '../../game/sheet';
import type { Goal } from '../quests/goals';

interface Stage {
  id: number;
  /** What its rank goes by. */
  title: string;
  /** Who celebrates it. */
  assets: number;
  /** What its first two quests ask for. */
  needType: Goal;
  /** Below its three quests, the third one. */
  other: [needType: Goal, needNum: number];
  /** What strengthens that: the goods of its shop and of its rank. */
  goods: Goods[];
}

const [JADE, PILL, ORE, BOOK] = [10100001, 32000003, 32400012, 34000022];

const goods = (id: number, num: number): Goods => ({ id, num });

/** The revel has a stage a day, each about another line of growth. All growth is its own: no event beside it asks for any. */
export const stages: Stage[] = [
  {
    id: 1001,
    title: '天賦',
    assets: 110107,
    needType: 'talentStar',
    other: ['warriorLevel', 5],
    goods: [goods(BOOK, 3), goods(PILL, 5), goods(ORE, 5)],
  },
  {
    id: 1002,
    title: '禦靈',
    assets: 110104,
    needType: 'elfLevel',
    other: ['warriorLottery', 1],
    goods: [goods(34000001, 20), goods(PILL, 5), goods(ORE, 5)],
  },
  {
    id: 1003,
    title: '修煉',
    assets: 110108,
    needType: 'foster',
    other: ['warriorLevel', 5],
    goods: [goods(34000020, 3), goods(PILL, 5), goods(ORE, 5)],
  },
  {
    id: 1004,
    title: '裝備',
    assets: 110105,
    needType: 'strengthen',
    other: ['warriorStar', 1],
    goods: [goods(ORE, 10), goods(33600005, 10), goods(33600006, 10)],
  },
  {
    id: 1005,
    title: '夥伴等級',
    assets: 110102,
    needType: 'warriorLevel',
    other: ['warriorLottery', 1],
    goods: [goods(PILL, 10), goods(32000002, 20), goods(ORE, 5)],
  },
  {
    id: 1006,
    title: '夥伴星級',
    assets: 110110,
    needType: 'warriorStar',
    other: ['strengthen', 5],
    goods: [goods(34000023, 20), goods(PILL, 5), goods(32000002, 20)],
  },
  {
    id: 1007,
    title: '群俠',
    assets: 110101,
    needType: 'warriorLottery',
    other: ['warriorLevel', 5],
    goods: [goods(34000021, 2), goods(PILL, 10), goods(34000023, 20)],
  },
];

export const FIRST_RANK = 61;
export const FIRST_SHOP = 3101;
/** The kind of requirement that a stage is to the buyers of its goods. */
export const STAGE = 3014;

export const prizes = (jade: number, stage: Stage, times = 1): Goods[] => [
  { id: JADE, num: jade },
  ...stage.goods.map(({ id, num }) => ({ id, num: num * times })),
];
