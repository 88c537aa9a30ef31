import { button, gold, iconButton, ink, node, onDark, skin, title, veil } from '@/component/layout';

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
    node('Box', { left: 12, top: 118, width: 290, height: 108, mouseThrough: true }, [
      veil({ x: 0, y: 0, width: 290, height: 108 }),
      node('Sprite', { var: 'levelSp', x: 14, y: 0, width: 262, height: 108 }),
    ]),
    node('Box', { var: 'lockBg', centerX: 0, bottom: 150, width: 560, height: 238, visible: false }, [
      veil({ x: 0, y: 0, width: 560, height: 238 }),
      title({ text: '夥伴已全部陣亡', fontSize: 34, color: gold[100], centerX: 0, y: 24, height: 46 }),
      node('Sprite', { var: 'cdTip', x: 0, y: 86, width: 560, height: 34 }),
      button({ var: 'waiveBtn', kind: 'secondary', label: '放棄迷宮', x: 170, y: 136 }),
    ]),
  ]),
]);
