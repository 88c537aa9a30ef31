import { label, node, onPaper } from '@/component/layout';
import { PANEL, talkParts } from './panelParts';

export default node('View', PANEL, [
  ...talkParts(0),
  label({ var: 'silentLabel', text: '此頻道不能發言', color: onPaper.soft, centerX: 0, y: 900, height: 56 }),
]);
