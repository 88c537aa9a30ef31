import { backButton, bottomBar, featureTabs, iconButton, node } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/shop/market.jpg', width: 720, height: 1580 }),
  node('Box', { var: 'stall', x: 24, width: 672, bottom: 124 }, [
    node('Box', { var: 'infoView', left: 0, right: 0, top: 0, bottom: 0 }),
    iconButton('rule', { var: 'helpBtn', x: 40, y: 68, width: 44, height: 44 }),
  ]),
  bottomBar([backButton(), featureTabs({ y: -4, height: 104, margin: '16,0,0,0', spaceX: 4, hScrollBarSkin: '' })]),
]);
