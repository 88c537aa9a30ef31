import { bar, board, label, node, onDark, sealMark, title, titleBar, veil } from '@/component/layout';
import { battleBar } from './layoutParts';

const side = <
  const Badge extends string,
  const Level extends string,
  const Name extends string,
  const Bar extends string,
>(
  [badge, level, name, stars]: [Badge, Level, Name, Bar],
  isOwn: boolean,
) =>
  node('Box', { x: isOwn ? 0 : 346, y: 0, width: 346, height: 116 }, [
    node('Image', { var: badge, x: isOwn ? 14 : 248, y: 10, width: 84, height: 84 }),
    label({
      var: level,
      bold: true,
      fontSize: 20,
      color: onDark.text,
      stroke: 4,
      strokeColor: '#1E1215',
      x: isOwn ? 14 : 248,
      y: 80,
      width: 84,
      height: 28,
      align: 'center',
    }),
    title({
      var: name,
      fontSize: 24,
      color: onDark.text,
      x: isOwn ? 108 : 40,
      y: 18,
      width: 198,
      align: 'center',
      height: 34,
    }),
    bar({ var: stars, color: isOwn ? 'Green' : 'Red', x: isOwn ? 108 : 40, y: 64, width: 198, height: 26 }),
  ]);

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/clan_battle_bg.jpg', width: 720, height: 1580, centerY: 0 }),
  node('Box', { var: 'cityBox', width: 720, height: 750, centerY: 108 }, [
    node('Image', { skin: 'clan/battle/roads.png', width: 720, height: 750 }),
  ]),
  node('Box', { x: 14, top: 98, width: 692, height: 116 }, [
    board({ left: 0, right: 0, top: 0, bottom: 0 }),
    side(['ownImg', 'ownLevel', 'ownName', 'blueBar'], true),
    side(['rivalImg', 'rivalLevel', 'rivalName', 'redBar'], false),
    sealMark({ text: '戰', size: 44, x: 324, y: 36 }),
  ]),
  node('Sprite', { var: 'hornBox', x: 14, top: 226 }),
  node('Box', { right: 14, top: 224, width: 250, height: 76 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Sprite', { var: 'timeBox', x: 125, y: 22 }),
    node('Sprite', { var: 'cdBox', x: 125, y: 38 }),
  ]),
  titleBar({ title: '仙盟戰', mark: '戰' }),
  battleBar(),
]);
