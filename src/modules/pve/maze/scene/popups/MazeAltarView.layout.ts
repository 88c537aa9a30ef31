import { gold, ink, node, onDark, title } from '@/component/layout';

export default node('View', { width: 720, height: 640 }, [
  title({
    text: '祭壇祝福',
    fontSize: 56,
    color: gold[100],
    stroke: 8,
    strokeColor: ink[900],
    centerX: 0,
    y: 0,
    height: 76,
  }),
  title({
    text: '選擇一項，在本次探索中一直有效',
    fontSize: 24,
    color: onDark.text,
    stroke: 4,
    strokeColor: ink[900],
    centerX: 0,
    y: 84,
    height: 36,
  }),
  node('List', { var: 'altarList', centerX: 0, y: 150, height: 430, repeatY: 1, spaceX: 10 }),
]);
