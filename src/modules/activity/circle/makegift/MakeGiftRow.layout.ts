import { node, skin, smallButton, title } from '@/component/layout';
import { gold } from '@/component/layout/tokens';

export default node('View', { width: 644, height: 232 }, [
  skin('wareCard', { var: 'ground', left: 0, right: 0, top: 0, bottom: 0 }),
  title({ var: 'titleLabel', color: gold[100], fontSize: 26, x: 22, y: 0, height: 46 }),
  node('Box', { var: 'limitBox', right: 22, y: 0, width: 240, height: 46 }),
  node('Box', { var: 'slotBox', x: 22, y: 64, width: 400, height: 88 }),
  node('Box', { var: 'sureBox', x: 22, y: 166, width: 56, height: 52 }),
  node('Box', { var: 'awardBox', x: 80, y: 164, width: 380, height: 54 }),
  node('Box', { var: 'stateBox', right: 22, y: 108, width: 156, height: 60 }, [
    smallButton({ var: 'button', x: 0, y: 0, width: 156, height: 60, labelSize: 26 }),
  ]),
]);
