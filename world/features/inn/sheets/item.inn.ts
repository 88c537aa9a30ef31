import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  { id: 10100035, name: '客棧評價', color: 4, category: 101, icon: 'lantern', desc: '客人的口碑。' },
  { id: 10200002, name: '客棧經驗', color: 4, category: 102, icon: 'bowl', desc: '使客棧成長的歷練。' },
  { id: 34000001, name: '吆喝鑼', color: 3, category: 321, icon: 'bell', desc: '讓更多客人上門。' },
]);
