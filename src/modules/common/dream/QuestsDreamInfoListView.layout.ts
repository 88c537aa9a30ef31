/*
 * Puts the stage's picture at the top and the paper with its quests below, the name board lapping
 * over both. Paper and quest panel are tied to top and bottom, so when the view changes its height
 * they stretch, while hint, button and foot lights stay at the lower edge. The view reads the
 * panel's 568 and 156 back to work out that height.
 */
import {
  button,
  emptyNote,
  gold,
  iconButton,
  label,
  node,
  onPaper,
  panel,
  scrollPanel,
  skin,
  title,
} from '@/component/layout';

export default node('View', { width: 720, height: 1220 }, [
  node('Box', { var: 'boxView', width: 720, height: 520 }),
  node('Image', { var: 'titleImg', skin: 'dream/title.png', x: 20, y: 16 }),
  panel({ var: 'bg', x: 24, width: 672, top: 500, bottom: 0 }),
  node('Box', { var: 'infoBg', centerX: 0, y: 420, width: 380, height: 132 }, [
    skin('board', { left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'nameLabel', fontSize: 30, color: gold[100], centerX: 0, y: 12, height: 40 }),
    node('Box', { var: 'descBox', x: 16, y: 54, width: 348, height: 64 }),
  ]),
  scrollPanel({ var: 'questsPanel', x: 46, width: 628, top: 568, bottom: 156 }),
  emptyNote({ text: '這一節還沒有發生', centerX: 0, y: 568 }),
  label({ var: 'hintLabel', color: onPaper.soft, centerX: 0, bottom: 112, height: 36 }),
  button({ var: 'dreamBtn', centerX: 0, bottom: 30 }),
  node('Box', { var: 'headLights', x: 24, y: 500, mouseEnabled: false }),
  node('Box', { var: 'footLights', x: 24, height: 140, bottom: 0, mouseEnabled: false }),
  iconButton('close', { var: 'closeBtn', x: 636, y: 20 }),
]);
