import {
  button,
  iconButton,
  label,
  node,
  onPaper,
  plate,
  popupFrame,
  resourceBar,
  title,
  well,
} from '@/component/layout';
import { gold } from '@/component/layout/tokens';

const arrow = { y: 250, anchorX: 0.5, anchorY: 0.5 };

export default popupFrame({ title: '競猜', mark: '猜', height: 850 }, [
  node('Sprite', { var: 'ticketBox', x: 30, y: 54 }),
  well({ x: 28, y: 108, width: 616, height: 366 }),
  node('Box', { var: 'petRaceGuessBase', x: 32, y: 112, width: 608, height: 358 }, [
    node('Sprite', { var: 'tweenPanel' }),
    node('Box', { var: 'petNameBg', centerX: 0, y: 14, width: 200, height: 46 }, [
      plate({ left: 0, right: 0, top: 0, bottom: 0 }),
      title({ var: 'nameLabel', fontSize: 26, color: gold[100], centerX: 0, height: 46 }),
    ]),
  ]),
  node('Sprite', { var: 'skillBox', x: 514, y: 336 }),
  iconButton('arrowRound', { var: 'leftBtn', x: 64, ...arrow, scaleX: -1 }),
  iconButton('arrowRound', { var: 'rightBtn', x: 608, ...arrow }),
  node('Box', { var: 'winChangeBg', centerX: 0, y: 486, width: 480, height: 44 }),
  node('Box', { var: 'guessPeopleBg', centerX: 0, y: 534, width: 420, height: 46 }, [
    label({ text: '競猜賠率隨人數波動', fontSize: 24, color: onPaper.text, centerX: -22, height: 46 }),
    iconButton('rule', { var: 'guessTip', x: 340, y: -3, width: 50, height: 50 }),
  ]),
  node('Box', { centerX: 0, y: 596, width: 260, height: 50 }, [
    resourceBar({ left: 0, right: 0, top: 4, height: 42 }),
    node('Box', { var: 'costBox', left: 10, right: 10, top: 4, height: 42 }),
  ]),
  button({ var: 'bigForceBtn', label: '鼎力支持', pays: true, centerX: 0, y: 664, labelColors: gold[100] }),
  node('Box', { var: 'returnBox', centerX: 0, y: 762, width: 600, height: 40 }),
]);
