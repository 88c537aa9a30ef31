import { each, pictures, upTo } from '../../../art/pictures';
import { arenaEntry } from '../../trial/art/arena';
import * as ancient from './ancient';
import * as cards from './cards';
import { digEffects } from './effects';
import * as paintings from './paintings';
import * as treasure from './treasure';

export default pictures({
  effects: digEffects,
  files: {
    'ui/ancient/cell_bg.png': ancient.hole,
    'ui/ancient/cell_soil_*.png': each((kind) => ancient.soil(kind), upTo(4, 0)),
    'ui/ancient/cell_special_*.png': each((kind) => ancient.soil(kind, true), upTo(4, 0)),
    'ui/ancient/cell_1.png': ancient.boulder,
    'ui/ancient/cell_2.png': ancient.crater,
    'ui/ancient/cell_4.png': ancient.passage,
    'ui/ancient/entry_*.png': (thing) => arenaEntry(thing),
    'ui/bg/ancient_ground.jpg': ancient.trench,
    'ui/bg/ancient_top_bg.jpg': () => ancient.ruins(),
    'ui/bg/circle/card_table.jpg': cards.table,
    'ui/bg/circle/card_tower.jpg': () => cards.tower(),
    'ui/bg/circle/exchange.jpg': () => paintings.exchange(),
    'ui/bg/circle/favor.jpg': () => paintings.favor(),
    'ui/bg/circle/gift.jpg': () => paintings.gift(),
    'ui/bg/circle/login.jpg': () => paintings.login(),
    'ui/bg/circle/make_gift.jpg': () => paintings.makeGift(),
    'ui/bg/circle/question.jpg': () => paintings.question(),
    'ui/bg/circle/rebate.jpg': () => paintings.rebate(),
    'ui/bg/circle/team_work.jpg': () => paintings.teamWork(),
    'ui/cardtreasure/back.png': cards.back,
    'ui/cardtreasure/face.png': cards.face,
    'ui/cardtreasure/treasure_light_frame.png': cards.lightFrame,
    'ui/cardtreasure/unknown.png': cards.unknown,
    'ui/bg/circle/treasure.jpg': () => treasure.hunt(),
    'ui/circletreasure/dial.png': treasure.dial,
    'ui/circletreasure/ground.png': treasure.clearing,
    'ui/circletreasure/hub.png': treasure.hub,
    'ui/circletreasure/mound.png': treasure.mound,
    'ui/circletreasure/needle.png': treasure.needle,
    'ui/circletreasure/pit.png': treasure.pit,
    'ui/circletreasure/shovel.png': treasure.shovel,
    'ui/circleactivity/favor_bubble.png': paintings.bubble,
    'ui/circleactivity/floor_*_off.png': (level) => paintings.floor(level, false),
    'ui/circleactivity/floor_*.png': (level) => paintings.floor(level, true),
    'ui/customother/prize_altar.png': ancient.altar,
    'ui/favor/icon_sun.png': paintings.sun,
  },
});
