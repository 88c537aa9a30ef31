import { label, node, onPaper, rowOwn, title } from '@/component/layout';

export default node('View', { width: 624, height: 76 }, [
  rowOwn({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('HBox', { x: 24, height: 76, space: 20 }, [
    label({ var: 'captionLabel', fontSize: 24, color: onPaper.soft, height: 76 }),
    title({ var: 'placeLabel', fontSize: 28, height: 76 }),
  ]),
  label({ var: 'scoreLabel', bold: true, color: onPaper.number, right: 22, height: 76 }),
]);
