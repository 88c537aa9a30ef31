import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  {
    id: 15001,
    name: '古董收藏',
    order: 2336,
    pos: 10,
    displayLevel: 24,
    level: 24,
    featureDesc: '舊物有舊物的脾氣，修好了自會報答。',
  },
  { id: 1500101, name: '收藏', order: 950 },
  { id: 1500102, name: '收藏等級', order: 960 },
  { id: 1500103, name: '古董囊', order: 970 },
  { id: 150010301, name: '古董', order: 975 },
  { id: 150010302, name: '一鍵回收', order: 980 },
  { id: 1500104, name: '還原', order: 990 },
  { id: 1004010105, name: '佩戴', order: 1070, level: 34 },
  { id: 1004010106, name: '魄晶升級', order: 1080, level: 34 },
  { id: 10040104, name: '魄晶', order: 1130, level: 34, featureDesc: '嵌在裝備旁，力氣就從石頭裡來。' },
  { id: 1004010401, name: '幻境', order: 1140 },
  { id: 1004010402, name: '分解', order: 1150 },
  { id: 1004010403, name: '魄晶囊', order: 1160 },
  { id: 1004010404, name: '鍛造', order: 1170 },
  { id: 1004010405, name: '深層幻境', order: 1180, level: 38 },
  { id: 1004010406, name: '仙淵幻境', order: 1190, level: 44 },
  { id: 1004010431, name: '魄晶', order: 1200 },
]);
