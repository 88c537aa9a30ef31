import { label, list, node, onPaper, row, smallButton, title } from '@/component/layout';

export default node('View', { width: 624, height: 150 }, [
  row({ x: 0, y: 0, width: 624, height: 150 }),
  title({ var: 'descLabel', fontSize: 24, x: 24, y: 10, width: 570, height: 40 }),
  list({ var: 'awardList', scroll: 'none', x: 24, y: 56, width: 400, height: 80, repeatX: 5, repeatY: 1, spaceX: 10 }),
  smallButton({ var: 'receiveBtn', label: '領取', right: 24, y: 66 }),
  label({
    var: 'stateLabel',
    fontSize: 24,
    color: onPaper.soft,
    align: 'center',
    right: 24,
    y: 66,
    width: 116,
    height: 50,
  }),
]);
