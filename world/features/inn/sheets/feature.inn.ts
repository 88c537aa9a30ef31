import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  { id: 1002, name: '客棧', order: 150, pos: 1, level: 7, featureDesc: '渡口邊的老客棧交給你了，客人正在路上。' },
  { id: 100205, name: '客棧資訊', order: 190 },
  { id: 10020501, name: '收益', order: 200 },
  { id: 10020502, name: '客棧星級', order: 210, innLevel: 3, featureDesc: '點亮十步星路，客棧就能升一星。' },
  { id: 10020503, name: '跑堂', order: 220 },
  { id: 100206, name: '傢俱', order: 230 },
  { id: 10020601, name: '傢俱', order: 240 },
  { id: 10020602, name: '外觀', order: 250 },
  { id: 100209, name: '吆喝', order: 260 },
  { id: 100210, name: '客人與食譜', order: 270, innLevel: 2, featureDesc: '認識每一位客人，記住他愛吃什麼。' },
  { id: 10021001, name: '客人', order: 280 },
  { id: 10021002, name: '食譜', order: 290 },
  { id: 1002100201, name: '食譜升級', order: 300, innLevel: 4, featureDesc: '拿手菜越做越快，也越賣越貴。' },
  { id: 100211, name: '招財', order: 305, innLevel: 3, featureDesc: '每天搖一搖財神樹，總有收穫。' },
  { id: 100212, name: '客棧麻煩', order: 310 },
  { id: 100213, name: '外送', order: 320, level: 15 },
  { id: 100214, name: '宴席', order: 330, level: 18 },
  { id: 100215, name: '自動吆喝', order: 340, innLevel: 5, featureDesc: '一聲鑼響，把時長一次疊滿。' },
  { id: 100216, name: '練功房', order: 350, level: 20 },
]);
