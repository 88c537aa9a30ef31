import { each, pictures } from '../../../art/pictures';
import * as hunt from './hunt';

export default pictures({
  files: {
    'openweapon/bg.jpg': () => hunt.crater(true),
    'openweapon/daily_bg.jpg': () => hunt.crater(false),
    'openweapon/exchange.jpg': () => hunt.terraces(),
    'openweapon/mine.jpg': () => hunt.miner(),
    'openweapon/button_*.png': each(hunt.floating, ['exchange', 'login', 'mine', 'pass', 'quest']),
    'openweapon/contest_login_bubble.png': hunt.bubble,
    'openweapon/floor_*_off.png': (level) => hunt.floor(level, false),
    'openweapon/floor_*.png': (level) => hunt.floor(level, true),
  },
});
