import { machineClips } from '../../../art/clip';
import { each, pictures, upTo } from '../../../art/pictures';
import * as hunt from './hunt';
import { huntEffects } from './huntEffects';
import { frames } from './huntFigures';

export default pictures({
  files: {
    'ui/bg/hunt_bg.jpg': hunt.huntField,
    'ui/bg/hunt_contest_bg.jpg': hunt.contestField,
    'ui/bg/hunt_map_bg.jpg': hunt.huntMap,
    'ui/bg/hunt_ground_*.png': hunt.huntStrip,
    'hunter/hunter_title_*.png': each(hunt.hunterTitle, upTo(5)),
    'hunter/photo_*.png': hunt.preyPhoto,
    'hunter/prey_*.png': hunt.preyToken,
    'hunter/head_*.png': hunt.preyHead,
    'hunter/bow_*.png': hunt.bow,
    'hunter/arrow_*.png': hunt.arrow,
    'hunter/archer.png': hunt.archer,
    'ui/hunt/hp_ring.png': hunt.healthRing,
    'ui/hunt/hp_ring_bg.png': hunt.healthGround,
    'ui/hunt/red_mask.png': hunt.redMask,
    'ui/hunt/combo_bg.png': hunt.comboGround,
  },
  atlases: { 'role/thing_hunting_*/*_*': machineClips(frames) },
  effects: huntEffects,
  things: { ...hunt.preyThings, ...hunt.bowThings },
});
