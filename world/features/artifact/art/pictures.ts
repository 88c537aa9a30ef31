import { type Weapon, weaponPicture, weaponThing } from '../../../art/held';
import { stamped, title } from '../../../art/lettering';
import { LIGHT } from '../../../art/look';
import { pictures } from '../../../art/pictures';
import { framed } from '../../../art/poster';
import { apparels } from '../apparels';
import { suits } from '../artifacts';
import { artifactThings } from './artifacts';
import { den, group, paths, ring, shelf, terrace, tile } from './suits';

/** What the protagonist may hold, by its figure. */
function worn(id: number) {
  const one = apparels.find(({ make, assets, lightAssets }) => make && [assets, lightAssets].includes(id));
  return one ? weaponPicture(one.make as Weapon, undefined, id === one.lightAssets ? LIGHT : undefined) : null;
}

export default pictures({
  files: {
    'artifact/*.png': group,
    'artifact/suit/*.png': tile,
    'artifact/title/*.png': (id) => title(suits.find((suit) => suit.id === Number(id))?.name ?? '仙器'),
    'weapon/71*.png': (id) => worn(Number(`71${id}`)),
    'weapon/72*.png': (id) => worn(Number(`72${id}`)),
    'ui/artifact/activated.png': () => stamped('已啟動'),
    'ui/artifact/paths.png': paths,
    'ui/artifact/ring.png': ring,
    'ui/bg/artifact_bg.jpg': terrace,
    'ui/bg/artifact_bag_bg.jpg': shelf,
    'ui/bg/demon_den.png': () => framed(den()),
  },
  things: {
    ...artifactThings,
    ...Object.fromEntries(apparels.flatMap(({ make, icon }) => (make ? [[icon, weaponThing(make as Weapon)]] : []))),
  },
});
