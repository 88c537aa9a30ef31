import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'rule'>>([
  { id: 101, content: '關注與互相關注的人數有上限。<br>拉黑之後，雙方都看不見彼此的訊息。' },
  { id: 102, content: '今日已領取的友情晶玉。<br>每位好友每日可互贈一次，次數於0點重置。' },
  { id: 103, content: '黑名單的人數有上限。<br>名單中的玩家無法關注你，他的訊息也不再顯示。' },
  { id: 104, content: '關注了你、而你尚未關注的玩家。<br>你也關注對方之後，你們便成為好友。' },
]);
