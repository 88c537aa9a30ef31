import { machineClips } from '../../../art/clip';
import { pictures } from '../../../art/pictures';
import { airWarEffects } from './flightEffects';
import * as parts from './flightParts';
import { flyerFrames } from './flyers';
import { airWarClouds, airWarHead, airWarSky } from './skies';

export default pictures({
  files: {
    'scene/airwar_*.jpg': (name) => airWarSky(`airwar_${name}`),
    'scene/fore/airwar.png': airWarClouds,
    'ui/smallgame/airwar/btn_pause.png': parts.pauseButton,
    'ui/smallgame/airwar/btn_skill.png': parts.skillButton,
    'ui/smallgame/airwar/icon_airwar_award_*.png': parts.award,
    'ui/smallgame/airwar/icon_hp.png': parts.hitPoint,
    'ui/bg/festival/airwar.jpg': () => airWarHead(),
    'ui/smallgame/airwar/rest.png': parts.rest,
    'ui/smallgame/airwar/skill_ring.png': parts.skillRing,
    'ui/smallgame/airwar/skill_ring_bg.png': parts.skillGround,
    'ui/smallgame/airwar/skill_star.png': parts.skillStar,
    'ui/smallgame/airwar/title_bg.png': parts.titleGround,
    'ui/smallgame/airwar/warning_icon.png': parts.warningIcon,
  },
  atlases: { 'role/thing_flying_*/*_*': machineClips(flyerFrames) },
  atlasParts: { 'ui/smallgame/airwar': () => parts.awardNames },
  effects: airWarEffects,
});
