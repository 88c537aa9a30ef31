import { weaponPicture } from '../../../art/hero';
import { stamped, title } from '../../../art/lettering';
import { pictures } from '../../../art/pictures';
import { suits } from '../artifacts';
import { den, group, paths, ring, shelf, terrace, tile } from './suits';

export default pictures({
  files: {
    'artifact/*.png': group,
    'artifact/suit/*.png': tile,
    'artifact/title/*.png': (id) => title(suits.find((suit) => suit.id === Number(id))?.name ?? '仙器'),
    'weapon/71*.png': (owner) => weaponPicture(`11${owner}`),
    'weapon/72*.png': (owner) => weaponPicture(`11${owner}`, true),
    'ui/artifact/activated.png': () => stamped('已啟動'),
    'ui/artifact/paths.png': paths,
    'ui/artifact/ring.png': ring,
    'ui/bg/artifact_bg.jpg': terrace,
    'ui/bg/artifact_bag_bg.jpg': shelf,
    'ui/bg/demon_den.jpg': den,
  },
});
