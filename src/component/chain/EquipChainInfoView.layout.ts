import { heading, node } from '@/component/layout';

export default node('View', { width: 624, height: 812 }, [
  node('Image', { skin: 'ui/bg/equip_chain.png', width: 624, height: 500 }),
  node('Box', { var: 'headBox', x: 260, y: 160 }),
  node('Box', { var: 'levelBox', x: 212, y: 276, width: 200, height: 44 }),
  node('Box', { var: 'gainBox', x: 12, y: 512, width: 600, height: 36 }),
  node('Box', { var: 'nextBox', x: 12, y: 548, width: 600, height: 32 }),
  heading({ text: '啟靈技能', x: 0, width: 624, y: 594 }),
  node('HBox', { var: 'skillBox', centerX: 0, y: 644, space: 20 }),
]);
