import { button, list, node, posterFrame, veil, well } from '@/component/layout';

export default posterFrame(
  { title: '限時累儲', mark: '累', poster: 'ui/bg/poster/limit.png', posterHeight: 380, height: 904 },
  [
    veil({ x: 28, y: 332, width: 292, height: 44 }),
    node('Box', { var: 'sumBox', x: 40, y: 332, width: 268, height: 44 }),
    node('Box', { var: 'dailyBox', x: 540, y: 210, width: 96, height: 96 }),
    veil({ x: 524, y: 312, width: 128, height: 36 }),
    node('Box', { var: 'dailyLabel', x: 528, y: 312, width: 120, height: 36 }),
    node('Box', { var: 'timeBox', x: 36, y: 304 }),
    list({ var: 'stageList', x: 24, y: 412, width: 624, height: 174, repeatY: 1, spaceX: 8, scroll: 'x' }),
    node('Box', { var: 'needBox', x: 40, y: 596, width: 592, height: 40 }),
    well({ x: 24, y: 642, width: 624, height: 130 }),
    node('Box', { var: 'awardBox', x: 40, y: 655, width: 592, height: 104 }),
    button({ var: 'rechargeBtn', label: '前往儲值', centerX: 0, width: 280, bottom: 34 }),
    button({ var: 'receiveBtn', label: '領取', centerX: 0, width: 280, bottom: 34 }),
    node('Box', { var: 'doneBox', x: 136, width: 400, height: 50, bottom: 44 }),
  ],
);
