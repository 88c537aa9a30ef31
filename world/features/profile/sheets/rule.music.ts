import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'rule'>>([
  {
    id: 18010,
    content: [
      '得到一份曲譜後，可在這裡<#o>啟動<#n>，仙音就歸你了。',
      '啟動過的仙音可設為<#o>客棧音樂<#n>，客人進門就聽得見。',
      '不拖動進度、從頭聽到尾，才算<#o>完整播放<#n>一次。',
    ].join('<br>'),
  },
]);
