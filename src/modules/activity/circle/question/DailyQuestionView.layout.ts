import { activityPage, button, label, list, node, onPaper } from '@/component/layout';

export default activityPage({ height: 780 }, [
  node('Box', { var: 'giftBox', x: 28, y: 26, width: 636, height: 110 }),
  node('Box', { var: 'headBoxLeft', x: 34, y: 168, width: 96, height: 96 }),
  node('Box', { var: 'descBox', x: 142, y: 164, width: 516, height: 104 }),
  list({ var: 'answerList', scroll: 'none', x: 66, y: 296, width: 560, height: 332, repeatX: 1, spaceY: 18 }),
  label({ var: 'restLabel', fontSize: 23, color: onPaper.soft, centerX: 0, y: 644, height: 34 }),
  button({ var: 'nextBtn', label: '下一題', centerX: 0, y: 682, visible: false }),
]);
