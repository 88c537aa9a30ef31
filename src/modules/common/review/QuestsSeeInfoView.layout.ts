import {
  backButton,
  bottomBar,
  emptyNote,
  fullFrame,
  gold,
  iconButton,
  label,
  list,
  node,
  onDark,
  panel,
  plate,
  scrollPanel,
  title,
  titleBar,
} from '@/component/layout';

const arrow = { y: 204, anchorX: 0.5, anchorY: 0.5 };
/** From the stage's foot to the top of the entries. The picture takes what a taller stage has more. */
const ENTRIES = 590;

export default fullFrame({}, [
  list({
    var: 'chapterList',
    scroll: 'x',
    x: 64,
    y: 94,
    width: 592,
    height: 220,
    repeatY: 1,
    spaceX: 8,
    margin: '10,4,10,4',
  }),
  iconButton('arrowRound', { var: 'leftBtn', ...arrow, x: 34, scaleX: -1 }),
  iconButton('arrowRound', { var: 'rightBtn', ...arrow, x: 686 }),
  panel({ left: 14, right: 14, top: 322, bottom: 118 }),
  scrollPanel({ scroll: 'none', x: 36, width: 648, top: 344, bottom: ENTRIES + 40 }, [
    node('Image', { var: 'picture', width: 648, height: 609, bottom: 0 }),
  ]),
  node('Box', { centerX: 0, bottom: ENTRIES + 8, width: 380, height: 56 }, [
    plate({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'chapterLabel', fontSize: 28, color: gold[100], centerX: 0, height: 56 }),
  ]),
  scrollPanel({ var: 'questsPanel', x: 30, width: 660, bottom: 136, height: ENTRIES - 136 }),
  emptyNote({ text: '這一章還沒有支線', centerX: 0, bottom: 240 }),
  titleBar({ title: '劇情回顧', mark: '劇' }),
  bottomBar([
    backButton(),
    label({ var: 'countLabel', fontSize: 24, color: onDark.soft, right: 30, y: 36, height: 40 }),
  ]),
]);
