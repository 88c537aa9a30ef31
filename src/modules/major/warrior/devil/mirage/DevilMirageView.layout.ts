import { button, iconButton, node, panel, roundButton, tabBar, veil } from '@/component/layout';
import { FOOT, HEAD } from '../layoutParts';

const SHEET = 166;
const STRIP = 112;
const TABS = 62;

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  node('Image', { var: 'bg', keepsLast: true, x: 0, bottom: 0, width: 720, height: 1580 }),
  node('Box', { var: 'towerBox', left: 0, right: 0, top: HEAD + STRIP + 22, bottom: FOOT + SHEET + TABS }),
  veil({ x: 16, top: HEAD + 10, width: 688, height: STRIP }),
  node('Box', { var: 'hintBox', x: 30, top: HEAD + 10, width: 660, height: STRIP }),
  node('Box', { var: 'awardBox', x: 28, top: HEAD + 22, width: 664, height: 88 }),
  iconButton('rule', { var: 'ruleBtn', left: 18, top: HEAD + STRIP + 24 }),
  roundButton({ var: 'tipBtn', skin: 'ui/warrior/round_story.png', label: '介紹', left: 6, top: HEAD + STRIP + 90 }),
  roundButton({
    var: 'awardBtn',
    skin: 'ui/warrior/round_award.png',
    label: '每日獎勵',
    right: 16,
    top: HEAD + STRIP + 24,
  }),
  tabBar({ x: 40, width: 520, bottom: FOOT + SHEET }),
  node('Box', { x: 14, width: 692, bottom: FOOT + 4, height: SHEET }, [
    panel({ x: 0, y: 0, width: 692, height: SHEET }),
    node('Box', { var: 'floorBox', x: 20, y: 30, width: 208, height: 40 }),
    node('Box', { var: 'priceBox', x: 20, y: 78, width: 208, height: 34 }),
    button({ var: 'activeBtn', kind: 'secondary', label: '直達4層', pays: true, x: 238, y: 28, width: 192 }),
    node('Box', { var: 'fastBox', x: 238, y: 112, width: 192, height: 34 }),
    button({ var: 'autoBtn', label: '自動探索', pays: true, x: 446, y: 28 }),
    node('Box', { var: 'autoHintBox', x: 446, y: 112, width: 220, height: 34 }),
  ]),
]);
