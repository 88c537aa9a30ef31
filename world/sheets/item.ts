import { type RowOf, sheet } from '../game/sheet';

export default sheet<RowOf<'item'>>(
  [
    { id: 10100001, name: '玉石', color: 5, category: 101, icon: 'jade', desc: '溫潤的玉石，處處用得上。' },
    { id: 10100011, name: '銅錢', color: 3, category: 101, icon: 'coin', desc: '江湖通行的銅錢。' },
    { id: 10200001, name: '經驗', color: 4, category: 102, icon: 'exp', desc: '使角色成長的歷練。' },
    { id: 10300001, name: '體力', color: 3, category: 102, icon: 'strength', desc: '探索四方要用的體力，會慢慢恢復。' },
  ],
  { category: 'itemCategory', awards: 'item' },
);
