import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  { id: 10100111, name: '靈物經驗', color: 4, category: 101, icon: 'peach', desc: '提升靈物等級。' },
  { id: 10300007, name: '尋蹤令', color: 4, category: 103, icon: 'scroll', desc: '增加尋蹤次數。' },
  { id: 39900004, name: '靈物指引', color: 3, category: 398, icon: 'scroll', desc: '靈物的來處。' },
  {
    id: 110100001,
    name: '燈火貓',
    color: 3,
    category: 1101,
    icon: 'lantern',
    desc: '只在夜裡出沒，尾巴上有一點火。',
  },
  { id: 110100002, name: '渡口狸', color: 4, category: 1101, icon: 'mask', desc: '替人看船，收一尾小魚。' },
  { id: 110100003, name: '餘燼狐', color: 5, category: 1101, desc: '火滅了以後，它才出來。' },
  {
    id: 130100001,
    name: '霧林尋蹤圖',
    color: 4,
    category: 1301,
    icon: 'map',
    usable: true,
    showUseView: true,
    desc: '圖上標著靈物出沒之處。',
  },
]);
