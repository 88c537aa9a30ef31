import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'rule'>>([
  {
    id: 4001,
    content: [
      '一位夥伴可以有多個<#o>形態<#n>，各有自己的模樣、品質、五行與技能。',
      '持有<#o>形態卡<#n>或集齊<#o>碎片<#n>即可啟動；兩者都有時先用形態卡。',
      '已啟動的形態可以隨時切換。等級與裝備共用，<#o>星級與覺醒<#n>各自計算。',
      '為某個形態打造的神兵，會在切換形態時卸回囊中。',
    ].join('<br>'),
  },
]);
