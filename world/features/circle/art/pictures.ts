import { type ObjectName, object } from '../../../art/object';
import { pictures } from '../../../art/pictures';
import * as paintings from './paintings';

const iconOf = (thing: ObjectName) => () => ({ width: 88, height: 88, body: object(thing, 44, 44, 1.3) });

export default pictures({
  files: {
    'feature/icon/31008.png': iconOf('hourglass'),
    'feature/icon/3100801.png': iconOf('lantern'),
    'feature/icon/3100802.png': iconOf('scroll'),
    'feature/icon/3100803.png': iconOf('box'),
    'feature/icon/3100804.png': iconOf('question'),
    'feature/icon/3100806.png': iconOf('hall'),
    'feature/icon/3100805.png': iconOf('flower'),
    'feature/icon/3100807.png': iconOf('map'),
    'feature/icon/3100808.png': iconOf('gear'),
    'feature/icon/3100809.png': iconOf('ingot'),
    'feature/icon/3100810.png': iconOf('chest'),
    'feature/icon/3100811.png': iconOf('ticket'),
    'feature/icon/3100812.png': iconOf('pouch'),
    'feature/icon/3100813.png': iconOf('bell'),
    'feature/icon/3100814.png': iconOf('heart'),
    'ui/bg/circle/exchange.jpg': () => paintings.exchange(),
    'ui/bg/circle/favor.jpg': () => paintings.favor(),
    'ui/bg/circle/gift.jpg': () => paintings.gift(),
    'ui/bg/circle/login.jpg': () => paintings.login(),
    'ui/bg/circle/make_gift.jpg': () => paintings.makeGift(),
    'ui/bg/circle/question.jpg': () => paintings.question(),
    'ui/bg/circle/rebate.jpg': () => paintings.rebate(),
    'ui/bg/circle/team_work.jpg': () => paintings.teamWork(),
    'ui/circleactivity/favor_bubble.png': paintings.bubble,
    'ui/circleactivity/floor_*_off.png': (level) => paintings.floor(level, false),
    'ui/circleactivity/floor_*.png': (level) => paintings.floor(level, true),
    'ui/favor/icon_sun.png': paintings.sun,
  },
});
