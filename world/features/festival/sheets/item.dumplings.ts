import { type RowOf, sheet } from '../../../game/sheet';

const FILLINGS = [
  ['白菜', 'cabbageDumplings'],
  ['三鮮', 'seafoodDumplings'],
  ['蟹黃', 'crabDumplings'],
];

export default sheet<RowOf<'item'>>(
  FILLINGS.map(([filling, icon], i) => ({
    ...{ id: 23010001 + i, name: `${filling}餃子`, color: i + 2, category: 2301, icon },
    desc: '趁熱送給場景裡的客人。',
  })),
);
