import { gold, iconButton, ink, node, onDark, skin, title } from '@/component/layout';

const named = (text: string) =>
  title({ text, fontSize: 20, color: onDark.text, stroke: 3, strokeColor: ink[900], centerX: 0, y: 62, height: 26 });

/** A round button with its word below. */
const round = <Name extends string>(name: Name, mark: string, text: string, place: { right: number; top: number }) =>
  node('Box', { var: name, width: 76, height: 90, ...place }, [
    skin('featureRound', { x: 4, y: 0, width: 68, height: 68 }),
    title({ text: mark, fontSize: 32, color: gold[100], centerX: 0, y: 14, height: 40 }),
    named(text),
  ]);

/** What lies over the level. */
export default node('View', { width: 720, height: 1280 }, [
  node('Box', { var: 'mainUI', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }, [
    round('exitBtn', '離', '離開', { right: 12, top: 118 }),
    round('finishBtn', '結', '結算', { right: 12, top: 216 }),
    iconButton('rule', { var: 'ruleBtn', right: 26, top: 322 }),
  ]),
]);
