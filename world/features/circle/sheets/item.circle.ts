import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  { id: 34000014, name: '輪轉鑰匙', color: 5, category: 340, icon: 'gear', desc: '轉動輪轉的幸運輪。' },
  { id: 34600001, name: '輪轉幣', color: 4, category: 346, icon: 'coin', desc: '輪轉活動的錢幣。' },
  { id: 36400001, name: '同心符', color: 4, category: 364, icon: 'token', desc: '同心協力的憑證。' },
]);
