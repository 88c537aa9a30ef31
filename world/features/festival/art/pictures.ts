import { each, pictures } from '../../../art/pictures';
import { featureIcon } from '../../../assets/names';
import { rowsOf } from '../../../sheets';
import * as paintings from './paintings';
import { entry, envelope, festivals, lampFlower, tab } from './tabs';

/** Each has a tab in the hall. */
const events = () => rowsOf<{ id: number }>('feature').flatMap(({ id }) => (`${id}`.startsWith('5018') ? id : []));

export default pictures({
  files: {
    'feature/icon/5018_*.png': entry,
    'feature/icon/5018*_*.png': (child) => featureIcon(`5018${child}`),
    'feature/tab/feature_tab_*_*_*.png': each(tab, ['on', 'off'], events, festivals),
    'ui/bg/festival/beam.png': paintings.beam,
    'ui/bg/festival/exchange.jpg': () => paintings.exchange(),
    'ui/bg/festival/gifts.jpg': () => paintings.gifts(),
    'ui/bg/festival/holiday.jpg': () => paintings.holiday(),
    'ui/bg/festival/money.jpg': () => paintings.money(),
    'ui/bg/festival/seven_login.jpg': () => paintings.sevenLogin(),
    'ui/bg/festival/three_login.jpg': () => paintings.threeLogin(),
    'ui/bg/festival/weapons.jpg': () => paintings.weapons(),
    'body/warrior_huanshajiao_chushi.png': paintings.purseBearer,
    'ui/festival/day_lantern_*.png': each(paintings.dayLantern, ['done', 'off', 'on']),
    'ui/festival/point_*.png': paintings.point,
    'ui/main/icon_envelope.png': envelope,
  },
  things: { lampFlower },
});
