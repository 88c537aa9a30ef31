import type { Drawing } from '../../../art/draw';
import { named } from '../../../art/named';
import { vial } from '../../../art/object';
import { pictures } from '../../../art/pictures';
import { card } from '../../../art/portrait';
import { quality } from '../../../art/tokens';
import { gradeOf } from '../../../assets/names';
import { elementBadge, gradeBadge, gradeBanner, legendMark, raceBadge, typeBadge } from './badges';

const byDigit = (draw: (digit: string) => Drawing) => (_: string, digit: string) =>
  /^\d$/.test(digit) ? draw(digit) : null;

export default pictures({
  things: Object.fromEntries(quality.map(({ line }, i) => [`dye_${i + 1}`, vial(line)])),
  files: {
    'warrior/photo/*.png': (id) => (/^\d+$/.test(id) ? card(id, gradeOf(id)) : named(id)),
    '**/icon_element_*.png': byDigit(elementBadge),
    '**/icon_color_*.png': byDigit(gradeBadge),
    '**/color_icon_*.png': byDigit(gradeBadge),
    '**/icon_race_*.png': byDigit(raceBadge),
    '**/icon_type_*.png': byDigit(typeBadge),
    '**/qualityBg_*.png': byDigit(gradeBanner),
    'ui/custom/legend.png': legendMark,
  },
});
