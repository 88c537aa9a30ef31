import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'rule'>>([
  { id: 7001, content: '加入仙盟後，可以參加仙盟首領、守護獸與仙盟戰。<br>離開仙盟<#r>24小時<#n>內不能加入新的仙盟。' },
]);
