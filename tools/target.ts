// How TypeScript becomes the code of the game's browsers. Tests, photographs and measures run what is made the same way.
// It goes with `tsconfig: false`, since the settings of the type check would overrule it.
import type { InputOptions } from 'rolldown';

export const target = {
  target: 'chrome70',
  // Defined one by one, a class's fields turn each of its objects into a dictionary, which is many times slower.
  assumptions: { setPublicClassFields: true },
} satisfies NonNullable<InputOptions['transform']>;
