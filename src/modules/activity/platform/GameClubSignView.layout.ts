/*
 * Lays out the club popup with its tabs above one well and the enter button below. The quest list,
 * the note for an empty list and the help box all lie within that well and overlap, so the view
 * must show only what belongs to the chosen tab.
 */
import { button, emptyNote, label, list, node, posterFrame, tabBar, well } from '@/component/layout';

export default posterFrame(
  { title: '遊戲圈', mark: '圈', poster: 'ui/bg/poster/club.png', posterHeight: 340, height: 1040 },
  [
    tabBar({ x: 40, y: 364, width: 592 }),
    well({ x: 24, y: 426, width: 624, height: 474 }),
    list({ var: 'questsList', x: 32, y: 436, width: 608, height: 456, spaceY: 8, margin: '2,2,2,2' }),
    emptyNote({ text: '進入遊戲圈，領取今日任務', centerX: 0, y: 530 }),
    node('Box', { var: 'helpBox', x: 36, y: 490, width: 600, height: 380 }, [
      node('Box', { var: 'stepsBox', width: 600, height: 112 }),
      label({
        text: '遊戲圈是俠友們交流心得的地方。在圈中簽到、按讚、發文，回到遊戲便可領獎。任務每日0點更新。',
        x: 40,
        y: 150,
        width: 520,
        fontSize: 24,
        leading: 14,
        wordWrap: true,
      }),
    ]),
    button({ var: 'enterBtn', label: '進入遊戲圈', centerX: 0, width: 280, bottom: 42 }),
  ],
);
