/*
 * Places the parts of the beast's page: the scenery is tied to the bottom edge, the head plate and
 * side buttons to the top. The controls are stacked upwards from the foot, so a taller stage
 * widens the space between the two groups. The two attack buttons share one place, and the view
 * shows one of them at a time.
 */
import {
  board,
  button,
  checkBox,
  iconButton,
  ink,
  list,
  node,
  onDark,
  roundButton,
  title,
  veil,
} from '@/component/layout';
import { eventBoard, TABS } from '../festivalPage';

/**
 * The controls are measured from here. The firecracker box starts 14 above the button and ends at
 * FOOT + 80 + 14 + 146 = FOOT + 240; the award bar's box ends at FOOT + 254, again 14 higher. A
 * change of one height must be carried into the others.
 */
const FOOT = TABS + 12;
const BUTTON = 80;
/**
 * Spread before `stroke: 8` in the title, whose own width therefore wins over the 5.
 */
const rim = { stroke: 5, strokeColor: ink[900] };

/** The painting stands on the stage's foot; higher stages show more of its sky. */
export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/festival/beast.jpg', left: 0, bottom: 0 }),
  node('Sprite', { var: 'lightBg', x: 376 }),
  node('Sprite', { var: 'roleFootImg', x: 376 }),
  eventBoard('爆竹驅年獸', 330),
  node('Sprite', { var: 'plateBox', x: 125, y: 146 }),
  iconButton('rule', { var: 'ruleBtn', right: 20, y: 20 }),
  node('Box', { var: 'stageBox', x: 10, top: 196, width: 104, bottom: FOOT + BUTTON + 174 }),
  roundButton({ var: 'giftBtn', skin: 'ui/festival/entry_box.png', label: '禮包', right: 14, top: 264 }),
  roundButton({ var: 'exchangeBtn', skin: 'ui/festival/entry_swap.png', label: '兌換', right: 14, top: 368 }),
  roundButton({ var: 'rankBtn', skin: 'ui/festival/entry_podium.png', label: '排行', right: 14, top: 472 }),
  node('Box', { var: 'bangerBg', centerX: 0, bottom: FOOT + BUTTON + 14, width: 428, height: 146 }, [
    board({ left: 0, right: 0, top: 0, bottom: 0 }),
    list({ var: 'bangerList', scroll: 'none', x: 20, y: 14, width: 388, height: 118, repeatY: 1, spaceX: 17 }),
  ]),
  title({
    var: 'weakLabel',
    text: '虛弱·乘勝追擊',
    fontSize: 44,
    color: onDark.number,
    ...rim,
    stroke: 8,
    centerX: 0,
    top: 262,
    height: 60,
  }),
  button({ var: 'attBtn', pays: true, centerX: 0, bottom: FOOT, height: BUTTON }),
  button({ var: 'comboBtn', label: '追擊', pays: true, centerX: 0, bottom: FOOT, height: BUTTON }),
  node('Box', { var: 'autoBox', right: 14, bottom: FOOT + 14, width: 160, height: 50 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    checkBox({ var: 'autoCheckBox', label: '自動使用', labelColors: onDark.text, x: 14, y: 11 }),
  ]),
  node('Box', { var: 'comboTextBg', x: 10, bottom: FOOT + 4, width: 226, height: 68 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'comboText', x: 10, y: 4, width: 206, height: 60 }),
  ]),
]);
