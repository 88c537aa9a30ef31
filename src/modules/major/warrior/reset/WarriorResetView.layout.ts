import { button, gold, ink, label, node, popupFrame, skin, title, well } from '@/component/layout';

const side = { fontSize: 36, width: 200, height: 160, align: 'center', stroke: 4, strokeColor: ink[900] } as const;

export default popupFrame({ title: '覺醒重置', mark: '俠', height: 660 }, [
  node('Box', { x: 14, y: 56, width: 644, height: 160 }, [
    node('Image', { var: 'sky' }),
    title({ var: 'fromLabel', color: gold[100], x: 24, ...side }),
    skin('riseArrow', { x: 226, centerY: 0 }),
    node('Box', { var: 'heroBox', centerX: 0, centerY: 0, width: 104, height: 104 }),
    skin('riseArrow', { x: 388, centerY: 0 }),
    title({ var: 'toLabel', color: gold[100], x: 420, ...side }),
  ]),
  label({ var: 'textLabel', fontSize: 25, centerX: 0, y: 234, height: 40 }),
  well({ x: 48, y: 290, width: 576, height: 128 }),
  node('Box', { var: 'awardBox', x: 66, y: 310, width: 540, height: 88 }),
  node('Box', { var: 'costBox', x: 48, y: 446, width: 576, height: 40 }),
  button({ var: 'resetBtn', pays: true, centerX: 0, bottom: 56 }),
]);
