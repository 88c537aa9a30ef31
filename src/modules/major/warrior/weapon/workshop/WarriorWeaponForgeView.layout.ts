import { button, iconButton, node, panel, roundButton, smallButton, tabBar } from '@/component/layout';

/** Above the bar with the tabs. */
const FOOT = 120;
const SHEET = 236;
const HEAD = 84;

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  node('Image', { var: 'bg', keepsLast: true, left: 0, bottom: 0, width: 720, height: 1580 }),
  // Its parts keep to the painting, which grows upwards.
  node('Box', { var: 'hallBox', left: 0, bottom: 0, width: 720, height: 1580 }),
  node('HBox', { var: 'goodsBox', x: 20, y: HEAD + 12, space: 16 }),
  iconButton('rule', { var: 'ruleBtn', right: 20, y: HEAD + 6 }),
  roundButton({ var: 'poolBtn', skin: 'ui/warrior/round_handbook.png', label: '預覽', right: 12, y: HEAD + 72 }),
  roundButton({ var: 'pathShopBtn', skin: 'ui/warrior/round_shop.png', label: '商店', right: 12, y: HEAD + 168 }),
  tabBar({ x: 40, width: 400, bottom: FOOT + SHEET - 4 }),
  node('Box', { x: 14, width: 692, bottom: FOOT, height: SHEET }, [
    panel({ x: 0, y: 0, width: 692, height: SHEET }),
    node('Box', { var: 'costBox', x: 36, y: 28, width: 88, height: 118 }),
    node('Box', { var: 'scoreBox', x: 150, y: 56, width: 270, height: 40 }),
    button({ var: 'forgeBtn', label: '打造', pays: true, x: 440, y: 44 }),
    node('Box', { var: 'levelBox', x: 36, y: 176, width: 480, height: 26 }),
    smallButton({ var: 'levelBtn', kind: 'secondary', label: '等級獎勵', x: 532, y: 162, width: 128 }),
  ]),
  node('Sprite', { var: 'whiteSp', mouseEnabled: false }),
]);
