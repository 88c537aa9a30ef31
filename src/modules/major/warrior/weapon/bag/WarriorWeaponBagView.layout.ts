import { iconButton, node } from '@/component/layout';

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  node('Box', { var: 'filterBox', x: 26, y: 106 }),
  iconButton('rule', { var: 'ruleBtn', right: 24, y: 106 }),
  node('Box', { var: 'gridBox', x: 20, width: 680, top: 180, bottom: 118 }),
]);
