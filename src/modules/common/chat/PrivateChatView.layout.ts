import { node, scrollPanel } from '@/component/layout';
import { PANEL, talkParts } from './panelParts';

export default node('View', PANEL, [
  scrollPanel({ var: 'memberPanel', scroll: 'x', x: 0, y: 0, width: PANEL.width, height: 146 }),
  ...talkParts(152),
]);
