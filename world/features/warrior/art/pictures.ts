import { named } from '../../../art/named';
import { vial } from '../../../art/object';
import { each, pictures, upTo } from '../../../art/pictures';
import { card } from '../../../art/portrait';
import { quality } from '../../../art/tokens';
import { gradeOf } from '../../../assets/names';
import { elementBadge, gradeBanner, legendMark, raceBadge, typeBadge } from './badges';

export default pictures({
  things: Object.fromEntries(quality.map(({ line }, i) => [`dye_${i + 1}`, vial(line)])),
  files: {
    'warrior/photo/*.png': (id) => (/^\d+$/.test(id) ? card(id, gradeOf(id)) : named(id)),
    'ui/custom/icon_element_*.png': each(elementBadge, upTo(6)),
    'ui/custom/icon_race_*.png': each(raceBadge, upTo(6)),
    'ui/custom/icon_type_*.png': each(typeBadge, upTo(6)),
    'ui/custom/qualityBg_*.png': each(gradeBanner, upTo(quality.length)),
    'ui/custom/legend.png': legendMark,
  },
});
