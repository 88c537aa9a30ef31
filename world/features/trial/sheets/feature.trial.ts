/*
 * Names and orders the menu entries of the trials as one flat list. The tree lies in the ids: a
 * child's id begins with its parent's, so 1005010202 belongs under 10050102, and that under
 * 100501. The order column climbs by 10 from row to row. Other code refers to these ids as plain
 * numbers, such as 1005010203 and 10050106, so renumbering a row means changing them there too.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  { id: 1005, name: '試煉', order: 1390, pos: 1, level: 8, featureDesc: '塔有九層，人有九難，本事要在這裡磨。' },
  { id: 100501, name: '歷練', order: 1400 },
  { id: 10050101, name: '競技場', order: 1410 },
  { id: 10050102, name: '試煉之地', order: 1420 },
  { id: 1005010201, name: '五靈法陣', order: 1430 },
  { id: 1005010202, name: '試煉塔', order: 1440 },
  { id: 1005010203, name: '蠱塔', order: 1450, level: 32 },
  { id: 10050103, name: '須臾幻境', order: 1460, level: 28, featureDesc: '一境二十重，精力用完就得止步。' },
  { id: 10050104, name: '跨服競技', order: 1470, level: 40, featureDesc: '山外有山，去會一會別處的高手。' },
  { id: 10050106, name: '組隊試煉', order: 1480, level: 30, featureDesc: '一個人打不過的，三個人試試。' },
  { id: 10050107, name: '練劍', order: 1490, level: 24, featureDesc: '對手一撥接一撥，看你撐得到第幾撥。' },
  { id: 1005010701, name: '銅人巷', order: 1500 },
  { id: 1005010702, name: '鐵衣樓', order: 1510 },
  { id: 10050108, name: '神樹', order: 1520, level: 36, featureDesc: '各服的人一同往上爬，看誰站得最高。' },
  { id: 100501081, name: '首領獎勵', order: 1530 },
  { id: 1005010811, name: '傷害排行', order: 1540 },
  { id: 1005010812, name: '排名獎勵', order: 1550 },
  { id: 1005010813, name: '傷害獎勵', order: 1560 },
  { id: 1005011, name: '競技場獎勵', order: 1570 },
  { id: 1005012, name: '跨服競技獎勵', order: 1580 },
]);
