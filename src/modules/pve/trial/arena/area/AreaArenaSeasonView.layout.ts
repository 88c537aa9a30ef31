import { gold, node, onDark, onPaper, skin, title, veil } from '@/component/layout';

const line = <const Line extends string, const Value extends string>(
  name: Line,
  value: Value,
  caption: string,
  i: number,
) =>
  node('Box', { x: 326 + 14 * i, y: 412 + 76 * i, width: 350, height: 62, var: name }, [
    skin('row', { left: 0, right: 0, top: 0, bottom: 0 }),
    title({ text: caption, fontSize: 26, x: 24, height: 62 }),
    title({ var: value, color: onPaper.number, fontSize: 32, right: 26, height: 62 }),
  ]);

/** The fighter at the left; his tier, and what his season was like, at the right, above and below his sword. */
export default node('View', { width: 720, height: 700 }, [
  node('Sprite', { var: 'figureBox', x: 200, y: 620 }, [
    node('Image', { skin: 'ui/areaarena/season_ground.png', x: -200, y: -450, width: 400, height: 560 }),
    node('Image', { var: 'figureImg', x: -240, y: -484, width: 640, height: 520 }),
  ]),
  node('Sprite', { var: 'lightBox', x: 520, y: 178 }),
  node('Sprite', { var: 'seal', x: 520, y: 178 }),
  veil({ var: 'nameBg', x: 370, y: 282, width: 300, height: 54 }),
  node('Box', { var: 'nameBox', x: 370, y: 282, width: 300, height: 54 }, [
    title({ text: '達成段位：', fontSize: 26, color: onDark.text, x: 30, height: 54 }),
    title({ var: 'tierLabel', fontSize: 28, color: gold[100], x: 160, height: 54 }),
  ]),
  line('countLine', 'countLabel', '賽季戰鬥', 0),
  line('winLine', 'winLabel', '賽季勝率', 1),
  line('scoreLine', 'scoreLabel', '賽季積分', 2),
]);
