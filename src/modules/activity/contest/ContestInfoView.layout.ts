import {
  backButton,
  barButton,
  board,
  bottomBar,
  button,
  gold,
  node,
  onDark,
  panel,
  title,
  titleBar,
} from '@/component/layout';

const PAPER = { bottom: 122, height: 300 };
const PLATE = { width: 600, height: 128 };

export default node('View', { width: 720 }, [
  node('Sprite', { var: 'pictureBox' }),
  titleBar({}),
  node('Box', { var: 'timeBg', centerX: 0, y: 114, width: 1, height: 1 }),
  node('Box', { var: 'figureBox', x: 360, bottom: PAPER.bottom + PAPER.height + 468, width: 1, height: 1 }),
  node('Box', { var: 'levelBg', centerX: 0, bottom: PAPER.bottom + PAPER.height + 14, ...PLATE }, [
    board({ x: 0, y: 0, ...PLATE }),
    title({ text: '我的排名', fontSize: 24, color: onDark.soft, x: 40, y: 16, height: 34 }),
    title({ var: 'rankLabel', fontSize: 46, color: gold[100], x: 40, y: 52, height: 60 }),
    title({ var: 'scoreNameLabel', fontSize: 24, color: onDark.soft, x: 330, y: 16, height: 34 }),
    title({ var: 'scoreLabel', fontSize: 46, color: onDark.number, x: 330, y: 52, height: 60 }),
  ]),
  node('Box', { x: 14, width: 692, ...PAPER }, [
    panel({ x: 0, y: 0, width: 692, height: PAPER.height }),
    title({ var: 'awardLabel', fontSize: 28, align: 'center', x: 40, y: 20, width: 612, height: 40 }),
    node('Box', { var: 'awardBox', x: 40, y: 74, width: 612, height: 88 }),
    node('Box', { var: 'cdBg', x: 40, y: 208, width: 320, height: 44 }),
    button({ var: 'pathBtn', x: 392, y: 192, width: 260 }),
  ]),
  bottomBar([
    backButton(),
    barButton({ var: 'rankBtn', label: '排行', skin: 'ui/contest/entry_podium.png', right: 276 }),
    barButton({ var: 'photoBtn', label: '圖鑑', skin: 'ui/contest/entry_book.png', right: 148 }),
    barButton({ var: 'questsBtn', label: '任務', skin: 'ui/contest/entry_scroll.png', right: 20 }),
  ]),
]);
