import { backButton, bottomBar, button, list, node, panel, titleBar } from '@/component/layout';

const FOOT = 106;
const SHEET = 624;
const TILES = 158;

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', width: 720, height: 1580, top: 0 }),
  node('Image', { var: 'mist1', skin: 'ui/bg/trial_cloud_1.png', x: -60, top: 170, alpha: 0.16 }),
  node('Box', { var: 'bossBox', left: 0, right: 0, top: 84, bottom: FOOT + SHEET + TILES }),
  node('Image', { var: 'mist2', skin: 'ui/bg/trial_cloud_2.png', x: 330, bottom: FOOT + SHEET + TILES, alpha: 0.2 }),
  list({
    var: 'groupList',
    x: 26,
    width: 668,
    height: 150,
    bottom: FOOT + SHEET + 4,
    repeatY: 1,
    spaceX: 10,
    scroll: 'none',
  }),
  node('Box', { left: 0, right: 0, height: SHEET, bottom: FOOT }, [
    panel({ left: 6, right: 6, top: 0, bottom: 4, ridge: false }),
    list({ var: 'pointList', x: 24, y: 18, width: 672, height: 590, repeatX: 1, spaceY: 8 }),
  ]),
  titleBar({ title: '九幽魔窟', mark: '魔' }),
  bottomBar([
    backButton(),
    node('Box', { var: 'challengeBox', x: 124, y: 18, width: 280, height: 36 }),
    node('Box', { var: 'helpBox', x: 124, y: 56, width: 280, height: 36 }),
    button({ var: 'lobbyBtn', label: '組隊大廳', x: 470, y: 17 }),
  ]),
]);
