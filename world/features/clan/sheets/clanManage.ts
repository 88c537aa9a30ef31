import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'clanManage'>>([
  { id: 1, name: '申請列表', posReq: 3 },
  { id: 2, name: '修改徽章', posReq: 3 },
  { id: 3, name: '修改名稱', posReq: 4 },
  { id: 4, name: '仙盟日誌', posReq: 1 },
  { id: 5, name: '退出仙盟', posReq: 1 },
]);
