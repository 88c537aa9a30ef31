import { backButton, bottomBar, featureTabs, node, skin } from '@/component/layout';

export default node('View', { width: 720 }, [
  skin('page', { left: 0, right: 0, top: 0, bottom: 0 }),
  node('Sprite', { var: 'sceneBox' }),
  node('Sprite', { var: 'additionBg', x: 14, y: 14 }),
  node('Sprite', { var: 'infoView', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }),
  bottomBar([backButton(), featureTabs()]),
]);
