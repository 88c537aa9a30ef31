import { expect, it } from 'vitest';
import { checkLayout, type LayoutNode, layoutNames, Stage, View } from '..';

const screen: LayoutNode = {
  type: 'View',
  props: { width: 720 },
  child: [
    { type: 'View', props: { var: 'titleBar', left: 0, right: 0, top: 0, height: 84 } },
    {
      type: 'View',
      props: { var: 'page', left: 14, right: 14, top: 100, bottom: 120 },
      child: [
        { type: 'View', props: { var: 'mark', width: 40, height: 40, right: 10, bottom: 10, anchorX: 0.5, scaleX: 2 } },
      ],
    },
    { type: 'View', props: { var: 'hint', width: 200, height: 50, centerX: 20, centerY: 0 } },
  ],
};

it.each([1280, 1580])('keeps its parts in place on a stage of %i', (height) => {
  const view = new View();
  view.createView(screen);
  Stage.root.addChild(view);
  view.height = height;
  const at = (name: string) => {
    const { x, y, width, height: h } = (view as any)[name].getBounds();
    return [x, y, width, h];
  };
  expect(at('titleBar')).toEqual([0, 0, 720, 84]);
  expect(at('page')).toEqual([14, 100, 692, height - 220]);
  expect(at('mark')).toEqual([692 - 10 - 80, height - 220 - 50, 80, 40]);
  expect(at('hint')).toEqual([280, (height - 50) / 2, 200, 50]);
});

it('says what is wrong with a layout', () => {
  expect(checkLayout(screen)).toEqual([]);
  expect([...layoutNames(screen)]).toEqual(['titleBar', 'page', 'mark', 'hint']);
  const wrong = {
    type: 'View',
    props: {},
    child: [
      { type: 'Buton', props: { var: 'ok' } },
      { type: 'Image', props: { var: 'ok', skni: 'x.png' } },
    ],
  };
  expect(checkLayout(wrong)).toEqual([
    'unknown type Buton',
    'unknown property skni of Image ok',
    'two nodes are named ok',
  ]);
});
