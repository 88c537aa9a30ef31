import { type RowOf, type SheetFile, sheet } from '../../../game/sheet';
import type { PreyRow } from './prey';

/** Materials of bows, and bows and prey as things to look at. */
export default ((rowsOf) =>
  sheet<RowOf<'item'>>([
    {
      id: 200100001,
      name: '三色羽',
      color: 3,
      category: 2001,
      icon: 'feather',
      desc: '製作三羽弓的材料。',
      path: ['2#獵戶處兌換'],
    },
    {
      id: 200100002,
      name: '不化霜',
      color: 4,
      category: 2001,
      icon: 'shard',
      desc: '製作霜弦弓的材料。',
      path: ['2#獵戶處兌換'],
    },
    {
      id: 200100003,
      name: '月角',
      color: 5,
      category: 2001,
      icon: 'fang',
      desc: '製作逐月弓的材料。',
      path: ['2#獵戶處兌換'],
    },
    ...rowsOf('huntBow').map(({ id, name, itemTemplateId, desc }) => ({
      id: itemTemplateId,
      name,
      color: 1 + id!,
      category: 2003,
      icon: `hunt_bow_${id}`,
      desc,
    })),
    ...(rowsOf('prey') as PreyRow[]).map(({ id, name, color, itemTemplateId, desc }) => ({
      id: itemTemplateId,
      name,
      color,
      category: 2002,
      target: id,
      icon: `prey_${id}`,
      desc,
    })),
  ])) satisfies SheetFile;
