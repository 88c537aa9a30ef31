/*
 * Draws the pictures of the dialogue screens and lists which of them go into an atlas. Keys are
 * file paths, in which `*` stands for a number, and each function returns a drawing in the size
 * its file needs. Most backgrounds come from the kit's skins through `ground`, the rest are shapes
 * or the prelude's backdrop.
 */
import type { SkinName } from '@/component/layout/skins';
import { ink, seal } from '@/component/layout/tokens';
import { preludeNight } from '../../../art/backdrop';
import { type Drawing, shape, wash } from '../../../art/draw';
import { each, pictures, upTo } from '../../../art/pictures';
import { skinAt } from '../../../art/skin';

/**
 * Clear at the top and full ink from 0.68 on: in the shade of 440 that is at about 299.
 */
const footShade = wash([0, ink[900], 0], [0.68, ink[900]]);

/** A part of the kit in the size that a screen of its own needs. */
const ground = (name: SkinName, width: number, height: number): Drawing => ({
  width,
  height,
  body: skinAt(name, width, height),
});

/**
 * The three types of option look alike, since their functions ignore the number. A fourth would
 * have to be added to the list in `atlasParts`.
 */
export default pictures({
  files: {
    'dialogue/dialogue_bg_*.png': each(() => ground('panel', 680, 250), upTo(3)),
    'dialogue/prelude_bg.jpg': () => preludeNight(),
    'dialogue/shade.png': () => ({ width: 720, height: 440, body: shape('M0 0H720V440H0Z', footShade) }),
    'ui/dialogue/option_bg_*.png': () => ground('buttonSecondary', 340, 60),
    'ui/dialogue/option_high_bg_*.png': () => ground('buttonSecondary', 340, 92),
    'ui/dialogue/arrow_*.png': () => ({ width: 36, height: 36, body: shape('M3 9H33L18 29Z', seal[500]) }),
  },
  atlasParts: {
    'ui/dialogue': () => [1, 2, 3].flatMap((type) => [`option_bg_${type}`, `option_high_bg_${type}`, `arrow_${type}`]),
  },
});
