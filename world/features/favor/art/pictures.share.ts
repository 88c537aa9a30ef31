import { pictures } from '../../../art/pictures';
import { framed, isMoment, painting } from '../../quests/art/paintings';
import * as art from './share';

export default pictures({
  files: {
    'share/*.png': (name) => (isMoment(name) ? framed(painting(name, 624, 580, { scale: 1.05, foot: 90 })) : null),
    'share/icon/*.png': (name) => (isMoment(name) ? painting(name, 300, 240, { scale: 0.6, foot: 44 }) : null),
    'ui/bg/share_bg.jpg': art.friendsPainting,
    'ui/bg/share_box.png': () => art.shareBox(false),
    'ui/bg/share_box_open.png': () => art.shareBox(true),
    'ui/bg/share_week_box.png': () => art.weekBox(false),
    'ui/bg/share_week_box_open.png': () => art.weekBox(true),
  },
});
