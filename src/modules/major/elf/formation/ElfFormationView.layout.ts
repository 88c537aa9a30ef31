import { label, node, onPaper } from '@/component/layout';
import { HEAD, paperBox, ruleButton } from '../layoutParts';

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/elf_formation_bg.jpg', x: 0, bottom: 0, width: 720, height: 1580 }),
  node('Box', { var: 'fieldBox', x: 0, bottom: 260, width: 720, height: 720 }),
  node('Box', { var: 'revelBox', x: 14, y: HEAD + 12, width: 88, height: 92 }),
  ruleButton(),
  paperBox(112, [
    node('Sprite', { var: 'fcBox', x: 346, y: -24 }),
    label({
      text: '禦靈在陣位對應的回合出手，拖動禦靈可交換出戰回合',
      color: onPaper.soft,
      centerX: 0,
      y: 48,
      height: 36,
    }),
  ]),
]);
