import { button, heading, iconButton, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '妖王', mark: '妖', height: 1040 }, [
  well({ x: 24, y: 56, width: 624, height: 296 }),
  node('Box', { var: 'figureBox', x: 170, y: 316 }),
  node('Box', { var: 'nameBox', x: 316, y: 84, width: 310, height: 44 }),
  node('Box', { var: 'stateBox', x: 316, y: 130, width: 310, height: 34 }),
  node('Box', { var: 'partBox', x: 316, y: 190, width: 104, height: 104 }),
  node('Box', { var: 'partNameBox', x: 436, y: 196, width: 196, height: 80 }),
  heading({ text: '首殺及強攻獎勵', x: 24, y: 386, width: 624 }),
  node('Box', { var: 'firstAwardBox', centerX: 0, y: 430, height: 92 }),
  heading({ text: '擊殺獎勵', x: 24, y: 554, width: 624 }),
  node('Box', { var: 'normalAwardBox', centerX: 0, y: 598, height: 92 }),
  heading({ text: '擊殺記錄', x: 24, y: 712, width: 624 }),
  node('Box', { var: 'recordBox', x: 24, y: 750 }),
  node('Box', { var: 'challengeBox', x: 60, y: 878, width: 250, height: 34 }),
  node('Box', { var: 'forceBox', x: 362, y: 878, width: 250, height: 34 }),
  button({ var: 'challengeBtn', kind: 'secondary', label: '挑戰', x: 76, y: 920 }),
  button({ var: 'stormBtn', label: '強攻', x: 378, y: 920 }),
  iconButton('rule', { var: 'ruleBtn', x: 40, y: 72 }),
]);
