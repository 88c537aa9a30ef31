import { each, pictures, upTo } from '../../../art/pictures';
import { cave, fosterBall, innerRing, outerRing, seatedFigure, talentCord, talentStar } from './cultivation';
import { roundButton } from './partners';
import * as art from './resonance';
import { resonanceEffects } from './resonanceEffects';

export default pictures({
  files: {
    'ui/bg/talent_bg.png': talentCord,
    'ui/warrior/talent_star.png': talentStar,
    'ui/warrior/talent_total_icon.png': () => roundButton('bonus'),
    'ui/bg/foster_bg.jpg': cave,
    'ui/bg/foster_ring_outer.png': outerRing,
    'ui/bg/foster_ring_inner.png': innerRing,
    'ui/bg/foster_figure.png': seatedFigure,
    'ui/bg/foster_ball_*.png': each((type) => fosterBall(Number(type)), upTo(5)),
    'ui/bg/resonate_bg.jpg': () => art.firmament('level'),
    'ui/bg/resonate_formation_bg.jpg': () => art.firmament('formation'),
    'ui/bg/resonate_trough_bg.jpg': art.platform,
    'warrior/resonate/resonate_type_*.png': each((type) => art.elementBall(Number(type)), upTo(6)),
    'warrior/resonate/effect_type_*.png': each((type) => art.elementGlyph(Number(type)), upTo(6)),
    'warrior/resonate/formation_type_*.png': each((type) => art.pentagon(Number(type)), upTo(6)),
    'warrior/resonate/light_circle.png': art.lightCircle,
    'warrior/resonate/orbit.png': art.orbit,
    'warrior/resonate/core.png': art.core,
    'warrior/resonate/seat.png': art.seat,
    'feature/icon/10030703.png': art.platformIcon,
    'warrior/resonate/chosen.png': art.chosen,
    'warrior/resonate/cooling.png': art.hourglass,
    'warrior/resonate/column.png': art.column,
    'warrior/resonate/pearl.png': art.pearl,
    'warrior/resonate/light.png': art.light,
  },
  effects: resonanceEffects,
  words: {
    foster_crit_2: '2倍暴擊',
    resonate_trough_on_form: '共鳴成功',
    resonate_trough_down_form: '離開陣位',
  },
});
