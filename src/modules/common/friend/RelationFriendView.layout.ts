/*
 * Lays out the frame around the pages. infoView is an empty holder for the page of the chosen tab;
 * the tabs and the back button come after it and so stay above the page.
 */
import { backButton, bottomBar, fullFrame, node, tabBar, titleBar } from '@/component/layout';
import { PAPER_TOP } from './layoutParts';

export default fullFrame({}, [
  node('Image', { skin: 'ui/bg/relation_top.jpg', x: 0, y: 80, width: 720, height: PAPER_TOP - 80 }),
  titleBar({ title: '好友', mark: '友' }),
  bottomBar([]),
  node('Sprite', { var: 'infoView' }),
  tabBar({ centerX: 0, y: PAPER_TOP - 62, repeatX: 3 }),
  backButton(),
]);
