import * as emblem from '../../../art/emblem';
import { pictures } from '../../../art/pictures';
import { envelope, icon, lampFlower, tab } from './tabs';

export default pictures({
  files: {
    'feature/icon/5018_*.png': (festival) => icon('', festival),
    'feature/icon/5018*_*.png': (child, festival) => icon(`5018${child}`, festival),
    'feature/tab/feature_tab_*_*_*.png': tab,
    'festival/snowman/*_*.png': (kind, stage) => emblem.snowman(Number(stage), kind === 'small' ? 120 : 300),
    'festival/tree/*_*.png': (kind, stage) => emblem.festivalTree(Number(stage), kind === 'small' ? 130 : 360),
    'ui/main/icon_envelope.png': envelope,
  },
  things: { lampFlower },
});
