import {
  backButton,
  board,
  bottomBar,
  button,
  checkBox,
  gold,
  iconButton,
  node,
  onDark,
  panel,
  roundButton,
  title,
  veil,
} from '@/component/layout';

/** The ring keeps to the foot; higher stages show more of the house above it. */
export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/golden_house.jpg', left: 0, bottom: 0, width: 720, height: 1580 }),
  node('Box', { var: 'signBox', centerX: 0, y: 12, width: 288, height: 90 }, [
    board({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ text: '黃金屋', centerX: 0, centerY: 0, height: 76, fontSize: 54, color: gold[100] }),
  ]),
  node('Box', { var: 'timeBox', centerX: 0, y: 120, width: 0, height: 0 }),
  node('Box', { var: 'ticketBox', x: 14, y: 24, width: 176, height: 40 }),
  iconButton('rule', { var: 'ruleBtn', right: 18, y: 18 }),
  node('Box', { var: 'ringBox', x: 4, bottom: 426, width: 712, height: 712 }, [
    node('Image', { skin: 'ui/bg/golden_house_ring.png', x: 0, y: 0, width: 712, height: 712 }),
    title({ text: '跨服獎池', centerX: 0, y: 164, height: 44, fontSize: 30, color: gold[100] }),
    iconButton('rule', { var: 'tipBtn', width: 40, height: 40, x: 444, y: 165 }),
    node('Box', { var: 'numList', x: 170, y: 212, width: 372, height: 84 }),
    node('Box', { var: 'recordBox', x: 166, y: 306, width: 380, height: 236 }, [
      node('Box', { var: 'hornBg', x: 0, y: 0, width: 380, height: 72 }, [
        veil({ left: 0, right: 0, top: 0, bottom: 0 }),
        node('Box', { var: 'hornView', x: 8, y: 4, width: 364, height: 32 }),
        node('Box', { var: 'winnerBox', x: 8, y: 36, width: 364, height: 32 }),
      ]),
    ]),
  ]),
  node('Box', { var: 'infoBox', x: 14, width: 692, bottom: 278, height: 146 }, [
    panel({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'proPanel', x: 24, y: 20, width: 644, height: 112 }),
  ]),
  veil({ x: 74, bottom: 226, width: 140, height: 40 }),
  veil({ x: 318, bottom: 226, width: 140, height: 40 }),
  node('Box', { var: 'oneCostBox', x: 34, bottom: 226, width: 220, height: 40 }),
  node('Box', { var: 'tenCostBox', x: 278, bottom: 226, width: 220, height: 40 }),
  button({ var: 'oneBtn', kind: 'secondary', label: '轉動1次', pays: true, x: 34, bottom: 138 }),
  button({ var: 'tenBtn', label: '轉動10次', pays: true, x: 278, bottom: 138 }),
  roundButton({ var: 'shopBtn', skin: 'ui/goldenhouse/gifts.png', label: '禮包', x: 562, width: 88, bottom: 182 }),
  node('Box', { x: 528, bottom: 122, width: 156, height: 46 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    checkBox({ var: 'skipAni', label: '跳過動畫', labelColors: onDark.text, x: 10, y: 9 }),
  ]),
  bottomBar([backButton()]),
]);
