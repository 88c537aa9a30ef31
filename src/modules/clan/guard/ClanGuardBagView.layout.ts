import { label, node, onPaper, panel, smallButton } from '@/component/layout';

/** Above the bar at the foot. */
const [FOOT, PANEL] = [122, 470];

export default node('View', { width: 720, mouseThrough: true }, [
  node('Box', { x: 14, bottom: FOOT, width: 692, height: PANEL }, [
    panel({ x: 0, y: 0, width: 692, height: PANEL }),
    node('Box', { var: 'gridBox', x: 26, y: 24, width: 640, height: 372 }),
    node('Box', { var: 'tipBg', x: 30, y: 408, width: 300, height: 44 }),
    node('Box', { var: 'countBox', x: 320, y: 408, width: 150, height: 44 }),
    smallButton({ var: 'saveBtn', label: '保存', x: 516, y: 404 }),
    label({
      var: 'limitLabel',
      text: '長老及以上職位可操作',
      fontSize: 18,
      color: onPaper.soft,
      right: 22,
      y: 408,
      height: 44,
    }),
  ]),
]);
