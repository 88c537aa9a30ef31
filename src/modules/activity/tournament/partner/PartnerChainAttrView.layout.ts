import { list, node, well } from '@/component/layout';

export default node('View', { width: 624, height: 812 }, [
  node('Image', { skin: 'ui/bg/equip_smithy.png', width: 624, height: 260 }),
  node('Box', { var: 'headBox', x: 260, y: 64 }),
  node('Box', { var: 'levelBox', x: 152, y: 204, width: 320, height: 44 }),
  well({ x: 0, y: 276, width: 624, height: 524 }),
  list({ var: 'levelList', x: 12, y: 288, width: 600, height: 500, spaceY: 8 }),
]);
