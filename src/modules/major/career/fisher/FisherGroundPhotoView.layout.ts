import { bar, button, label, list, node, onPaper, popupFrame, title } from '@/component/layout';

export default popupFrame({ title: '漁場圖鑑', mark: '漁', height: 630 }, [
  node('Image', { var: 'groundImg', x: 24, y: 54, width: 624, height: 168 }),
  title({ var: 'nameLabel', fontSize: 34, x: 40, y: 236, height: 44 }),
  bar({ var: 'progressBar', x: 300, y: 246, width: 340 }),
  list({
    var: 'photoList',
    x: 32,
    y: 296,
    width: 610,
    height: 124,
    repeatX: 5,
    spaceX: 22,
    spaceY: 20,
    scroll: 'none',
  }),
  label({ var: 'stateLabel', fontSize: 21, color: onPaper.soft, centerX: 0, y: 446, height: 34 }),
  button({ var: 'activeBtn', label: '啟動', centerX: 0, y: 502 }),
]);
