/*
 * Declares the story's features with their order and levels. Where displayLevel and level are both
 * given, the first is never higher: dreams have 8 and 12, chapters 3 and 5. The ids 10010401 to
 * 10010403 extend 100104.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  { id: 100101, name: '劇情回顧', order: 20, pos: 2 },
  {
    id: 100102,
    name: '夢境',
    order: 30,
    pos: 2,
    displayLevel: 8,
    level: 12,
    featureDesc: '走進別人的夢裡，看故事還能怎麼收場。',
  },
  { id: 100104, name: '章節', order: 40, pos: 2, displayLevel: 3, level: 5 },
  { id: 10010401, name: '章節', order: 50 },
  { id: 10010402, name: '劇情分享', order: 60 },
  { id: 10010403, name: '夢醒', order: 70 },
  { id: 100105, name: '夢境預覽', order: 80, pos: 2, displayLevel: 12, level: 12 },
]);
