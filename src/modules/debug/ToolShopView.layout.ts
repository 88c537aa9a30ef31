/*
 * Lays out the search field, a single row of tabs that scrolls sideways, and an empty box over the
 * panel, which the view fills with its grid.
 */
import { backButton, bottomBar, fullFrame, input, list, node, panel, titleBar } from '@/component/layout';

export default fullFrame({}, [
  titleBar({ title: '商店', mark: '試' }),
  input({ var: 'inputTxt', prompt: '請輸入物品名稱', x: 24, y: 104, width: 672, height: 56 }),
  list({ var: 'tabList', scroll: 'x', x: 20, y: 174, width: 680, height: 62, repeatY: 1, spaceX: 6 }),
  panel({ left: 14, right: 14, top: 234, bottom: 120 }),
  node('Box', { var: 'listView', left: 34, right: 34, top: 256, bottom: 142 }),
  bottomBar([backButton()]),
]);
