import { backButton, bottomBar, featureTabs, fullFrame, node, skin } from '@/component/layout';
import { HEAD } from './layoutParts';

export default fullFrame({}, [
  // Below the page, which may put buttons on it.
  bottomBar([]),
  node('Sprite', { var: 'infoView', left: 0, right: 0, top: 0, bottom: 0 }),
  skin('lacquerTop', { left: 0, right: 0, top: 0, height: HEAD }),
  featureTabs({ centerX: 0, y: 14, spaceX: 6 }),
  backButton(),
]);
