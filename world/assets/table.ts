// The pictures that belong to no feature, and those that draw themselves from the words of their names.

import { skins, startSkins } from '@/component/layout/skins';
import { atlasOf } from '../art/atlas';
import { backdrop, isPainting } from '../art/backdrop';
import { effectClip, figureClip } from '../art/clip';
import { at, type Drawing } from '../art/draw';
import * as emblem from '../art/emblem';
import { thingOf } from '../art/item';
import { banner, numberArt, title, wordArt } from '../art/lettering';
import { named, thingIn } from '../art/named';
import { motif } from '../art/object';
import { pictures } from '../art/pictures';
import { body, bust, head } from '../art/portrait';
import { puppet } from '../art/puppet';
import { resultPicture } from '../art/results';
import { skin } from '../art/skin';
import { sound, soundSource } from '../art/sound';
import { caption } from '../art/words';
import { itemIcon } from './names';

const paintingOf = (name: string) => (isPainting(name) ? backdrop(name, thingIn(name)) : null);

/** Where the name is a bare number, the folder says what it is. */
function numbered(folder: string, id: string): Drawing | null {
  if (!/^\d+$/.test(id)) return null;
  return { width: 96, height: 96, body: at(48, 48, motif(thingIn(folder) ?? thingOf(`${folder}${id}`)), 1.3) };
}

export default pictures({
  files: {
    'ui/kit/*.png': skin,
    'ui/number/*.png': numberArt,
    'ui/item/small_item_*.png': (id) => itemIcon(id, 36),
    'ui/bg/result_*.png': resultPicture,
    'ui/bg/**.png': (path) => paintingOf(path.split('/').pop()!),
    'text/effect/*.png': (key) => banner(caption(key) || key),
    'text/title/*.png': (key) => title(caption(key) || key),
    'text/*.png': wordArt,
    'color/*.png': emblem.colorBand,

    'body/*.png': body,
    'head/big/*.png': bust,
    'head/*/*.png': (_, id) => head(id),
    'bones/*.json': (name) => (name.endsWith('.parts') ? null : { json: puppet(name).file }),

    'item/small/*.png': (id) => itemIcon(id, 36),
    'item/middle/*.png': (id) => itemIcon(id, 60),
    'item/*.png': (id) => itemIcon(id, 96),

    'sound/*.mp3': (name) => ({ recipe: name + soundSource(), make: () => sound(name) }),
    '**/*.jpg': (_, name) => backdrop(name, thingIn(name)),
    '**/*.png': (folder, name) => named(name) ?? numbered(folder, name),
  },
  atlases: {
    'ui/kit': () => atlasOf('ui/kit', Object.keys(skins), skin, startSkins),
    'role/*/*_*': (name, action, direction) => figureClip(`${action}_${direction}`, name, action),
    'effect/*': (key) => effectClip(key),
    'bones/*.parts': (name) => puppet(name).parts(`${name}.parts`),
  },
});
