import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'rule'>>([
  {
    id: 6201,
    content: [
      '每個練功位置同一時間容得下<#o>一位夥伴<#n>，每次練功<#o>4小時<#n>。',
      '練成後點一下，就能收下他<#o>自身的碎片<#n>。',
      '紫色以上的形態才能練功。',
      '客棧等級越高，能解鎖的位置越多。',
    ].join('<br>'),
  },
]);
