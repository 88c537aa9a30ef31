import { node, onPaper, skinned, title } from '@/component/layout';

export default node('View', { width: 468, height: 76 }, [
  node('Image', skinned('row', { left: 0, right: 0, top: 0, bottom: 0 })),
  node('Image', { var: 'icon', x: 20, centerY: 0 }),
  title({ var: 'nameLabel', fontSize: 27, color: onPaper.text, x: 76, width: 376, overflow: 'hidden', centerY: 0 }),
]);
