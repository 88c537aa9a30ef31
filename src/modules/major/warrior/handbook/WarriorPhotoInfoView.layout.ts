import { backButton, featureTabs, node, skin, titleBar } from '@/component/layout';
import { FOOT } from '../layoutParts';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/handbook_bg.jpg', width: 720, height: 1580, bottom: 0 }),
  skin('lacquerBottom', { var: 'bottomBg', left: 0, right: 0, bottom: 0, height: FOOT }),
  node('Sprite', { var: 'infoView', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'controlBox', left: 0, right: 0, top: 0, bottom: 0 }, [
    titleBar({ title: '圖鑑', mark: '俠' }),
    node('Box', { left: 0, right: 0, bottom: 0, height: FOOT }, [backButton(), featureTabs({ x: 124 })]),
  ]),
]);
