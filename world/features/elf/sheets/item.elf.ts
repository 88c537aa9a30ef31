/*
 * Defines the items of the spirit features, with the spirits themselves taken from kinds. A spirit
 * does not stack, since each has its own growth, and its resNum is what resolveElf multiplies: 300
 * for colour 3, 500 for colour 5.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { BLOSSOM, EXPERIENCE, FOREST_MAP, kinds, MARROW, MARSH_MAP } from '../kinds';

const path = ['1#elfTreasure'];
/**
 * Shared by both maps. The category is the number under which itemUses handles them, so a change
 * here has to be made there too.
 */
const map = { category: 1301, icon: 'map', usable: true, showUseView: true, featureId: 1900105, path };

export default sheet<RowOf<'item'>>([
  {
    id: EXPERIENCE,
    name: '禦靈經驗',
    color: 4,
    category: 101,
    icon: 'egg+arrowUp',
    desc: '提升禦靈等級。',
    path: [...path, '2#分解禦靈'],
  },
  { id: 10300007, name: '尋蹤令', color: 4, category: 103, icon: 'token+map', desc: '增加尋蹤次數。' },
  { id: MARROW, name: '靈髓', color: 4, category: 340, icon: 'drop', desc: '禦靈升星時用得上。', path },
  { id: BLOSSOM, name: '醒靈花', color: 5, category: 340, icon: 'flower', desc: '點亮禦靈的覺醒節點。', path },
  { id: 39900004, name: '禦靈', color: 4, category: 398, icon: 'egg', desc: '循著尋蹤圖，就能找到牠們。', path },
  ...kinds.map(({ id, name, color, desc }) => ({
    id,
    name,
    color,
    desc,
    category: 1101,
    stack: 1,
    resNum: 100 * color,
    path,
  })),
  { id: FOREST_MAP, name: '霧林尋蹤圖', color: 4, desc: '攤開這張圖，禦靈的氣息就在身邊。', ...map },
  { id: MARSH_MAP, name: '蘆灘尋蹤圖', color: 5, desc: '圖上標著蘆花灘裡禦靈出沒之處。', ...map },
]);
