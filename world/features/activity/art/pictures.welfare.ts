import { circle, type Drawing } from '../../../art/draw';
import { type ObjectName, object } from '../../../art/object';
import { pictures } from '../../../art/pictures';
import { gold, ink } from '../../../art/tokens';
import * as paintings from './welfarePaintings';

const icon = (body: string): Drawing => ({ width: 88, height: 88, body });
const iconOf = (thing: ObjectName) => () => icon(object(thing, 44, 44, 1.3));
const dot = (x: number) => circle(x, 44, 9, gold[300], `stroke="${ink[900]}" stroke-width="3"`);

export default pictures({
  files: {
    'feature/icon/5002.png': iconOf('chest'),
    'feature/icon/5007.png': iconOf('gourd'),
    'feature/icon/29001.png': iconOf('jade'),
    'feature/icon/29002.png': iconOf('ingot'),
    'feature/icon/29003.png': iconOf('lantern'),
    'feature/icon/more.png': () => icon([20, 44, 68].map(dot).join('')),
    'ui/bg/single_recharge_bg.jpg': () => paintings.singleRecharge(),
    'ui/bg/total_consume_bg.jpg': () => paintings.totalConsume(),
    'ui/bg/total_login_bg.jpg': () => paintings.totalLogin(),
    'ui/bg/total_recharge_bg.jpg': () => paintings.totalRecharge(),
  },
});
