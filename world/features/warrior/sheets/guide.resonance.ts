import { type RowOf, sheet } from '../../../game/sheet';

const [PROTAGONIST, PARTNERS] = [1003, 1004];

/** The talent, the level of the resonance, and its formations. */
export default sheet<RowOf<'guide'>>([
  { id: 11301, text: '夥伴的<#c>天賦<#n>可以提升了。', count: 1, feature: PARTNERS },
  { id: 11303, text: '就從<#c>這一位<#n>開始。' },
  { id: 11304, text: '到<#c>天賦<#n>這一頁。' },
  { id: 11305, text: '點亮<#c>十顆星<#n>，天賦就能升一級。' },
  { id: 23001, text: '靈氣聚得夠了，<#c>去引它共鳴<#n>。', count: 1, feature: PROTAGONIST },
  { id: 23003, text: '打開<#c>靈氣共鳴<#n>。' },
  { id: 23004, text: '到<#c>共鳴等級<#n>這一頁。' },
  { id: 23005, text: '每升一級，<#c>全體夥伴<#n>都會變強。' },
  { id: 24001, text: '共鳴的<#c>子陣<#n>還有空位。', count: 1, feature: PROTAGONIST },
  { id: 24003, text: '打開<#c>靈氣共鳴<#n>。' },
  { id: 24004, text: '到<#c>共鳴等級<#n>這一頁。' },
  { id: 24005, text: '點這顆<#c>靈珠<#n>。' },
  { id: 24006, text: '先選一個<#c>陣位<#n>。' },
  { id: 24007, text: '再請<#c>這位夥伴<#n>上陣。' },
]);
