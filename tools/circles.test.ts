/*
 * Runs `findCircles` on sources held in memory: imports that remain at run time close a circle,
 * those of types alone don't.
 */
import { expect, it } from 'vitest';
import { findCircles } from './circles';

const heir = "import { Base } from './Base';\nexport class Heir extends Base {}";

it.each([
  ['whose base knows it by way of others', "import { turn } from '@/a/others';", 1],
  ['whose base knows only its type', "import type { Heir } from './Heir';\nimport { type Heir } from './Heir';", 0],
  ['whose base knows nobody', '', 0],
])('names a class %s', (_, code, count) => {
  // The first case closes by `a/Base`, `a/others/index`, `a/Heir`: `@/a/others` is only found with
  // `index` added.
  const sources = {
    'a/Heir': heir,
    'a/Base': `${code}\nexport class Base {}`,
    'a/others/index': "export { Heir } from '../Heir';",
  };
  expect(findCircles(new Map(Object.entries(sources)))).toHaveLength(count);
});
