import { bar, node, row, skin, smallButton } from '@/component/layout';

export default node('View', { width: 624 }, [
  node('Box', { var: 'stepBox', x: 0, width: 70, top: 0, bottom: 0 }),
  node('Box', { var: 'body', left: 0, right: 0, top: 0, bottom: 0 }, [
    row({ var: 'ground', left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'textBox', x: 24, height: 34 }),
    node('Box', { var: 'noteBox', x: 24, height: 28 }),
    bar({ var: 'progressBar', height: 22 }),
    node('Box', { var: 'stateBox', right: 20, width: 124, height: 54 }, [
      smallButton({ var: 'button', x: 0, y: 0, width: 124, height: 52 }),
      skin('lock', { var: 'lockImg', centerX: 0, centerY: 0, width: 42, height: 48 }),
    ]),
  ]),
]);
