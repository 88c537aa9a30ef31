import { button, heading, node, onPaper, title, well } from '@/component/layout';
import { festivalPage } from '../festivalPage';

export default festivalPage(470, [
  title({ var: 'stageLabel', fontSize: 28, color: onPaper.number, centerX: 0, y: 20, height: 46 }),
  well({ x: 28, y: 70, width: 636, height: 174 }),
  node('Sprite', { var: 'stageBox', x: 28, y: 70 }),
  heading({ text: '每日獎勵', left: 0, right: 0, y: 262 }),
  node('Box', { var: 'awardBox', centerX: 0, y: 302, width: 400, height: 64 }),
  button({ var: 'rankBtn', label: '排行榜', kind: 'secondary', centerX: -130, y: 376 }),
  button({ var: 'gameBtn', centerX: 130, y: 376 }),
]);
