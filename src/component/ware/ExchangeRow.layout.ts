import { checkBox, list, node, row, smallButton } from '@/component/layout';

export default node('View', { width: 624, height: 150 }, [
  row({ var: 'ground', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'equalsBox', x: 112, y: 18, width: 36, height: 88 }),
  list({
    var: 'costList',
    scroll: 'x',
    left: 134,
    right: 164,
    y: 22,
    height: 114,
    repeatY: 1,
    spaceX: 28,
    margin: '0,18,0,18',
  }),
  node('Box', { var: 'side', right: 14, width: 150, top: 0, bottom: 0 }, [
    checkBox({ var: 'remindBox', label: '兌換提醒', labelSize: 20, x: 16, y: 14 }),
    node('Box', { var: 'stateBox', centerX: 0, width: 124, height: 54 }, [
      smallButton({ var: 'button', pays: true, x: 0, y: 0, width: 124, height: 50 }),
    ]),
    node('Box', { var: 'limitBox', x: 0, width: 150, height: 26 }),
  ]),
]);
