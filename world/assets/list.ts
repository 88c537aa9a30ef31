// What a plain folder has to hold so that the game can be played from it. The world draws whatever it is asked for; here the
// client's code and layouts tell what it asks for by name, and the sheets what there is of each kind.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { addresses, buildAddress, isAtlasFolder, partAddresses } from '@/conf/addresses';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { phrases } from '../art/words';
import { rowsOf } from '../sheets';
import { claims } from './find';

type Value = string | number;

const upTo = (last: number, first = 1): number[] => Array.from({ length: last - first + 1 }, (_, i) => first + i);

function column(sheet: string, name = 'id'): Value[] {
  const values = rowsOf<Record<string, Value | undefined>>(sheet).flatMap((row) => row[name] ?? []);
  if (!values.length) throw new Error(`no row of the sheet "${sheet}" has "${name}"`);
  return values;
}

const features = column('feature');
const items = column('item');
const looks = column('assets');
const heroes = column('warriorForm', 'actualAssets');
const themes = column('warriorUpType');
const moments = [...column('shareNode', 'imageUrl'), ...column('shareCommonNode', 'imageUrl')];
const maps = ['pveworld', ...column('pveScene', 'map'), ...column('mazeRoom', 'map')];
const ON_OFF = ['on', 'off'];
const SIDES = ['own', 'rival'];

interface Figure {
  id: string;
  singleDir?: boolean;
  actionMap: object;
}

/** Whoever fights looks across the stage; things do all that they do wherever they stand. */
const clipsOf = ({ id, singleDir, actionMap }: Figure): string[] =>
  Object.keys(actionMap).flatMap((action) =>
    (singleDir || action === 'stand' || action === 'run' ? upTo(5) : [2, 4]).map(
      (direction) => `${id}/${action}_${direction}`,
    ),
  );

/** What takes the place of each star. Several stars have a list each. */
const kinds: Record<string, Value[] | Value[][]> = {
  'artifact/*': column('artifactSuit', 'assets'),
  'artifact/suit/*': column('artifactSuit', 'suitId'),
  'artifact/title/*': column('artifactSuit', 'suitId'),
  'avatar/*@2x': [...column('avatar'), ...column('avatar', 'icon')],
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
  'clan/battle/city_*_*': [SIDES, ['main', 'left', 'right']],
  'clan/battle/end_*': ['draw', 'win', 'fail'],
  'clan/battle/platform_*': SIDES,
  'clan/battle/type_*': ['assist', 'attack'],
  'clan/boss/*': column('clanBoss', 'level'),
  'clan/donate/*': column('clanDonate'),
  'clan/guard/body_*': column('clanGuard'),
  'clan/guard/head_*': column('clanGuard'),
  'clan/pos/*': column('clanPos'),
  'clan/skill/*': column('clanSkill', 'pos'),
  'collection/photo/*': column('collection'),
  'color/tip_color_*': column('color'),
  'contest/*/*': [upTo(3), ['bg.jpg', 'daily_bg.jpg', 'info_bg.jpg', 'eff_bg.png', 'contest_login_bubble.png']],
  'contest/flip/*': column('fish'),
  'contest/*/button_*': [upTo(3), ['award', 'contest', 'daily', 'game']],
  'dialogue/dialogue_bg_*': upTo(3),
  'dream/*.jpg': column('dreamInfo'),
  'dream/quests/*_*': [['cell', 'letter', 'poem', 'preview', 'title'], column('dreamInfo')],
  'dream/stage/*': [...column('dreamStage', 'bgImg'), 'stage_bg_default'],
  'effect/*.json': column('effect'),
  'elf/figure/*': column('elf', 'assets'),
  'elf/photo/*': column('elf'),
  'farmer/*_*': [['dry', 'land'], upTo(6, 0)],
  'farmer/farmer_title_*': upTo(5),
  'farmer/photo_*': column('plantPhoto'),
  'feature/foreshow/*': column('featureForeshow', 'featureName'),
  'feature/foreshow/icon/*': column('featureForeshow', 'featureName'),
  'feature/icon/*@2x': [...features, ...column('feature', 'icon')],
  'feature/icon/2300101_*@2x': column('revel'),
  'feature/open/*@2x': features,
  'feature/prompt/*@2x': column('prompt', 'icon'),
  'feature/stronger/*@2x': features,
  'feature/tab/feature_tab_*_*_*': [ON_OFF, features.filter((id) => `${id}`.startsWith('5018')), ['newyear']],
  'feature/trial/*': [...features, ...upTo(5)],
  'fight/element_character_*': column('elementPoint', 'characterId'),
  'festival/dumpling/*': column('pvePoint').filter((id) => /^1004000\d$/.test(`${id}`)),
  'festival/dumpling/*0*': [upTo(3), upTo(3)],
  'festival/snowman/*_*': [['small', 'stage'], upTo(6)],
  'festival/supplement/effect_*': upTo(12, 0),
  'festival/supplement/supple_*': upTo(6),
  'festival/tree/*_*': [['small', 'stage'], upTo(6)],
  'festival/walk/*': column('festivalWalk'),
  'fisher/fisher_title_*': upTo(5),
  'fisher/photo_*': column('fish'),
  'gift/gift_bg_*': column('shopItem', 'giftListBg'),
  'gift/share/activity_button_*': upTo(6),
  'gift/jade_*': upTo(8),
  'gu/photo/*': column('gu'),
  'head/big/*': looks,
  'head/role/*@2x': looks,
  'hunter/*_*': [
    ['arrow', 'bow', 'head', 'photo', 'prey'],
    [...column('prey'), ...column('huntBow')],
  ],
  'hunter/hunter_title_*': upTo(5),
  'inn/dish/*': column('recipes', 'type'),
  'inn/dish/*_big': column('recipes', 'type'),
  'inn/furniture/*': column('furnitureSkin'),
  'inn/grade/*': column('innGrade', 'level'),
  'inn/music/*': column('fairySound', 'icon'),
  'item/*@2x': items,
  'item/middle/*@2x': items,
  'item/small/*@2x': items,
  'login/agreement/*/*.png': [['kvt_android', 'zk_ios'], upTo(3)],
  'login/bg/*.jpg': ['default', 'zkad'],
  'map/*/map.json': maps,
  'map/*/mini': maps,
  'map/*/thumb': maps,
  'login/privacy/*/*.png': [['kvt_android', 'zk_ios'], upTo(3)],
  'map/petrace/map_*.jpg': upTo(4, 0),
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
  'maze/result/score_*': upTo(6),
  'maze/surprise/*.txt': column('pveSurprise'),
  'openweapon/button_*': ['exchange', 'login', 'mine', 'pass', 'quest'],
  'openweapon/floor_*': column('openWeaponExchangeFloor'),
  'openweapon/floor_*_off': column('openWeaponExchangeFloor'),
  'poem/*_*': [['ferry', 'river'], upTo(4)],
  'rank/badge/*@2x': column('arenaRankLevel', 'level'),
  'rank/group/*': column('rank'),
  'role/*.json': rowsOf<Figure>('role').flatMap(clipsOf),
  'scene/*.jpg': [...column('fightType', 'bg'), ...column('airwarPoint', 'bg')],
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
  'skill/team/title_*@2x': column('teamSkill'),
  'soul/gumu/*': [...column('guMuSoulStage', 'assetsId'), ...column('guRumor', 'assetsId')],
  'sound/*.mp3': [...column('sound', 'url'), ...column('skill', 'hurtSound'), ...column('skill', 'preHurtSound')],
  'teampoint/bg_*': column('teamPointGroup'),
  'teampoint/group_*': column('teamPointGroup'),
  'text/mergeGift_*@2x': column('mergeGift', 'picId'),
  'text/effect/*@2x': Object.keys(phrases),
  'treasure/*': column('openTreasureQuest', 'pos'),
  'ui/bg/achieve_limit_*.jpg': column('achieveQuest'),
  'ui/bg/apex_tier_*': upTo(6),
  'ui/bg/area_*_*': [['battle_card', 'battle_rank', 'sword'], upTo(7)],
  'ui/bg/awaken_seal_*_*': [upTo(6), ON_OFF],
  'ui/bg/box_button_*': column('box', 'uiBg'),
  'ui/bg/box_turntable_*': column('box', 'uiBg'),
  'ui/bg/career_*': column('career'),
  'ui/bg/devil_mirage_*.jpg': column('devilMirageType', 'type'),
  'ui/bg/devil_opening_*.jpg': column('devilMirageType', 'type'),
  'ui/bg/dragon_tier_*': upTo(6),
  'ui/bg/elf_egg_light_*': upTo(3),
  'ui/bg/elf_treasure_bg_*.jpg': upTo(2),
  'ui/bg/elf_treasure_scroll_bg_*': upTo(2),
  'ui/bg/fish_ground_*': column('fishGround'),
  'ui/bg/foster_ball_*': upTo(5),
  'ui/bg/gas_formation_*': upTo(5, 0),
  'ui/bg/gu_ledge_*_*': [column('guTower', 'floor'), ['lit', 'dark']],
  'ui/bg/gu_shaft_*.jpg': column('guTower', 'floor'),
  'ui/bg/hunt_ground_*': column('huntGround'),
  'ui/bg/music_*_*': [['missed', 'note', 'sheet', 'sounded', 'start'], upTo(8, 0)],
  'ui/bg/revel_*.jpg': column('revel'),
  'ui/bg/sharpplus/head_*.jpg': ['exchange', 'quests', 'share'],
  'ui/bg/sword_hall_*.jpg': column('swordTrainType'),
  'ui/bg/sword_stage_*': column('swordTrainType'),
  'ui/bg/team_cave_*.jpg': column('teamPointGroup'),
  'ui/bg/tower_floor_*_*': [upTo(4), ['dark', 'lit']],
  'ui/bg/tower_*_*': [['foot', 'guard', 'mist', 'roof'], upTo(4)],
  'ui/bg/tower_sky_*.jpg': upTo(4),
  'ui/bg/yama_foot_*': upTo(2, 0),
  'ui/bg/warrior_recruit_bg_*': column('color'),
  'ui/bg/warriorup/lotery_bg_*.jpg': themes,
  'ui/bg/warriorup*/warrior_up*_bg.jpg': [themes, ['', '_boss', '_exchange', '_gift', '_star_gift', '_total_login']],
  'ui/bg/warriorup*/warriorup_*_bg.jpg': [themes, ['pass', 'quest_battle', 'quest_day']],
  'ui/achieve/butter_right_*': upTo(4),
  'ui/ancient/cell_*_*': [['soil', 'special'], upTo(4, 0)],
  'ui/areaarena/stage_*': upTo(5),
  'ui/circleactivity/floor_*': column('circleExchangeFloor'),
  'ui/circleactivity/floor_*_off': column('circleExchangeFloor'),
  'ui/custom/attr_*': [...PropertyConstants.DEFAULT_PROP_LIST, 'att'],
  'ui/custom/icon_*_*': [['element', 'race', 'type'], upTo(6)],
  'ui/custom/qualityBg_*': column('color'),
  'ui/customother/*_left_*': [['butter', 'butterfly'], upTo(4)],
  'ui/devil/eye_*_*': [column('devilMirageType', 'type'), ['lit', 'open', 'shut']],
  'ui/devil/stone_chainLevel_*': upTo(6),
  'ui/devil/storey_*_*': [column('devilMirageType', 'type'), upTo(6)],
  'ui/dialogue/*_*': [['arrow', 'option_bg', 'option_high_bg'], upTo(3)],
  'ui/elementpoint/guard_*': column('elementPoint', 'characterId'),
  'ui/equip/icon_equip_*': [...column('itemCategory'), '604_43'],
  'ui/festival/day_lantern_*': ['done', 'off', 'on'],
  'ui/festival/egg_string_*': upTo(3),
  'ui/festival/merchant_floor_*': upTo(6),
  'ui/festival/merchant_floor_*_off': upTo(6),
  'ui/fight/formation/speed_*': upTo(12),
  'ui/fish/fish_catch_*': upTo(6, 0),
  'ui/fish/wait_text_*': upTo(5, 0),
  'ui/gu/butterfly_*': upTo(4),
  'ui/gu/type_*': column('guType'),
  'ui/maze/maze_type_*': upTo(6),
  'ui/mergeactivity/label_*_*': [ON_OFF, column('mergeGift', 'picId')],
  'ui/petrace/*_*': [['head', 'player'], column('racePet')],
  'ui/petrace/skill_*': upTo(8),
  'ui/petrace/silk_bag_*': upTo(4),
  'ui/removefloor/*': upTo(12),
  'ui/resonatearena/storey_*_*': [['great', 'small'], ON_OFF],
  'ui/sevendays/num_*_*': [['select', 'unselect'], upTo(7)],
  'ui/trial/gu_floor_*_*': [column('guTower', 'floor'), ON_OFF],
  'ui/warrior/skill_socket_*': column('skillType'),
  'ui/warrior/skill_trend_*': upTo(3),
  'ui/warriorlottery/fly_point_*': upTo(5),
  'vip/tag/*@2x': column('vip'),
  'warrior/form/*': heroes,
  'warrior/photo/*': heroes,
  'warrior/resonate/*_type_*': [['effect', 'formation', 'resonate'], upTo(6)],
  'warrior/tall/*': heroes,
  'warriorup/*/activity_button_*': [themes, upTo(12)],
  'weapon/*': [
    ...column('item', 'icon').filter((icon) => /^arm_/.test(`${icon}`)),
    ...column('apparel', 'assets'),
    ...column('apparel', 'lightAssets'),
    'default',
  ],
};

/** Every way to fill the stars of a pattern. */
function fill(pattern: string, [first, ...others]: Value[][]): string[] {
  if (!first) return [pattern];
  return first.flatMap((value) => fill(pattern.replace('*', `${value}`), others));
}

const isLists = (values: Value[] | Value[][]): values is Value[][] => Array.isArray(values[0]);

function ofKinds(): string[] {
  return Object.entries(kinds).flatMap(([pattern, values]) => {
    const whole = /\.\w+$/.test(pattern) || /\/\*\/\*$/.test(pattern) ? pattern : `${pattern}.png`;
    return fill(whole, isLists(values) ? values : [values]);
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

/** Drawings whose address has no places to fill. An atlas comes by its list. */
const drawn = (): string[] =>
  claims.flatMap(([claim]) => {
    const [, address] = /^address ([^*]+)$/.exec(claim) ?? [];
    if (!address) return [];
    return /\.\w+$/.test(address) ? address : `${address}.json`;
  });

/** With the list of an atlas come its images, which that names itself. `layouts`: those of all views, as JSON. */
export function listAssets(layouts: string): string[] {
  const inLayouts = [...layouts.matchAll(/"((?:[\w@-]+\/)+[\w@.-]+\.(?:png|jpg|json))"/g)].map(
    ([, address]) => address!,
  );
  const all = [...ofKinds(), ...inCode(), ...drawn(), ...inLayouts, 'unversion/default.jpg'];
  // Behind each poster lights shine, and before them its second layer.
  const posters = all.filter((address) => address.startsWith('ui/bg/poster/'));
  all.push(...posters.map((address) => address.replace('.png', '_front.png')));
  const atlases = all.map((address) => address.slice(0, address.lastIndexOf('/'))).filter(isAtlasFolder);
  return [...new Set([...all, ...atlases.map((folder) => `${folder}.json`)])].sort();
}
