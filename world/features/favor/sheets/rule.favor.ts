import { type RowOf, sheet } from '../../../game/sheet';

const favor = [
  '結識夥伴後，可以用<#o>閒聊<#n>、<#o>互動<#n>與<#o>贈禮<#n>提升他的好感。',
  '每日與<#o>3位<#n>夥伴閒聊可得好感，同一位夥伴每日只計一次。',
  '所有夥伴共用每日的互動次數，答對或獲勝可得更多好感。',
  '好感每升一級，全體夥伴的屬性都會提升，並獲得<#o>信譽<#n>。',
  '信譽達到新的等級，可領取信譽獎勵。',
];

export default sheet<RowOf<'rule'>>([{ id: 2601, content: favor.join('<br>') }]);
