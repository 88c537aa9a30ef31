import {
  backButton,
  board,
  bottomBar,
  fullFrame,
  gold,
  label,
  node,
  onDark,
  title,
  titleBar,
  veil,
} from '@/component/layout';

export default fullFrame({}, [
  node('Box', { var: 'landBox', left: 0, right: 0, top: 0, bottom: 0 }),
  titleBar({ title: '仙盟', mark: '盟' }),
  node('Box', { right: 14, y: 100, width: 300, height: 124, mouseEnabled: false }, [
    board({ x: 0, y: 0, width: 300, height: 124 }),
    node('Image', { var: 'badgeImg', x: 16, y: 20, width: 84, height: 84 }),
    title({ var: 'nameLabel', color: gold[100], x: 106, y: 14, height: 38 }),
    label({ var: 'leaderLabel', fontSize: 19, color: onDark.text, x: 106, y: 52, height: 28 }),
    label({ var: 'levelLabel', fontSize: 19, color: onDark.text, x: 106, y: 80, height: 28 }),
  ]),
  bottomBar([
    backButton(),
    node('Box', { var: 'chatBox', x: 124, y: 26, width: 576, height: 64 }, [
      veil({ x: 0, y: 0, width: 576, height: 64 }),
      node('Image', { skin: 'ui/main/button_chat.png', x: 12, y: 10, width: 44, height: 44 }),
    ]),
  ]),
]);
