import {
  backButton,
  bar,
  bottomBar,
  button,
  fullFrame,
  heading,
  iconButton,
  label,
  list,
  node,
  onPaper,
  panel,
  scrollPanel,
  skin,
  slider,
  title,
  titleBar,
  veil,
} from '@/component/layout';

const [LEFT, WIDTH] = [234, 474];
/** The paper at the foot. The cover above it takes what the stage has to spare. */
const [FOOT, PAPER] = [116, 470];
const COVER = { x: LEFT, width: WIDTH, top: 98, bottom: FOOT + PAPER + 10 };
/** So far inside its frame the picture hides its own corners behind the line. */
const INNER = { x: LEFT + 9, width: WIDTH - 18, top: COVER.top + 9, bottom: COVER.bottom + 9 };

export default fullFrame({}, [
  titleBar({ title: '仙音', mark: '樂' }),
  node('Image', { skin: 'ui/fairysound/scroll.png', x: 17, bottom: 126, width: 200, height: 440 }),
  list({ var: 'tabList', x: 10, width: 214, top: 98, bottom: FOOT, repeatX: 1, spaceY: 8 }),
  node('Panel', { var: 'coverPanel', ...INNER }, [node('Image', { var: 'coverImg' })]),
  skin('cardFrame6', COVER),
  iconButton('rule', { var: 'ruleBtn', x: LEFT + WIDTH - 64, top: 108 }),
  bar({ var: 'sumBar', x: LEFT + 16, top: 112, width: 300 }),
  node('Box', { var: 'nameBox', x: LEFT, bottom: COVER.bottom + 96, width: WIDTH, height: 44 }, [
    veil({ var: 'nameBg', centerX: 0, y: 0, width: 300, height: 44 }),
    title({ var: 'nameLabel', fontSize: 26, color: '#82ff30', centerX: 0, y: 0, height: 44 }),
  ]),
  veil({ x: LEFT + 10, bottom: COVER.bottom + 10, width: WIDTH - 20, height: 80 }),
  node('Box', { x: LEFT + 20, bottom: COVER.bottom + 14, width: 420, height: 72 }, [
    node('Button', { var: 'playBtn', skin: 'ui/fairysound/play.png', x: 0, y: 0, width: 72, height: 72 }),
    node('Button', { var: 'pauseBtn', skin: 'ui/fairysound/pause.png', x: 0, y: 0, width: 72, height: 72 }),
    slider({ var: 'soundSlider', x: 90, y: 19, width: 330 }),
  ]),
  node('Box', { x: LEFT - 4, width: WIDTH + 8, bottom: FOOT, height: PAPER }, [
    panel({ x: 0, y: 0, width: WIDTH + 8, height: PAPER, ridge: true }),
    node('Box', { var: 'hintBox', x: 20, y: 16, width: 442, height: 30 }),
    button({ var: 'activeBtn', label: '啟　動', pays: true, centerX: 0, y: 50 }),
    button({ var: 'useBtn', kind: 'secondary', label: '設為客棧音樂', centerX: 0, y: 42, width: 260 }),
    node('Box', { var: 'inUseBox', x: 241, y: 80, width: 0, height: 0 }),
    heading({ text: '音樂說明', x: 14, width: 454, y: 148 }),
    label({ var: 'countLabel', fontSize: 20, color: onPaper.good, right: 30, y: 188, height: 30 }),
    scrollPanel({ var: 'descPanel', x: 26, width: 430, y: 222, height: 176 }),
    node('Box', { var: 'pathBox', x: 26, width: 430, y: 406, height: 40 }),
  ]),
  bottomBar([backButton()]),
]);
