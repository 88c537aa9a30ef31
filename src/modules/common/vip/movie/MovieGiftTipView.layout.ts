import { node, veil } from '@/component/layout';

export default node('View', { width: 680, height: 440 }, [
  veil({ centerX: 0, y: 156, width: 420, height: 128 }),
  node('Image', { skin: 'ui/gift/video_notice.png', x: 156, y: 184, width: 72, height: 72 }),
  node('Box', { var: 'firstBox', x: 244, y: 176, width: 290, height: 40 }),
  node('Box', { var: 'secondBox', x: 244, y: 222, width: 290, height: 40 }),
]);
