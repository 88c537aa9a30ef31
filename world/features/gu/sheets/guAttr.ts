import { type RowOf, sheet } from '../../../game/sheet';

const STATS = ['攻擊', '物防', '仙防', '生命'];
/** What each kind of gu calls its attack, its defences and its life. */
const NAMES = [
  ['銳角', '硬殼', '明鱗', '厚體'],
  ['鋒翅', '粉障', '迷香', '靈息'],
  ['毒顎', '節甲', '避瘴', '綿身'],
  ['絲刃', '繭衣', '靜絲', '長命'],
];

export default sheet<RowOf<'guAttr'>>(
  NAMES.flatMap((names, type) =>
    names.map((name, i) => ({ type: type + 1, attrType: i + 1, name, attrName: STATS[i] })),
  ),
  { type: 'guType' },
  ['type', 'attrType'],
);
