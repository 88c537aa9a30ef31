import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  { id: 5010, name: '遠古挖掘', order: 2600, pos: 10, activity: 3004, displayLevel: 15, level: 15 },
  { id: 31008, name: '四時活動', order: 3010, pos: 10, hub: true, displayLevel: 15, level: 15 },
  { id: 3100801, name: '三日登入', order: 3020, activity: 3028 },
  { id: 3100802, name: '召喚返利', order: 3030, activity: 3029 },
  { id: 3100803, name: '四時禮包', order: 3040, activity: 3031 },
  { id: 3100804, name: '每日一問', order: 3050, activity: 3032 },
  { id: 3100805, name: '限定召喚', order: 3060, activity: 3033 },
  { id: 3100806, name: '四時兌換', order: 3070, activity: 3034 },
  { id: 3100807, name: '四時尋寶', order: 3080, activity: 3036 },
  { id: 3100808, name: '四時幸運輪', order: 3084, activity: 3038 },
  { id: 3100809, name: '四時儲值', order: 3086, activity: 3039 },
  { id: 3100810, name: '翻樓禮包', order: 3090, activity: 3040 },
  { id: 3100811, name: '翻樓', order: 3100, activity: 3040 },
  { id: 3100812, name: '自選禮', order: 3110, activity: 3041 },
  { id: 3100813, name: '同心協力', order: 3120, areaActivity: 1015 },
  { id: 3100814, name: '心意', order: 3130, activity: 3042 },
]);
