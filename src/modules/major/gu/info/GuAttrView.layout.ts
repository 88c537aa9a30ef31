import { heading, iconButton, node, onPaper, title, well } from '@/component/layout';
import { guPage, pageHead } from '../layoutParts';

export default guPage(470, [
  ...pageHead('屬性'),
  node('Box', { var: 'attrBox', x: 48, y: 98, width: 596, height: 92 }),
  well({ x: 34, y: 196, width: 624, height: 52 }),
  title({ text: '天賦', fontSize: 24, color: onPaper.soft, x: 54, y: 196, height: 52 }),
  node('Box', { var: 'talentBox', x: 122, y: 196, width: 440, height: 52 }),
  iconButton('rule', { var: 'talentBtn', x: 600, y: 200, width: 44, height: 44 }),
  heading({ text: '靈蠱技能', fontSize: 24, x: 0, width: 692, y: 266 }),
  node('Box', { var: 'skillBox', x: 44, y: 308, width: 96, height: 96 }),
  node('Box', { var: 'nameBox', x: 158, y: 302, width: 490, height: 40 }),
  node('Box', { var: 'descBox', x: 158, y: 344, width: 490, height: 60 }),
  node('Box', { var: 'storyBox', x: 44, y: 410, width: 604, height: 38 }),
]);
