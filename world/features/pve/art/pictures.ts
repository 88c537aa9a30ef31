/*
 * Maps the file names of the story's world to the functions that paint them: place names and
 * views, map cells and thumbnails, drifting weather, signs and battlefields. Each star in a
 * pattern hands its part of the name to the function, in order from left to right.
 */
import { battlefield, foreground } from '../../../art/backdrop';
import { roundIcon } from '../../../art/named';
import { pictures } from '../../../art/pictures';
import { nameOf } from '../../../assets/names';
import { placeCloud, placeName, placeView } from './country';
import { mapCell, mapFile, mapThumb, THUMB_SCALE } from './map';
import { storyBattlefield } from './places/battlefields';
import { clearanceBand, fogPuff, mapSigns, questSign, talkSign } from './signs';
import { driftingMist, firefly, reedDown, snowflake } from './weather';

/**
 * For map/mill_night/2_7.jpg the function gets mill_night, 2 and 7, and uses only the first and
 * last. The signs are spread in as patterns of their own, so a later entry with the same key would
 * replace one. A place without a name, or with an empty one, gets the fallback; a battle scene the
 * story has no field for falls back to the general battlefield.
 */
export default pictures({
  files: {
    'ui/bg/pve_clearance_bg.png': clearanceBand,
    'scene/fore/fog.png': fogPuff,
    'scene/fore/mist.png': driftingMist,
    'scene/fore/firefly.png': firefly,
    'scene/fore/down.png': reedDown,
    'scene/fore/snow.png': snowflake,
    'scene/fore/*.png': (name) => foreground(name),
    'map/place/name_*.png': (id) => placeName(nameOf('pvePlace', id) || '無名渡'),
    'map/place/view_*.png': (id) => placeView(Number(id), 620, 250, 992),
    'map/place/*.png': (id) => placeView(Number(id), 128, 96, 512),
    'map/cloud/*.png': (name) => placeCloud(name.includes('big')),
    'map/*/map.json': (name) => ({ json: mapFile(name) }),
    'map/*/thumb.png': (name) => mapThumb(name, THUMB_SCALE),
    'map/*/mini.png': (name) => mapThumb(name, 0.1),
    'map/*/*_*.jpg': (name, _, index) => mapCell(name, Number(index)),

    '**/icon_quest_*.png': (_, status) => questSign(status.at(-1)!),
    '**/icon_talk.png': talkSign,
    ...Object.fromEntries(Object.entries(mapSigns).map(([name, sign]) => [`**/${name}.png`, () => sign])),
    '**/mini_map_list.png': () => roundIcon('signpost', 60),
    '**/mini_map_world.png': () => roundIcon('chart', 60),
    '**/mini_map_look.png': () => roundIcon('map', 60),
    'scene/*.jpg': (name) => storyBattlefield(name) ?? battlefield(name),
  },
});
