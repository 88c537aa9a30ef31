import { button, heading, iconButton, node, posterFrame, veil } from '@/component/layout';

const POSTER = { poster: 'ui/bg/demon_den.png', posterHeight: 352 };

export default posterFrame({ title: '妖王', mark: '妖', height: 1040, ...POSTER }, [
  node('Box', { var: 'figureBox', x: 176, y: 324 }),
  veil({ x: 328, y: 74, width: 316, height: 248 }),
  node('Box', { var: 'nameBox', x: 348, y: 92, width: 280, height: 44 }),
  node('Box', { var: 'stateBox', x: 348, y: 138, width: 280, height: 34 }),
  node('Box', { var: 'partBox', x: 348, y: 194, width: 104, height: 104 }),
  node('Box', { var: 'partNameBox', x: 468, y: 206, width: 164, height: 80 }),
  heading({ text: '首殺及強攻獎勵', x: 24, y: 386, width: 624 }),
  node('Box', { var: 'firstAwardBox', centerX: 0, y: 430, height: 92 }),
  heading({ text: '擊殺獎勵', x: 24, y: 554, width: 624 }),
  node('Box', { var: 'normalAwardBox', centerX: 0, y: 598, height: 92 }),
  heading({ text: '擊殺紀錄', x: 24, y: 712, width: 624 }),
  node('Box', { var: 'recordBox', x: 24, y: 750 }),
  node('Box', { var: 'challengeBox', x: 60, y: 878, width: 250, height: 34 }),
  node('Box', { var: 'forceBox', x: 362, y: 878, width: 250, height: 34 }),
  button({ var: 'challengeBtn', kind: 'secondary', label: '挑戰', x: 76, y: 920 }),
  button({ var: 'stormBtn', label: '強攻', x: 378, y: 920 }),
  iconButton('rule', { var: 'ruleBtn', x: 40, y: 72 }),
]);
