import { type RowOf, sheet } from '../../../game/sheet';

const PARTNERS = 1004;
/** A goal leads this way whenever the player asks for it. */
const ALWAYS = 99;

/** Recruiting, stars, levels and dressing. */
export default sheet<RowOf<'guide'>>([
  { id: 11401, text: '有人想與你同行，<#c>去看看<#n>。', count: 1, feature: PARTNERS },
  { id: 11403, text: '<#c>點一下<#n>，請這位夥伴入隊。' },
  { id: 11501, text: '星砂夠了，<#c>去點亮星位<#n>。', count: 1, feature: PARTNERS },
  { id: 11503, text: '<#c>這一位<#n>可以升星。' },
  { id: 11504, text: '到<#c>升星<#n>這一頁。' },
  { id: 11505, text: '點亮<#c>十個星位<#n>，就能升一星。' },
  { id: 11701, text: '囊裡有經驗丹，<#c>給夥伴升級<#n>吧。', count: 1, feature: PARTNERS },
  { id: 11703, text: '<#c>這一位<#n>可以升級了。' },
  { id: 11705, text: '升級在<#c>裝備<#n>這一頁。' },
  { id: 11706, text: '點<#c>升級<#n>。' },
  { id: 11707, text: '經驗丹會<#c>從小的用起<#n>，放心點。' },
  { id: 11801, text: '得了更好的裝備，<#c>去換上<#n>。', count: 1, feature: PARTNERS },
  { id: 11803, text: '先給<#c>自己<#n>換。' },
  { id: 11804, text: '到<#c>裝備<#n>這一頁。' },
  { id: 11805, text: '<#c>點一下<#n>，最好的就都穿上了。' },
  { id: 1013001, text: '去給夥伴<#c>升星<#n>。', count: ALWAYS },
  { id: 1013003, text: '挑<#c>一位夥伴<#n>。' },
  { id: 1013004, text: '到<#c>升星<#n>這一頁。' },
  { id: 1013005, text: '<#c>點這裡<#n>，星位就亮了。' },
  { id: 1014001, text: '去給夥伴<#c>升級<#n>。', count: ALWAYS },
  { id: 1014003, text: '挑<#c>一位夥伴<#n>。' },
  { id: 1014004, text: '升級在<#c>裝備<#n>這一頁。' },
  { id: 1014005, text: '點<#c>升級<#n>。' },
  { id: 1014006, text: '連升幾級，<#c>一次點完<#n>。' },
]);
