import { bar, node, veil } from '@/component/layout';

const RING = 236;

export default node('View', { centerX: 0, bottom: 30, width: 640, height: 410, visible: false }, [
  node('Box', { var: 'hintBg', x: 100, y: 10, width: 440, height: 44 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'hintBox', left: 0, right: 0, top: 0, bottom: 0 }),
  ]),
  node('Image', { var: 'forceBarBg', skin: 'ui/fish/force_bar_bg.png', x: 0, y: 64, width: 640, height: 64 }),
  node('Image', {
    var: 'zoneImg',
    skin: 'ui/fish/force_bar.png',
    sizeGrid: '14,16,14,16',
    y: 75,
    width: 60,
    height: 42,
  }),
  node('Image', { var: 'hookImg', skin: 'ui/fish/fish_gou.png', y: 58, width: 56, height: 76 }),
  bar({ var: 'restBar', x: 150, y: 134, width: 340, height: 14, color: 'Red' }),
  node('Box', { var: 'fishBarBg', centerX: 0, bottom: 0, width: RING, height: RING }),
  node('Button', { var: 'playBtn', skin: 'ui/fish/btn_reel.png', centerX: 0, bottom: 26, width: 184, height: 184 }),
]);
