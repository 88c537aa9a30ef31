import { type RowOf, sheet } from '../../../game/sheet';

const PERSON = 5;

const guest = (id: number, name: string, assets: number, x: number, y: number, dir: number): RowOf<'pvePoint'> => ({
  id,
  name,
  type: PERSON,
  scene: 1004,
  x,
  y,
  dir,
  assets,
  hide: true,
  dialogues: [id * 100 + 1],
});

/** The guests of the lantern market. Each is there from his day on. */
export default sheet<RowOf<'pvePoint'>>([
  guest(10040001, '賣燈梁姑', 110149, 440, 940, 4),
  guest(10040002, '小滿', 110147, 800, 1080, 4),
  guest(10040003, '說書人', 110150, 1180, 950, 6),
  guest(10040004, '燈市夫人', 110151, 1460, 1100, 6),
]);
