import type { Drawing } from '../../../art/draw';
import { type ObjectName, object } from '../../../art/object';
import { pictures } from '../../../art/pictures';
import { effects } from './effects';
import { cloud, floatingRock, heads, heights, lightSpot, lotus, pages, pond, roundLight } from './paintings';

const icon = (thing: ObjectName) => (): Drawing => ({ width: 88, height: 88, body: object(thing, 44, 44, 1.3) });

export default pictures({
  effects,
  files: {
    'body/9900130.png': lotus,
    'feature/icon/5017.png': icon('bow'),
    'feature/icon/501701.png': icon('chest'),
    'feature/icon/501702.png': icon('scroll'),
    'feature/icon/800501.png': icon('letter'),
    'feature/icon/800502.png': icon('hourglass'),
    'feature/icon/180010101.png': icon('peach'),
    'feature/icon/180010102.png': icon('map'),
    'feature/icon/180010103.png': icon('swords'),
    'feature/icon/180010104.png': icon('mask'),
    'feature/icon/180010105.png': icon('zither'),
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
