import { backButton, bottomBar, button, featureTabs, fullFrame, node, skin } from '@/component/layout';

export default fullFrame({}, [
  bottomBar([button({ var: 'attBtn', label: '屬性詳情', kind: 'secondary', centerX: 0, y: 16 })]),
  node('Sprite', { var: 'infoView', left: 0, right: 0, top: 0, bottom: 0 }),
  skin('lacquerTop', { left: 0, right: 0, top: 0, height: 108 }),
  featureTabs({ centerX: 0, y: 14, spaceX: 22 }),
  backButton(),
]);
