/*
 * Puts the score and the skip button over the board, and the hidden end of a round over them all.
 * The sprites for the board and the darkness and the box for the ranks are empty here;
 * NotWhiteView fills them and switches between the score and the end.
 */
import { button, node, onDark, paper, title, veil } from '@/component/layout';
import { skipButton } from '../preLoginPage';

/**
 * Shared by both titles of the end. What follows the spread wins, so the upper one has its own
 * color.
 */
const SCORE = { centerX: 0, width: 720, align: 'center', color: onDark.text, stroke: 4 } as const;

/** The board, and over it the end of a round. */
export default node('View', { width: 720 }, [
  node('Sprite', { var: 'boardSp' }),
  node('Box', { var: 'scoreBox', centerX: 0, top: 16, width: 260, height: 56, mouseEnabled: false }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'scoreLabel', align: 'center', color: onDark.text, width: 260, height: 56, fontSize: 32 }),
  ]),
  skipButton(),
  node('Box', { var: 'endBox', left: 0, right: 0, top: 0, bottom: 0, visible: false }, [
    node('Sprite', { var: 'replaySp' }),
    title({ text: '遊戲結束', ...SCORE, centerY: -440, height: 120, fontSize: 100, color: paper[50] }),
    title({ var: 'resultLabel', ...SCORE, centerY: -330, height: 60, fontSize: 50 }),
    node('Box', { var: 'rankBox', centerX: 0, centerY: 70, width: 660, height: 640 }),
    button({ var: 'backBtn', label: '退出遊戲', kind: 'secondary', centerX: -130, centerY: 470 }),
    button({ var: 'replayBtn', label: '重新開始', centerX: 130, centerY: 470 }),
  ]),
]);
