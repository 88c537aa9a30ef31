import { gold, node, panel, title, titleBoard } from '@/component/layout';

export default node('View', { x: 14, width: 692, height: 372, bottom: 120 }, [
  node('Sprite', { var: 'raysView', x: 346, y: 0, mouseEnabled: false }),
  panel({ x: 0, y: 0, width: 692, height: 372 }),
  titleBoard({ title: '啟靈提升', mark: '靈' }),
  node('Box', { var: 'attrBox', x: 66, y: 66 }),
  title({ var: 'hintLabel', text: '點擊關閉', fontSize: 22, color: gold[700], centerX: 0, bottom: 36, height: 32 }),
]);
