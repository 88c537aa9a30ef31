import {
  backButton,
  bottomBar,
  button,
  fullFrame,
  iconButton,
  label,
  node,
  onPaper,
  titleBar,
} from '@/component/layout';
import { FOOT, paperBox } from '../../layoutParts';

const PAPER = 500;
const HEAD = 84;

export default fullFrame({}, [
  bottomBar([backButton(), button({ var: 'starBtn', label: '升星', pays: true, x: 478, bottom: 12 })]),
  paperBox({ height: PAPER }, [
    node('Box', { var: 'ownerBox', x: 28, y: 34, width: 560, height: 56 }),
    iconButton('rule', { var: 'tipBtn', x: 618, y: 38, width: 46, height: 46 }),
    node('Box', { var: 'attrBox', x: 28, y: 104 }),
    node('Box', { var: 'skillBox', x: 28, y: 312, width: 636, height: 32 }),
    node('HBox', { var: 'consumeArr', centerX: 0, y: 356, space: 34 }),
    label({ var: 'topLabel', text: '已達最高星級', color: onPaper.soft, centerX: 0, y: 396, height: 40 }),
  ]),
  node('Box', { var: 'showBox', left: 0, right: 0, top: HEAD, bottom: FOOT + 14 + PAPER }),
  titleBar({ title: '神兵升星', mark: '星' }),
]);
