import { backButton, board, bottomBar, button, node, panel, title } from '@/component/layout';
import { gold, ink } from '@/component/layout/tokens';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/mine_bg.jpg', centerX: 0, bottom: -60, width: 720, height: 1640 }),
  title({
    text: '聚寶礦',
    centerX: 0,
    y: 20,
    height: 84,
    fontSize: 62,
    color: gold[100],
    stroke: 9,
    strokeColor: ink[900],
  }),
  node('Box', { var: 'stoneBox', centerX: 0, y: 112, width: 300, height: 64 }, [
    node('Image', { skin: 'ui/mine/award_bg.png', left: 0, right: 0, top: 0, bottom: 0 }),
    node('Image', { skin: 'ui/mine/my_stone.png', x: 14, y: 0, width: 64, height: 64 }),
    node('Box', { var: 'numberBox', x: 84, y: 8, width: 196, height: 48 }),
  ]),
  node('Box', { var: 'infoBox', x: 14, width: 692, bottom: 122, height: 396 }, [
    panel({ left: 0, right: 0, top: 0, bottom: 0 }),
    board({ centerX: 0, y: -116, width: 236, height: 236 }),
    node('Box', { var: 'ringBox', centerX: 0, y: -104, width: 212, height: 212 }),
    node('Box', { var: 'descBox', x: 216, y: 130, width: 260, height: 76 }),
    node('Box', { var: 'ironPickBtn', x: 34, y: 30, width: 166, height: 190 }),
    node('Box', { var: 'goldPickBtn', right: 34, y: 30, width: 166, height: 190 }),
    node('Box', { var: 'outputBox', x: 40, y: 232, width: 306, height: 40 }),
    node('Box', { var: 'rateBox', right: 40, y: 232, width: 306, height: 40 }),
    button({ var: 'ironCollectBtn', label: '鐵鎬採集', pays: true, centerX: 0, width: 300, bottom: 30 }),
    button({ var: 'goldCollectBtn', label: '金鎬採集', pays: true, centerX: 0, width: 300, bottom: 30 }),
  ]),
  bottomBar([backButton()]),
]);
