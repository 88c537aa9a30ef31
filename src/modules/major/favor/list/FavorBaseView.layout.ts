import { backButton, bottomBar, featureTabs, fullFrame, node, titleBar } from '@/component/layout';

export default fullFrame({}, [
  node('Image', { skin: 'ui/kit/ridge.png', left: 0, right: 0, bottom: 106, height: 300 }),
  titleBar({ title: '好感', mark: '情' }),
  // The page puts its buttons on both bars. The frame has one page only, and shows no tabs.
  bottomBar([featureTabs({ visible: false })]),
  node('Sprite', { var: 'infoView', left: 0, right: 0, top: 0, bottom: 0 }),
  backButton(),
]);
