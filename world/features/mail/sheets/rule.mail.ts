import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'rule'>>([
  {
    id: 1801,
    content:
      '信件保留<#o>30天<#n>，逾期連同附件一併清除，請及時領取。<br>附件未領取的信件不能刪除。<br>達到<#o>20級<#n>後，可以一鍵領取全部附件。',
  },
]);
