import { node, skin } from '@/component/layout';

export default node('View', { width: 322, height: 250 }, [
  node('Image', { skin: 'ui/bg/inn_nook_bg.png', sizeGrid: '10,10,10,10', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Image', { var: 'picture', centerX: 0, bottom: 10, width: 420, height: 308 }),
  skin('lock', { var: 'lockView', centerX: 0, centerY: 0, width: 60, height: 68 }),
]);
