import { node, veil } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Box', { centerX: 0, bottom: 234, width: 520, height: 128 }, [
    veil({ x: 0, y: 0, width: 520, height: 128 }),
    node('Sprite', { var: 'titleBox', x: 20, y: 12, width: 480, height: 40 }),
    node('Sprite', { var: 'timeBox', x: 20, y: 54, width: 480, height: 60 }),
  ]),
]);
