import { backButton, bottomBar, featureTabs, fullFrame, node, panel, titleBar } from '@/component/layout';

export default fullFrame({}, [
  node('Image', { skin: 'ui/bg/bag_top_bg.jpg', x: 0, y: 60, width: 720, height: 240 }),
  panel({ left: 14, right: 14, top: 250, bottom: 120, ridge: true }),
  node('Sprite', { var: 'infoView', left: 0, right: 0, top: 0, bottom: 0 }),
  titleBar({ title: '背包', mark: '囊' }),
  bottomBar([backButton(), featureTabs()]),
]);
