import { type RowOf, sheet } from '../../../game/sheet';

const mirages = [
  ['魄晶幻境', '妖魔散去之處，拾得各色<#o>魄晶<#n>。'],
  ['深層幻境', '除魄晶外，可獲得各屬性<#o>合成石<#n>，用於合成真·魄晶。'],
  ['仙淵幻境', '除魄晶外，可獲得各屬性<#o>仙·合成石<#n>，用於合成仙·魄晶。'],
];

export default sheet<RowOf<'devilMirageType'>>(
  mirages.map(([name, desc], i) => ({ type: i + 1, name, desc, fastConsume: { id: 34000003, num: i + 1 } })),
  { fastConsume: 'item' },
  ['type'],
);
