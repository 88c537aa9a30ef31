import { button, node, onPaper, posterFrame, title, well } from '@/component/layout';

export default posterFrame(
  { title: '招財貓', mark: '財', poster: 'ui/bg/fortune_cat.png', posterHeight: 460, height: 900 },
  [
    node('Sprite', { var: 'timeBox', x: 36, y: 438 }),
    node('Box', { var: 'resultList', x: 36, y: 488, width: 600, height: 126, mouseEnabled: false }),
    well({ x: 36, y: 630, width: 600, height: 120 }),
    title({
      var: 'awardTitle',
      text: '本次可得',
      fontSize: 24,
      color: onPaper.soft,
      x: 60,
      y: 640,
      width: 552,
      height: 34,
      align: 'center',
    }),
    node('Box', { var: 'awardBox', x: 60, y: 670, width: 552, height: 44 }),
    node('Box', { var: 'costBox', x: 60, y: 712, width: 552, height: 32 }),
    button({ var: 'startBtn', label: '招財', pays: true, centerX: 0, width: 280, bottom: 46 }),
    button({ var: 'offImg', label: '招財', centerX: 0, width: 280, bottom: 46, disabled: true }),
  ],
);
