import { button, iconButton, label, node, onPaper, posterFrame, tabBar, well } from '@/component/layout';

export default posterFrame(
  { title: '限時禮包', mark: '限', poster: 'ui/bg/poster/delivery.png', posterHeight: 440, height: 880 },
  [
    node('Box', { var: 'worthBox', x: 46, y: 132, width: 250, height: 64 }),
    node('Box', { var: 'ratioBox', x: 42, y: 196, width: 270, height: 96 }),
    node('Image', { skin: 'gift/clock.png', x: 56, y: 478, width: 44, height: 44 }),
    label({ text: '禮包即將消失', fontSize: 24, color: onPaper.number, x: 106, y: 474, height: 52 }),
    node('Box', { var: 'timeBox', x: 276, y: 474, width: 340, height: 52 }),
    well({ x: 84, y: 548, width: 504, height: 140 }),
    node('Box', { var: 'awardBox', x: 96, y: 566, width: 480, height: 104 }),
    iconButton('arrowRound', { var: 'leftBtn', x: 48, y: 618, anchorX: 0.5, anchorY: 0.5, scaleX: -1 }),
    iconButton('arrowRound', { var: 'rightBtn', x: 624, y: 618, anchorX: 0.5, anchorY: 0.5 }),
    tabBar({ centerX: 0, y: 700, height: 36, spaceX: 4 }),
    button({ var: 'buyBtn', pays: true, centerX: 0, width: 280, bottom: 52 }),
  ],
);
