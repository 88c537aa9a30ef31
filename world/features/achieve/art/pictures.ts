import { pictures } from '../../../art/pictures';
import { effects } from './effects';
import { cloud, floatingRock, heads, heights, lightSpot, lotus, pages, pond, roundLight } from './paintings';

export default pictures({
  effects,
  files: {
    'body/9900130.png': lotus,
    'ui/achieve/cloud.png': cloud,
    'ui/achieve/hide_stand.png': floatingRock,
    'ui/achieve/light_spot.png': lightSpot,
    'ui/achieve/round_light.png': roundLight,
    'ui/bg/achieve_bg.jpg': pond,
    'ui/bg/achieve_hide_bg.jpg': heights,
    'ui/bg/achieve_limit_*.jpg': (id) => pages[id]?.(),
    'ui/bg/achieve_list_180010101.jpg': heads.growth,
    'ui/bg/achieve_list_180010102.jpg': heads.travel,
    'ui/bg/achieve_list_180010103.jpg': heads.war,
    'ui/bg/achieve_list_180010104.jpg': heads.hidden,
    'ui/bg/battle_pass_bg.jpg': heads.pass,
    'ui/bg/daily_quests_bg.png': heads.daily,
    'ui/bg/week_quests_bg.png': heads.weekly,
  },
});
