import { button, list, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '稱號顏色', mark: '色', height: 760 }, [
  node('Image', { skin: 'ui/bg/title_color_head.png', x: 28, y: 60, width: 616, height: 160 }),
  node('Box', { var: 'wornBox', x: 336, y: 140 }),
  well({ x: 28, y: 234, width: 616, height: 384 }),
  list({
    var: 'colorList',
    x: 34,
    y: 240,
    width: 604,
    height: 372,
    repeatX: 3,
    spaceX: 10,
    spaceY: 10,
    margin: '7,7,7,7',
  }),
  button({ var: 'useBtn', label: '使用', centerX: 0, bottom: 40 }),
]);
