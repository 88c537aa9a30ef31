import { emptyNote, iconButton, label, node, onPaper, scrollPanel, skin, title } from '@/component/layout';

const text = { x: 0, width: 540, leading: 10, wordWrap: true, valign: 'top' } as const;
const turn = { y: 30, anchorX: 0.5, anchorY: 0.5 };

export default node('View', { width: 720 }, [
  scrollPanel({ var: 'clipBox', scroll: 'none', x: 18, width: 684, top: 140, bottom: 112 }, [
    node('Box', { var: 'paper', width: 684 }, [
      node('Image', { var: 'infoBg', skin: 'ui/bg/quests_chapter_info_bg.png', x: 23, width: 638, top: 0, bottom: 26 }),
      scrollPanel({ var: 'contentPanel', x: 72, width: 540, top: 56, bottom: 70 }, [
        scrollPanel({ var: 'pictureBox', scroll: 'none', width: 540, height: 260 }, [
          node('Image', { var: 'picture', width: 540, height: 507, bottom: 0 }),
        ]),
        label({ var: 'summaryDiv', ...text, color: onPaper.soft }),
        node('Box', { var: 'pageBar', width: 540, height: 60 }, [
          skin('band', { x: 0, y: 0, width: 540, height: 60 }),
          title({ var: 'titleDiv', fontSize: 28, centerX: 0, height: 60 }),
          iconButton('arrowRound', { var: 'lastBtn', ...turn, x: 32, scaleX: -1 }),
          iconButton('arrowRound', { var: 'nextBtn', ...turn, x: 508 }),
        ]),
        label({ var: 'descDiv', ...text, fontSize: 24 }),
        emptyNote({ text: '尚未經歷', x: 90 }),
      ]),
      node('Image', { var: 'infoBottomBg', skin: 'ui/bg/quests_chapter_bg_bottom.png', height: 52, bottom: 0 }),
    ]),
  ]),
  node('Image', { var: 'titleBg', skin: 'ui/bg/quests_chapter_bg_bottom.png', x: 18, y: 114 }),
  skin('titleBoard', { centerX: 0, y: 104, width: 320, height: 70 }),
  node('Image', { var: 'titleView', centerX: 0, y: 112 }),
]);
