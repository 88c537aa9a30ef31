import { heading, node, scrollPanel, skin } from '@/component/layout';

export default node('View', { width: 632, height: 826 }, [
  node('Box', { var: 'showBox', x: 0, y: 0, width: 632, height: 560 }),
  skin('cardFrame0', { var: 'frame', x: 0, y: 0, width: 632, height: 560 }),
  node('Box', { var: 'markBox', x: 516, y: 24 }),
  heading({ text: '技能', x: 0, width: 632, y: 576 }),
  node('Box', { var: 'skillBox', x: 6, y: 616, width: 620, height: 90 }),
  scrollPanel({ var: 'storyPanel', x: 24, y: 722, width: 584, height: 104 }),
]);
