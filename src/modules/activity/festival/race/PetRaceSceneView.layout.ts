import {
  backButton,
  board,
  bottomBar,
  gold,
  iconButton,
  label,
  node,
  onDark,
  roundButton,
  title,
  titleBar,
  veil,
} from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Sprite', { var: 'placePanel' }),
  node('Box', { var: 'titleBox', left: 0, right: 0, top: 0, height: 84 }, [
    titleBar({ title: '靈寵賽跑', mark: '賽' }, [
      node('Sprite', { var: 'ticketBox', x: 352, y: 20 }),
      iconButton('rule', { var: 'ruleBtn', right: 20, y: 14 }),
    ]),
  ]),
  node('Box', { var: 'clockBox', centerX: 0, top: 104, width: 360, height: 172 }, [
    board({ left: 0, right: 0, top: 0, bottom: 0 }),
    label({ text: '下場比賽即將開始', fontSize: 24, color: onDark.number, centerX: 0, y: 16, height: 34 }),
    title({ var: 'timeLabel', fontSize: 50, color: gold[100], centerX: 0, y: 50, height: 66 }),
    node('Sprite', { var: 'guessBox', x: 180, y: 122 }),
  ]),
  roundButton({ var: 'shopBtn', skin: 'ui/festival/entry_stall.png', label: '商店', right: 14, top: 300 }),
  roundButton({ var: 'questBtn', skin: 'ui/festival/entry_scroll.png', label: '任務', right: 14, top: 404 }),
  roundButton({ var: 'guessBtn', skin: 'ui/festival/entry_scroll.png', label: '紀錄', right: 14, top: 508 }),
  node('Box', { var: 'barBg', centerX: 0, top: 16, width: 640, height: 104 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Sprite', { var: 'barView', x: 46, y: 84 }),
    node('Image', { var: 'player1', y: 8, width: 54, height: 66, anchorX: 0.5 }),
    node('Image', { var: 'player2', y: 8, width: 54, height: 66, anchorX: 0.5 }),
    node('Image', { var: 'player3', y: 8, width: 54, height: 66, anchorX: 0.5 }),
  ]),
  node('Box', { var: 'rankBox', left: 12, top: 134, width: 172, height: 150 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Sprite', { var: 'rankView' }),
  ]),
  node('Box', { var: 'skillBg', right: 10, top: 300, width: 116, height: 396 }, [
    board({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Sprite', { var: 'skillList', x: 12, y: 16 }),
  ]),
  node('Box', { var: 'bagView', right: 10, top: 706, width: 116, height: 66 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'bagTextBox', left: 4, right: 4, y: 6, height: 28 }),
    label({ text: '技能福袋', fontSize: 20, color: onDark.text, centerX: 0, y: 34, height: 26 }),
  ]),
  bottomBar([
    backButton(),
    title({ var: 'hintLabel', text: '點選靈寵，進行競猜', fontSize: 28, color: gold[100], centerX: 30, height: 106 }),
    node('Sprite', { var: 'petBg', x: 190, y: 8 }),
  ]),
]);
