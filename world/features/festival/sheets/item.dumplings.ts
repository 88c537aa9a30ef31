import { type RowOf, sheet } from '../../../game/sheet';

const DUMPLINGS: [name: string, icon: string, color: number][] = [
  ['白菜餃子', 'cabbageDumplings', 2],
  ['三鮮餃子', 'seafoodDumplings', 3],
  ['蟹黃餃子', 'crabDumplings', 4],
  ['韭菜鍋貼', 'leekDumplings', 3],
  ['鮮蝦煎餃', 'shrimpDumplings', 4],
  ['香菇蟹餃', 'mushroomDumplings', 5],
  ['家常餃子', 'plainDumplings', 1],
];

export default sheet<RowOf<'item'>>(
  DUMPLINGS.map(([name, icon, color], i) => ({
    id: 23010001 + i,
    name,
    color,
    category: 2301,
    icon,
    desc: '趁熱送給場景裡的客人。',
  })),
);
