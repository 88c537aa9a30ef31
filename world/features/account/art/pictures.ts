/*
 * Pairs the paths of the login pictures with the functions that draw them. A star stands for a
 * varying part of the path, which a drawing function may receive, as `page` and `part` show.
 */
import { loginPicture } from '../../../art/backdrop';
import * as emblem from '../../../art/emblem';
import { upright } from '../../../art/lettering';
import { each, pictures, upTo } from '../../../art/pictures';
import { lanternFeast } from './feast';
import { reconnecting } from './reconnect';

/** Of which a login has pages of its own. */
const EDITIONS = ['kvt_android', 'zk_ios'];

/**
 * Where a path has two stars, the first is the edition, which the drawing ignores, so both
 * editions get the same pages. `reconnecting` answers null for a part it does not know.
 */
export default pictures({
  files: {
    'unversion/default.jpg': () => loginPicture(),
    'login/bg/*.jpg': each(() => loginPicture(), ['default', 'zkad']),
    'login/notice/lantern.png': () => lanternFeast('燈會將至', ['霧燈渡口今夜點燈。', '帶上燈油，來河邊坐坐。']),
    'login/logo/*.png': () => upright('霽山錄', 112),
    'login/agreement/*/*.png': each(
      (_, page) => emblem.page('用戶協議', [`第 ${page} 頁`, '請遵守江湖規矩，善待同道。']),
      EDITIONS,
      upTo(3),
    ),
    'login/privacy/*/*.png': each(
      (_, page) => emblem.page('隱私政策', [`第 ${page} 頁`, '你的名字，只有你願意時才告訴旁人。']),
      EDITIONS,
      upTo(3),
    ),
    '**/connect_*.png': (_, part) => reconnecting(part),
  },
});
