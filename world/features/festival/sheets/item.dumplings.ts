import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>(
  ['白菜', '三鮮', '蟹黃'].map((filling, i) => ({
    ...{ id: 23010001 + i, name: `${filling}餃子`, color: i + 2, category: 2301, icon: 'bowl' },
    desc: '趁熱送給場景裡的客人。',
  })),
);
