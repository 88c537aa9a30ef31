import { circle, type Drawing } from '../../../art/draw';
import { pictures } from '../../../art/pictures';
import { gold, ink } from '../../../art/tokens';
import * as paintings from './welfarePaintings';

const icon = (body: string): Drawing => ({ width: 88, height: 88, body });
const dot = (x: number) => circle(x, 44, 9, gold[300], `stroke="${ink[900]}" stroke-width="3"`);

export default pictures({
  files: {
    'feature/icon/more.png': () => icon([20, 44, 68].map(dot).join('')),
    'ui/bg/single_recharge_bg.jpg': () => paintings.singleRecharge(),
    'ui/bg/total_consume_bg.jpg': () => paintings.totalConsume(),
    'ui/bg/total_login_bg.jpg': () => paintings.totalLogin(),
    'ui/bg/total_recharge_bg.jpg': () => paintings.totalRecharge(),
  },
});
