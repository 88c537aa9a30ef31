import { gold, node, panel, title, titleBoard } from '@/component/layout';

/** That of the paper which it covers, so that all slots above stay whole. */
const HEIGHT = 340;

export default node('View', { x: 14, width: 692, height: HEIGHT, bottom: 120 }, [
  node('Sprite', { var: 'raysView', x: 346, y: 0, mouseEnabled: false }),
  panel({ x: 0, y: 0, width: 692, height: HEIGHT }),
  titleBoard({ title: '啟靈提升', mark: '靈' }),
  node('Box', { var: 'attrBox', x: 66, y: 58 }),
  title({ var: 'hintLabel', text: '點擊關閉', fontSize: 22, color: gold[700], centerX: 0, bottom: 28, height: 32 }),
]);
