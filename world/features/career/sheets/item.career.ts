import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  {
    id: 10100025,
    name: '獵幣',
    color: 3,
    category: 101,
    icon: 'coin+bow',
    desc: '打獵得來，可在獵戶處換物。',
    path: ['1#hunter'],
  },
  {
    id: 10100028,
    name: '農幣',
    color: 3,
    category: 101,
    icon: 'coin+herb',
    desc: '賣作物得來，可在農家換物。',
    path: ['1#farmer'],
  },
  { id: 10200009, name: '釣魚經驗', color: 3, category: 102, icon: 'fish+arrowUp', desc: '使漁夫成長的歷練。' },
  { id: 10300018, name: '活力', color: 3, category: 103, icon: 'bolt', desc: '釣魚與打獵要用的活力。' },
  { id: 10300019, name: '魚餌', color: 3, category: 103, icon: 'hook', desc: '增加釣魚次數。' },
  { id: 10300020, name: '翻簍令', color: 3, category: 103, icon: 'token+fish', desc: '增加翻魚簍的獎勵次數。' },
  { id: 10300022, name: '拼圖盒', color: 3, category: 103, icon: 'box+jigsaw', desc: '增加拼圖的獎勵次數。' },
  { id: 10300023, name: '箭袋', color: 3, category: 103, icon: 'pouch+bow', desc: '增加打獵次數。' },
  { id: 10300038, name: '畫筆', color: 3, category: 103, icon: 'brush', desc: '增加一筆畫的獎勵次數。' },
  {
    id: 32600001,
    name: '大賽令',
    color: 4,
    category: 326,
    icon: 'token+hammer',
    desc: '行業大賽的信物，可在大賽兌換處換取獎品。',
    path: ['1#contest', '2#大賽的登入、任務與小遊戲'],
  },
]);
