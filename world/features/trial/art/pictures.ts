import { roundIcon } from '../../../art/named';
import type { ObjectName } from '../../../art/object';
import { each, pictures, upTo } from '../../../art/pictures';
import { framed } from '../../../art/poster';
import { spirits } from '../elements';
import { areaArenaSky, floatingStage, seasonGround } from './areaArena';
import { arenaEntry, arenaYard, swapButton, tierGround } from './arena';
import { elementEffects } from './elementEffects';
import { elementBox, elementCircle, elementGuard, elementSky } from './elements';
import { guBand, guFloor, guLedge, guShaft, guValley } from './gu';
import { mirageRest, mirageSky, mirageStone } from './mirage';
import { trialCloud, trialMap, trialPlace, trialPlaces } from './places';
import { dummy } from './props';
import { pagodaFoot, pagodaSky, pagodaSpire, pagodaStorey } from './resonance';
import { BRONZE, IRON, stageGround, trainingHall, waveParts } from './sword';
import { caveBoss, caveSky, caveTile } from './teamCaves';
import { towerFloor, towerFoot, towerGuardGround, towerMist, towerProduce, towerRoof, towerSky } from './tower';
import { yamaBranch, yamaCrown, yamaDen, yamaFoot, yamaPoster, yamaSky, yamaTrunk } from './tree';

const dummyIcon = (color: string) => ({ width: 88, height: 88, body: dummy(44, 82, 0.62, color) });

export default pictures({
  effects: elementEffects,
  files: {
    'ui/bg/element_sky.jpg': () => elementSky(),
    'ui/bg/element_circle_*.png': elementCircle,
    'ui/bg/element_box_*.png': each(elementBox, ['plain1', 'plain2', 'senior1', 'senior2']),
    'ui/elementpoint/guard_*.png': elementGuard,
    'feature/trial/*.png': each(trialPlace, trialPlaces),
    'feature/icon/1005010701.png': () => dummyIcon(BRONZE),
    'feature/icon/1005010702.png': () => dummyIcon(IRON),
    'ui/bg/trial_map.jpg': () => trialMap(),
    'ui/bg/trial_cloud_*.png': trialCloud,
    'ui/bg/arena_yard.jpg': () => arenaYard(),
    'ui/bg/arena_tier.png': () => tierGround(),
    'ui/arena/entry_*.png': (thing) => arenaEntry(thing),
    'ui/bg/area_arena.jpg': areaArenaSky,
    'ui/areaarena/stage_*.png': each(floatingStage, upTo(5)),
    'ui/areaarena/season_ground.png': seasonGround,
    'ui/areaarena/button_swap.png': () => swapButton(),
    'ui/bg/resonate_tower.jpg': pagodaSky,
    'ui/resonatearena/storey_*.png': each(pagodaStorey, ['great_off', 'great_on', 'small_off', 'small_on']),
    'ui/resonatearena/spire.png': pagodaSpire,
    'ui/resonatearena/foot.png': pagodaFoot,
    'ui/bg/sword_hall_*.jpg': (type) => trainingHall(type),
    'ui/bg/sword_stage_*.png': (type) => stageGround(type),
    'ui/bg/sword_wave_*.png': (part) => waveParts[part]?.(),
    'ui/bg/mirage_sky.jpg': () => mirageSky(),
    'ui/bg/mirage_stone.png': () => mirageStone(),
    'ui/bg/mirage_rest.png': mirageRest,
    'ui/trial/gu_floor_*_*.png': guFloor,
    'ui/bg/gu_valley.jpg': () => guValley(),
    'ui/bg/gu_shaft_*.jpg': guShaft,
    'ui/bg/gu_ledge_*_*.png': guLedge,
    'ui/bg/gu_tower_band.png': () => guBand(),
    'ui/trial/round_*.png': (thing) => ({ ...roundIcon(thing as ObjectName, 80), height: 88 }),
    'ui/bg/tower_floor_*_*.png': towerFloor,
    'ui/bg/tower_guard_*.png': (level) => towerGuardGround(level),
    'ui/bg/tower_produce.png': () => framed(towerProduce()),
    'ui/bg/tower_foot_*.png': towerFoot,
    'ui/bg/tower_mist_*.png': towerMist,
    'ui/bg/tower_roof_*.png': towerRoof,
    'ui/bg/tower_sky_*.jpg': towerSky,
    'ui/bg/team_cave_*.jpg': (id) => caveSky(id),
    'ui/bg/yama_sky.jpg': () => yamaSky(),
    'ui/bg/yama_den.jpg': () => yamaDen(),
    'ui/bg/yama_trunk.png': () => yamaTrunk(),
    'ui/bg/yama_branch.png': () => yamaBranch(),
    'ui/bg/yama_crown.png': () => yamaCrown(),
    'ui/bg/yama_foot_*.png': each(yamaFoot, upTo(2, 0)),
    'ui/bg/yama_poster_*.png': (scene) => framed(yamaPoster(scene)),
    'teampoint/bg_*.png': (id) => caveBoss(id),
    'teampoint/group_*.png': (id) => caveTile(id),
  },
  atlasParts: { 'ui/elementpoint': () => spirits.map(({ element }) => `guard_${element}`) },
});
