import { type RowOf, sheet } from '../../../game/sheet';

const NAMES =
  '微笑 大笑 吐舌 喜歡 害羞 大哭 發愁 生氣 疑問 得意 驚訝 流汗 睡覺 暈倒 偷笑 無語 燈籠 喝茶 鮮花 愛心 銅錢 比劍 禮物 煙花';

/** The small pictures of the chat. */
export default sheet<RowOf<'face'>>(NAMES.split(' ').map((name, i) => ({ id: i + 1, name, icon: `face${i + 1}` })));
