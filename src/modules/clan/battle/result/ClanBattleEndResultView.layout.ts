import { heading, label, node, onDark, skin, title } from '@/component/layout';

const line = <const Line extends string, const Value extends string>(
  name: Line,
  value: Value,
  caption: string,
  y: number,
) =>
  node('Box', { var: name, x: 330, y, width: 370, height: 70 }, [
    skin('bandDark', { left: 0, right: 0, top: 0, bottom: 0 }),
    title({ text: caption, fontSize: 24, color: onDark.soft, x: 24, height: 70 }),
    node('Sprite', { var: value, x: 130, y: 35 }),
  ]);

/** The seal at the left; stars and the player's own victories at the right, and the awards below. */
export default node('View', { width: 720, height: 700 }, [
  heading({ var: 'resultTitle', text: '戰況', color: onDark.text, x: 0, y: 4, width: 720 }),
  node('Sprite', { var: 'lightBox', x: 176, y: 236 }),
  node('Image', { var: 'endImg', x: 176, y: 236, width: 270, height: 270, anchorX: 0.5, anchorY: 0.5 }),
  label({ var: 'otherView', fontSize: 24, bold: true, x: 330, y: 62, width: 370, height: 36, align: 'center' }),
  line('recordImg', 'resultView', '我方', 108),
  line('rivalImg', 'rivalView', '對方', 188),
  line('selfImg', 'selfView', '全勝', 284),
  line('assistImg', 'assistView', '小勝', 364),
  heading({ var: 'awardTitle', text: '獎勵', color: onDark.text, x: 0, y: 464, width: 720 }),
  node('Box', { var: 'awardBox', x: 0, y: 520, width: 720, height: 92 }),
]);
