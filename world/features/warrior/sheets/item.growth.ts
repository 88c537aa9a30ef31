import { type RowOf, sheet } from '../../../game/sheet';

const PILL_PATH = ['2#夥伴重生時返還'];
const RETURNED = '2#夥伴進入共鳴槽位時返還';
const MILESTONES = '2#福利中心的里程碑獎勵';

export default sheet<RowOf<'item'>>([
  {
    id: 10100151,
    name: '天地靈氣',
    color: 5,
    category: 101,
    icon: 'cloud',
    desc: '提升天賦與共鳴等級，開啟共鳴臺的陣位。',
    path: [RETURNED],
  },
  {
    id: 32000001,
    name: '一重經驗丹',
    color: 2,
    category: 331,
    icon: 'gourd',
    resNum: 100,
    desc: '夥伴經驗增加100。',
    path: PILL_PATH,
  },
  {
    id: 32000002,
    name: '二重經驗丹',
    color: 3,
    category: 331,
    icon: 'gourd',
    resNum: 1000,
    desc: '夥伴經驗增加1000。',
    path: PILL_PATH,
  },
  {
    id: 32000003,
    name: '三重經驗丹',
    color: 4,
    category: 331,
    icon: 'gourd',
    resNum: 10000,
    desc: '夥伴經驗增加10000。',
    path: PILL_PATH,
  },
  {
    id: 34000020,
    name: '星砂',
    color: 4,
    category: 337,
    icon: 'pouch+star',
    desc: '點亮星位的細砂。',
    path: [MILESTONES],
  },
  {
    id: 34000021,
    name: '覺醒印',
    color: 5,
    category: 337,
    icon: 'seal+star',
    desc: '喚醒夥伴沉睡的力量。',
    path: [MILESTONES],
  },
  {
    id: 34000022,
    name: '五氣丹',
    color: 5,
    category: 337,
    icon: 'pill',
    desc: '調和五氣的丹藥。',
    path: [MILESTONES],
  },
  { id: 34000023, name: '淬體珠', color: 4, category: 337, icon: 'orb', desc: '修煉身體的靈珠。', path: [RETURNED] },
]);
