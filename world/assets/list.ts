// What a plain folder has to hold so that the game can be played from it. The world draws whatever it is asked for; here the
// client's code and layouts tell what it asks for by name, the drawings what they have by name, and the sheets what there is of
// each kind.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { addresses, buildAddress, isAtlasFolder, partAddresses } from '@/conf/addresses';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { upTo } from '../art/pictures';
import { phrases } from '../art/words';
import { rowsOf } from '../sheets';
import { drawn } from './find';
import { fill } from './gallery';

type Value = string | number;

function column(sheet: string, name = 'id'): Value[] {
  const values = rowsOf<Record<string, Value | undefined>>(sheet).flatMap((row) => row[name] ?? []);
  if (!values.length) throw new Error(`no row of the sheet "${sheet}" has "${name}"`);
  return values;
}

const features = column('feature');
const items = column('item');
const looks = column('assets');
const themes = column('warriorUpType');
const moments = [...column('shareNode', 'imageUrl'), ...column('shareCommonNode', 'imageUrl')];
const maps = ['pveworld', ...column('pveScene', 'map'), ...column('mazeRoom', 'map')];
const teamStrikes = rowsOf<{ id: number; heji?: boolean }>('skill').flatMap(({ id, heji }) => (heji ? id : []));
const storeys = column('pointLevel', 'level');

/** The protagonist in all that he can wear. Without his own weapon he has pictures of their own. */
const bodies = rowsOf<{ id: number; url: string; bareUrl?: string }>('assets').filter(({ bareUrl }) => bareUrl);
const heroes = [...column('warriorForm', 'actualAssets'), ...bodies.map(({ id }) => id)];

interface Figure {
  id: string;
  singleDir?: boolean;
  actionMap: object;
}

/** Everybody walks about, and fights across the stage. The protagonist and things also act wherever they look. */
function clips(): string[] {
  const roles = new Map(rowsOf<Figure>('role').map((role): [Value, Figure] => [role.id, role]));
  const worn = new Set<Value>(bodies.map(({ url }) => url));
  const figures = new Set([...roles.keys(), ...column('assets', 'url'), ...column('assets', 'bareUrl')]);
  return [...figures].flatMap((figure) => {
    // He without his weapon, and those that he holds instead, have no row but his.
    const own = roles.get(figure);
    const { singleDir, actionMap } = own ?? roles.get(bodies[0].url)!;
    const isFree = !own || singleDir || worn.has(figure);
    return Object.keys(actionMap).flatMap((action) => {
      const sides = isFree || action === 'stand' || action === 'run' ? upTo(5) : [2, 4];
      return sides.map((side) => `${figure}/${action}_${side}`);
    });
  });
}

/** What takes the place of each star. Several stars have a list each. */
const kinds: Record<string, Value[] | Value[][]> = {
  'artifact/*': column('artifactSuit', 'assets'),
  'artifact/suit/*': column('artifactSuit', 'suitId'),
  'artifact/title/*': column('artifactSuit', 'suitId'),
  // Who has chosen no head shows his own.
  'avatar/*@2x': [...column('avatar'), ...column('avatar', 'icon'), ...looks],
  'avatar/box/*@2x': [...column('avatarBox'), ...column('avatarBox', 'icon')],
  'avatar/box/*_1@2x': [...column('avatarBox'), ...column('avatarBox', 'icon')],
  'body/*': looks,
  'body/gu/*': column('gu'),
  'body/lost/*': heroes,
  'body/won/*': heroes,
  'bones/*.json': column('assets', 'url'),
  'bones/*.parts.json': column('assets', 'url'),
  'chapter/*.txt': column('questsChapterInfo', 'questId'),
  'chapter/card_*': column('questsChapter'),
  'chapter/quests_chapter_*': column('questsChapter'),
  'chapter/tab_*': column('questsChapter'),
  'chapter/view_*': column('questsChapter'),
  'chapter/wake_*': column('dreamWake'),
  'clan/badge/*@2x': column('clanBadge'),
  'clan/boss/*': column('clanBoss', 'level'),
  'clan/donate/*': column('clanDonate'),
  'clan/guard/body_*': column('clanGuard'),
  'clan/guard/head_*': column('clanGuard'),
  'clan/pos/*': column('clanPos'),
  'clan/skill/*': column('clanSkill', 'pos'),
  'collection/photo/*': column('collection'),
  'color/tip_color_*': column('color'),
  'contest/flip/*': column('fish'),
  'dream/*.jpg': column('dreamInfo'),
  'dream/quests/*_*': [['cell', 'letter', 'poem', 'preview', 'title'], column('dreamInfo')],
  'dream/stage/*': [...column('dreamStage', 'bgImg'), 'stage_bg_default'],
  'effect/*.json': column('effect'),
  'elf/figure/*': column('elf', 'assets'),
  'elf/photo/*': column('elf'),
  'farmer/photo_*': column('plantPhoto'),
  'feature/foreshow/*': column('featureForeshow', 'featureName'),
  'feature/foreshow/icon/*': column('featureForeshow', 'featureName'),
  'feature/icon/*@2x': [...features, ...column('feature', 'icon')],
  'feature/icon/2300101_*@2x': column('revel'),
  'feature/open/*@2x': features,
  'feature/prompt/*@2x': column('prompt', 'icon'),
  'feature/stronger/*@2x': features,
  'fight/element_character_*': column('elementPoint', 'characterId'),
  'festival/dumpling/*': column('pvePoint').filter((id) => /^1004000\d$/.test(`${id}`)),
  'festival/walk/*': column('festivalWalk'),
  'fisher/photo_*': column('fish'),
  'gift/gift_bg_*': column('shopItem', 'giftListBg'),
  'gu/photo/*': column('gu'),
  'head/big/*': looks,
  'head/role/*@2x': looks,
  'hunter/*_*': [
    ['arrow', 'bow', 'head', 'photo', 'prey'],
    [...column('prey'), ...column('huntBow')],
  ],
  'inn/dish/*': column('recipes', 'type'),
  'inn/dish/*_big': column('recipes', 'type'),
  'inn/furniture/*': column('furnitureSkin'),
  'inn/grade/*': [0, ...column('innGrade', 'level')],
  'inn/music/*': column('fairySound', 'icon'),
  'item/*@2x': items,
  'item/middle/*@2x': items,
  'item/small/*@2x': items,
  'map/*/map.json': maps,
  'map/*/mini': maps,
  'map/*/thumb': maps,
  'map/place/*': column('pvePlace'),
  'map/place/name_*': column('pvePlace'),
  'map/place/view_*': column('pvePlace'),
  'map/view/*.jpg': column('pveScene'),
  'map/view/*_*.jpg': [column('pveScene'), ['strip', 'wide']],
  'maze/buff/*': column('mazeBuff', 'assets'),
  'maze/entry/*': column('maze'),
  'maze/map/*.jpg': column('maze'),
  'maze/map/adrift_*': column('maze'),
  'maze/puzzle/*': column('puzzle', 'bgAssets'),
  'maze/puzzle/*_*': [column('puzzle'), upTo(16)],
  'maze/surprise/*.txt': column('pveSurprise'),
  'openweapon/floor_*': column('openWeaponExchangeFloor'),
  'openweapon/floor_*_off': column('openWeaponExchangeFloor'),
  'rank/badge/*@2x': column('arenaRankLevel', 'level'),
  'rank/group/*': column('rank'),
  'role/*.json': clips(),
  'scene/*.jpg': [...column('fightType', 'bg'), ...column('airwarPoint', 'bg'), ...column('pveScene', 'map')],
  'share/*': moments,
  'share/icon/*': moments,
  'share/node/*': moments,
  'sharpplus/seal_*': column('sharpPlusSeal'),
  'skill/*@2x': column('skill', 'icon'),
  'skill/buff/*@2x': column('buff', 'assets'),
  'skill/major/*': column('skillType'),
  'skill/name/*@2x': column('skill', 'icon'),
  'skill/team/*@2x': column('teamSkill'),
  'skill/team/bg_*': column('teamSkill'),
  'skill/team/title_*@2x': [...column('teamSkill'), ...teamStrikes],
  'soul/gumu/*': [...column('guMuSoulStage', 'assetsId'), ...column('guRumor', 'assetsId')],
  'sound/*.mp3': [...column('sound', 'url'), ...column('skill', 'hurtSound'), ...column('skill', 'preHurtSound')],
  'teampoint/bg_*': column('teamPointGroup'),
  'teampoint/group_*': column('teamPointGroup'),
  'text/mergeGift_*@2x': column('mergeGift', 'picId'),
  'text/effect/*@2x': Object.keys(phrases),
  'treasure/*': column('openTreasureQuest', 'pos'),
  'ui/bg/achieve_limit_*.jpg': column('achieveQuest'),
  'ui/bg/box_button_*': column('box', 'uiBg'),
  'ui/bg/box_turntable_*': column('box', 'uiBg'),
  'ui/bg/career_*': column('career'),
  'ui/bg/devil_mirage_*.jpg': column('devilMirageType', 'type'),
  'ui/bg/devil_opening_*.png': column('devilMirageType', 'type'),
  'ui/bg/fish_ground_*': column('fishGround'),
  'ui/bg/gu_ledge_*_*': [column('guTower', 'floor'), ['lit', 'dark']],
  'ui/bg/gu_shaft_*.jpg': column('guTower', 'floor'),
  'ui/bg/hunt_ground_*': column('huntGround'),
  'ui/bg/revel_*.jpg': column('revel'),
  'ui/bg/sword_hall_*.jpg': column('swordTrainType'),
  'ui/bg/sword_stage_*': column('swordTrainType'),
  'ui/bg/team_cave_*.jpg': column('teamPointGroup'),
  'ui/bg/tower_floor_*_*': [storeys, ['dark', 'lit']],
  'ui/bg/tower_*_*': [['foot', 'guard', 'mist', 'roof'], storeys],
  'ui/bg/tower_sky_*.jpg': storeys,
  'ui/bg/warrior_recruit_bg_*': column('color'),
  'ui/bg/warriorup/lotery_bg_*.jpg': themes,
  'ui/bg/warriorup*/warrior_up*_bg.jpg': [themes, ['', '_boss', '_exchange', '_gift', '_star_gift', '_total_login']],
  'ui/bg/warriorup*/warriorup_*_bg.jpg': [themes, ['pass', 'quest_battle', 'quest_day']],
  'ui/circleactivity/floor_*': column('circleExchangeFloor'),
  'ui/circleactivity/floor_*_off': column('circleExchangeFloor'),
  'ui/custom/attr_*': [...PropertyConstants.DEFAULT_PROP_LIST, 'att'],
  'ui/devil/eye_*_*': [column('devilMirageType', 'type'), ['lit', 'open', 'shut']],
  'ui/devil/storey_*_*': [column('devilMirageType', 'type'), upTo(6)],
  'ui/petrace/*_*': [['head', 'player'], column('racePet')],
  'ui/trial/gu_floor_*_*': [column('guTower', 'floor'), ['on', 'off']],
  'ui/warrior/skill_socket_*': column('skillType'),
  'vip/tag/*@2x': column('vip'),
  'warrior/form/*': heroes,
  'warrior/photo/*': heroes,
  'warrior/tall/*': heroes,
  'warriorup/*/activity_button_*': [themes, upTo(12)],
  'weapon/*': [
    ...column('item', 'icon').filter((icon) => /^arm_/.test(`${icon}`)),
    ...column('apparel', 'assets'),
    ...column('apparel', 'lightAssets'),
    'default',
  ],
};

const isLists = (values: Value[] | Value[][]): values is Value[][] => Array.isArray(values[0]);

function ofKinds(): string[] {
  return Object.entries(kinds).flatMap(([pattern, values]) => {
    return fill(/\.\w+$/.test(pattern) ? pattern : `${pattern}.png`, isLists(values) ? values : [values]);
  });
}

/** Addresses that stand in the client's code, whole or as the name that a builder of `AssetsUtil` gets. */
function inCode(): string[] {
  const builders: Record<string, string> = { ...addresses, ...partAddresses };
  const folder = fileURLToPath(new URL('../../src', import.meta.url));
  const found: string[] = [];
  for (const file of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    if (!/\.ts$/.test(file) || /\.(test|samples)\.ts$/.test(file)) continue;
    const code = readFileSync(join(folder, file), 'utf8');
    for (const [, address] of code.matchAll(/['"`]((?:[\w@-]+\/)+[\w@.-]+\.(?:png|jpg|json|txt))['"`]/g))
      found.push(address!);
    for (const [, builder, name] of code.matchAll(/\b(get\w+)\('([\w./-]+)'\)/g)) {
      if (builders[builder!]?.includes('{0}')) found.push(buildAddress(builders[builder!]!, [name!]));
    }
  }
  return found;
}

/** With the list of an atlas come its images, which that names itself. `layouts`: those of all views, as JSON. */
export function listAssets(layouts: string): string[] {
  const inLayouts = [...layouts.matchAll(/"((?:[\w@-]+\/)+[\w@.-]+\.(?:png|jpg|json))"/g)].map(
    ([, address]) => address!,
  );
  const all = [...ofKinds(), ...inCode(), ...drawn(), ...inLayouts, 'unversion/default.jpg'];
  const atlases = all.map((address) => address.slice(0, address.lastIndexOf('/'))).filter(isAtlasFolder);
  return [...new Set([...all, ...atlases.map((folder) => `${folder}.json`)])].sort();
}

/** What of the list an address comes with: itself, the list of its atlas, or its map. Nothing: the folder lacks it. */
export const entryFor = (list: Set<string>, address: string): string | undefined =>
  [address, address.replace(/(\.\d+)?\.\w+$/, '.json'), address.replace(/[^/]+$/, 'map.json')].find((one) =>
    list.has(one),
  );
