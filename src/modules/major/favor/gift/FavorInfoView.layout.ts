import { backButton, bottomBar, featureTabs, node } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/favor_bg.jpg', x: 0, bottom: 0, width: 720, height: 1580 }),
  node('Sprite', { var: 'infoView', left: 0, right: 0, top: 0, bottom: 0 }),
  bottomBar([backButton(), featureTabs()]),
]);
