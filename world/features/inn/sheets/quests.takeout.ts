import { INN_EXP } from '@/conf/inn/InnConstants';
import { sheet } from '../../../game/sheet';
import type { QuestRow } from '../../quests/quests';
import { MASKED_GUEST, NIGHT_WATCH } from './pvePoint.takeout';

const TAKEOUT = 17;
const [SCALE_MAN, WEAVER, GOOSE_CLERK, MILLER] = [10010002, 10010003, 10010004, 10080002];

const order = (id: number, customer: number, name: string, desc: string, copper: number, row: QuestRow = {}) => ({
  id,
  type: TAKEOUT,
  name,
  desc,
  needType: 'takeout',
  needNum: 1,
  needParams: [customer],
  targetDialogue: id * 100 + 3,
  items: [
    { id: 10100011, num: copper },
    { id: INN_EXP, num: 20 },
  ],
  ...row,
});

/** The ways of the takeouts. Who isn't there every day comes with his order. */
export default sheet<QuestRow>([
  order(60000010, SCALE_MAN, '秤過的桂花湯圓', '把桂花湯圓送給秤伯', 800),
  order(60000020, WEAVER, '雨天的叫花雞', '把叫花雞送給阿蒲', 800),
  order(60000030, GOOSE_CLERK, '入帳的清蒸魚', '把清蒸魚送給鵝帳房', 900),
  order(60000040, MILLER, '七籠小籠包', '把小籠包送到石磨谷，給石七', 1200),
  order(60000050, MASKED_GUEST, '不見臉的陽春麵', '把陽春麵送到蘆花灘，給蒙面客', 1500, { opens: [MASKED_GUEST] }),
  order(60000060, NIGHT_WATCH, '提神的紅燒肉', '把紅燒肉送到石磨谷，給夜哨', 1800, { opens: [NIGHT_WATCH] }),
  order(60000070, WEAVER, '去年的桂花湯圓', '把桂花湯圓送給阿蒲', 900),
  order(60000080, GOOSE_CLERK, '鵝看過的小籠包', '把小籠包送給鵝帳房', 900),
]);
