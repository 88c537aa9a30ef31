import { emptyNote, iconButton, node, panel, smallButton, tabBar, titleBoard, well } from '@/component/layout';

const WIDTH = 672;
const HEIGHT = 1000;

export default node('View', { width: WIDTH, height: HEIGHT }, [
  panel({ var: 'bg', width: WIDTH, height: HEIGHT, anchorX: 0.5, centerX: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'timeBox', x: 44, y: 70, width: 380, height: 40 }),
  node('Box', { var: 'currencyBox', right: 44, y: 70, width: 176, height: 40 }),
  tabBar({ x: 36, y: 122, width: 600, hScrollBarSkin: '' }),
  node('Box', { var: 'goodsBox', left: 18, right: 18, top: 124, bottom: 26 }, [
    well({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'shelfBox', left: 0, right: 0, top: 2, bottom: 2 }),
    emptyNote({ text: '暫無商品', centerX: 0, centerY: 0 }),
  ]),
  node('Box', { var: 'refreshBox', left: 44, right: 44, bottom: 32, height: 54 }, [
    node('Box', { var: 'refreshTextBox', x: 0, y: 0, width: 250, height: 54 }),
    node('Box', { var: 'refreshPriceBox', right: 160, y: 0, width: 170, height: 54 }),
    smallButton({ var: 'refreshBtn', label: '刷新', kind: 'secondary', right: 0, y: 0, width: 144, height: 54 }),
  ]),
  node('Box', { var: 'hangings', x: 0, y: 36 }),
  node('Image', { skin: 'ui/bg/shop_eave.png', x: -24, y: -74, width: 720, height: 136 }),
  titleBoard({ title: '商店', mark: '市' }),
  iconButton('close', { var: 'closeBtn', x: WIDTH - 47, y: -17 }),
]);
