import { node, row, smallButton } from '@/component/layout';

export default node('View', { width: 640, height: 124 }, [
  row({ var: 'ground', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'face', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'goalBox', left: 24, right: 24, y: 8, height: 34 }),
  node('Box', { var: 'stateBox', right: 18, bottom: 35, width: 124, height: 54 }, [
    smallButton({ var: 'button', x: 0, y: 0, width: 124, height: 52 }),
  ]),
]);
