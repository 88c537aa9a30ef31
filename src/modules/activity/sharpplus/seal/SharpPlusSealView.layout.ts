import { backButton, board, bottomBar, button, node, titleBar } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/sharpplus/seal.jpg', width: 720, height: 1580, centerY: 0 }),
  node('Box', { var: 'sealBox', centerX: 0, centerY: -100, width: 560, height: 560, mouseEnabled: false }),
  node('Sprite', { var: 'timeBox', x: 360, top: 112 }),
  node('Box', { var: 'scoreBox', x: 14, top: 146, width: 270, height: 94 }),
  board({ left: 14, right: 14, bottom: 120, height: 232 }),
  node('Box', { var: 'rewardBox', x: 40, bottom: 286, width: 640, height: 52 }),
  node('Box', { var: 'pathBox', x: 40, bottom: 238, width: 640, height: 40 }),
  button({ var: 'pathBtn', kind: 'secondary', label: '前往', x: 110, bottom: 142, width: 220 }),
  button({ var: 'sealBtn', label: '加固封印', x: 390, bottom: 142, width: 220 }),
  titleBar({ title: '加固封印', mark: '封' }),
  bottomBar([backButton()]),
]);
