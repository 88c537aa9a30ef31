import { type RowOf, sheet } from '../../../game/sheet';

const PERSON = 5;

const person = (id: number, name: string, assets: number, x: number, y: number, dir: number): RowOf<'pvePoint'> => ({
  id,
  name,
  type: PERSON,
  scene: 1004,
  x,
  y,
  dir,
  assets,
  dialogues: [id * 100 + 1],
});

/** Each is there from his day of the festival on. */
const guest = (...of: Parameters<typeof person>) => ({ ...person(...of), hide: true });

/** The people of the lantern market, and its guests. */
export default sheet<RowOf<'pvePoint'>>([
  person(10040011, '湯圓阿嫂', 110158, 745, 920, 6),
  person(10040012, '糖畫老劉', 110159, 1040, 960, 6),
  guest(10040001, '賣燈梁姑', 110149, 440, 940, 4),
  guest(10040002, '小滿', 110147, 800, 1080, 4),
  guest(10040003, '說書人', 110150, 1180, 950, 6),
  guest(10040004, '燈市夫人', 110151, 1460, 1100, 6),
]);
