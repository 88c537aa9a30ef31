import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  { id: 8005, name: '任務', order: 1670, pos: 13, displayLevel: 6, level: 9 },
  { id: 800501, name: '每日任務', order: 1680 },
  { id: 800502, name: '每週任務', order: 1690 },
  {
    id: 18001,
    name: '成就',
    order: 1760,
    pos: 13,
    displayLevel: 6,
    level: 9,
    featureDesc: '走過的路，都有人替你記著。',
  },
  { id: 1800101, name: '成就', order: 1770 },
  { id: 180010101, name: '成長', order: 1780 },
  { id: 180010102, name: '遊歷', order: 1790 },
  { id: 180010103, name: '征戰', order: 1800 },
  { id: 180010104, name: '隱藏', order: 1810 },
  { id: 1800101041, name: '隱藏成就獎勵', order: 1820 },
  { id: 180010105, name: '仙音', order: 1830 },
  { id: 5017, name: '懸賞令', order: 3340, pos: 10, group: '福利', level: 15, displayLevel: 15 },
  { id: 501701, name: '獎勵', order: 3341 },
  { id: 501702, name: '任務', order: 3342 },
]);
