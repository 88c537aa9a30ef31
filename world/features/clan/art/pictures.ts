import { atlas } from '../../../art/atlas';
import { at } from '../../../art/draw';
import * as emblem from '../../../art/emblem';
import { roundIcon } from '../../../art/named';
import type { ObjectName } from '../../../art/object';
import { each, pictures } from '../../../art/pictures';
import { actions } from '../../../art/pose';
import { framed } from '../../../art/poster';
import { mapView } from '../../pve/art/map';
import { arenaEntry } from '../../trial/art/arena';
import { battleType, camp, city, endSeal, frontier, platform, poster, roads, square, ward, watch } from './battle';
import { boss, bossSky, bossStand } from './boss';
import { battle, guard, hall, shop, welfare } from './buildings';
import { clanEffects } from './effects';
import * as beasts from './guards';
import * as views from './landscapes';
import * as things from './welfare';

const buildings: Record<string, () => string> = {
  Hall: hall,
  Battle: battle,
  Welfare: welfare,
  Shop: shop,
  Guard: guard,
};

/** A building stands still, so all its frames are one picture. */
function buildingClip(name: string, action: string, direction: string) {
  if (!Object.hasOwn(buildings, name)) return null;
  const origin: [number, number] = [250, 400];
  const frame = { width: 500, height: 600, body: at(...origin, buildings[name]()) };
  const frames = Object.fromEntries(Array.from({ length: actions.stand.total }, (_, i) => [i, frame]));
  return atlas(`${action}_${direction}`, frames, { trim: true, origin });
}

export default pictures({
  files: {
    'clan/badge/*.png': (id) => emblem.badge(id, 156),
    'clan/banner.png': () => views.banner(),
    'clan/ring.png': things.ring,
    'clan/pos/*.png': (pos) => things.position(Number(pos)),

    'clan/bg/ground_bg.jpg': views.sceneGround,
    'clan/bg/build_bg.png': views.sceneBackdrop,
    'clan/bg/front_bg.png': views.sceneFront,
    'clan/bg/cloud.png': views.cloud,
    'clan/bg/list.jpg': views.listHead,
    'clan/bg/hall.jpg': views.hallHead,
    'clan/bg/rank.jpg': views.rankHead,
    'clan/bg/donate.jpg': views.donateHead,
    'ui/bg/clan_lottery_bg.jpg': views.lotteryGround,
    'ui/bg/clan_skill_bg.jpg': views.skillGround,

    'ui/bg/clan_boss_bg.jpg': bossSky,
    'clan/boss/stand.png': bossStand,
    'clan/boss/*.png': boss,

    'ui/bg/clan_battle_camp.jpg': camp,
    'ui/bg/clan_battle_bg.jpg': frontier,
    'ui/bg/clan_battle_city.jpg': square,
    'clan/battle/roads.png': roads,
    'clan/battle/ward.png': ward,
    'clan/battle/city_*.png': each(city, ['own_capital', 'own_town', 'rival_capital', 'rival_town']),
    'clan/battle/platform_*.png': each(platform, ['own', 'rival']),
    'clan/battle/end_*.png': each(endSeal, ['draw', 'win', 'fail']),
    'clan/battle/poster.png': () => framed(poster()),
    'clan/battle/type_*.png': each(battleType, ['assist', 'attack']),
    'clan/battle/watch.png': watch,
    'clan/forest/bg.jpg': () => mapView('beast_realm', [1200, 629], 720, 1580, 1.255),
    'clan/forest/den.png': () => framed(mapView('beast_realm', [1200, 570], 648, 336, 0.84)),
    'clan/guard/beds.jpg': () => mapView('beast_garden', [799, 604], 720, 760, 0.805),
    'clan/guard/head_*.png': beasts.head,
    'clan/guard/body_*.png': beasts.body,
    'clan/entry_*.png': (thing) => arenaEntry(thing),
    'clan/round_*.png': (thing) => ({ ...roundIcon(thing as ObjectName, 80), height: 88 }),
    'clan/score.png': things.score,
    'clan/donate/*.png': (level) => things.gift(Number(level)),
    'clan/card/back.png': things.cardBack,
    'clan/card/front.png': () => things.cardFront(false),
    'clan/card/grand.png': () => things.cardFront(true),
    'clan/card/light.png': things.cardLight,
    'clan/skill/*.png': (pos) => things.skillNode(Number(pos)),
    'clan/skill/garden.png': things.garden,
    'clan/skill/pointer.png': things.pointer,
    'clan/skill/halo.png': things.halo,
    'clan/skill/next.png': things.nextRing,
  },
  atlases: { 'role/thing_clan*/*_*': buildingClip },
  effects: clanEffects,
});
