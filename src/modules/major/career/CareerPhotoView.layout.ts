import { bar, iconButton, list, title } from '@/component/layout';
import { careerPage } from './layoutParts';

export default careerPage([
  title({ text: '已啟動', x: 28, y: 22, height: 40 }),
  bar({ var: 'progressBar', x: 124, y: 30, width: 474 }),
  iconButton('rule', { var: 'ruleBtn', x: 616, y: 16 }),
  list({
    var: 'photoList',
    left: 16,
    right: 16,
    top: 78,
    bottom: 16,
    repeatX: 3,
    spaceX: 18,
    spaceY: 14,
    margin: '6,6,10,6',
  }),
]);
