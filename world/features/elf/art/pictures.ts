import { each, pictures, upTo } from '../../../art/pictures';
import { whole } from '../../../art/portrait';
import { row } from '../../../sheets';
import { brokenEgg, egg, eggEffects, eggLight, nest } from './egg';
import { card, node, pedestal, ringFill, ringGround, roundButton, upButton } from './parts';
import { formationGround, formationPanel, furnace, photo, promise, scroll, starGround, trail } from './places';

export default pictures({
  files: {
    'elf/figure/*.png': (assets) => whole(assets, 320),
    'elf/photo/*.png': (id) => {
      const kind = row('elf', id);
      return kind && photo(String(kind.assets), kind.color! - 1);
    },

    'ui/bg/elf_formation_bg.jpg': formationGround,
    'ui/bg/elf_formation_popup_bg.png': formationPanel,
    'ui/bg/elf_star_bg.jpg': starGround,
    'ui/bg/elf_resolve_bg.jpg': furnace,
    'ui/bg/elf_treasure_bg.jpg': () => trail(false),
    'ui/bg/elf_treasure_bg_*.jpg': each(() => trail(true), upTo(2)),
    'ui/bg/elf_treasure_scroll_bg.png': () => scroll(false),
    'ui/bg/elf_treasure_scroll_bg_*.png': each(() => scroll(true), upTo(2)),
    'ui/bg/elf_treasure_level_bg.png': promise,
    'ui/bg/elf_ring_bg.png': ringGround,
    'ui/bg/elf_ring_bar.png': ringFill,
    'ui/bg/elf_egg.png': egg,
    'ui/bg/elf_egg_broken.png': brokenEgg,
    'ui/bg/elf_egg_light_*.png': each(eggLight, upTo(3)),
    'ui/bg/elf_egg_nest.png': nest,
    'ui/bg/elf_card_back.png': () => card(true),
    'ui/bg/elf_card_face.png': () => card(false),

    'ui/elf/position_bg.png': pedestal,
    'ui/elf/node_on.png': () => node(true),
    'ui/elf/node_off.png': () => node(false),
    'ui/elf/button_up.png': upButton,
    'ui/elf/button_reset.png': () => roundButton('hourglass'),
    'ui/elf/button_change.png': () => roundButton('flag'),
    'ui/elf/button_show.png': () => roundButton('chat'),
    'ui/elf/button_advanced.png': () => roundButton('map'),
  },
  effects: eggEffects,
});
