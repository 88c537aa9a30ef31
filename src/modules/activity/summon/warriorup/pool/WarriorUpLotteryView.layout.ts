import {
  backButton,
  bottomBar,
  button,
  iconButton,
  itemCell,
  node,
  roundButton,
  smallButton,
} from '@/component/layout';
import { FOOT, poolPage, SHEET } from '../../layoutParts';

const line = { x: 30, width: SHEET.width - 60 };

export default poolPage(
  '限時召喚',
  [],
  [
    node('Sprite', { var: 'timeSp', x: 6, y: -32 }),
    node('Box', { var: 'sureBox', ...line, y: 20, height: 46 }),
    node('Box', { var: 'restBox', ...line, y: 66, height: 30 }),
  ],
  [
    iconButton('rule', { var: 'ruleBtn', right: 20, top: 20 }),
    roundButton({ var: 'giftBtn', skin: 'ui/trial/round_box.png', label: '禮包', right: 14, top: 96 }),
    node('Box', { var: 'replaceBox', right: 14, bottom: FOOT + SHEET.height + 72, width: 124, height: 160 }, [
      itemCell({ var: 'itemBg', x: 10, y: 0 }),
      smallButton({ var: 'replaceBtn', label: '更換', kind: 'secondary', x: 0, y: 106, width: 124, height: 50 }),
    ]),
    bottomBar([
      backButton(),
      button({ var: 'chooseBtn', label: '選擇目標夥伴', right: 22, y: 17, width: 300, visible: false }),
    ]),
  ],
);
