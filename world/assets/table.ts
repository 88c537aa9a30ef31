import { type SkinName, skins } from '@/component/layout/skins';
import { ink, seal } from '@/component/layout/tokens';
import { type Atlas, atlas } from '../art/atlas';
import { backdrop, battlefield, foreground, isPainting, loginPicture, preludeNight } from '../art/backdrop';
import { effectClip, figureClip } from '../art/clip';
import { gu } from '../art/creature';
import { at, type Drawing, shape, wash } from '../art/draw';
import * as emblem from '../art/emblem';
import { weaponPicture } from '../art/hero';
import { thingOf } from '../art/item';
import { banner, numberArt, title, upright, wordArt } from '../art/lettering';
import { named, thingIn } from '../art/named';
import { type ObjectName, object } from '../art/object';
import { body, bust, card, head } from '../art/portrait';
import { puppet } from '../art/puppet';
import { clearanceBand, fogPuff } from '../art/signs';
import { skin, skinAt } from '../art/skin';
import { sound } from '../art/sound';
import { caption } from '../art/words';
import { buffIcon, fightPart, fightPartNames, skillName } from '../features/fight/art/fight';
import { guardName } from '../features/fight/art/formation';
import { fighter, newSkillCard, verdicts } from '../features/fight/art/verdict';
import { avatarBox } from '../features/profile/art/settings';
import { placeCloud, placeName, placeView } from '../features/pve/art/country';
import { mapCell, mapFile, mapThumb, THUMB_SCALE } from '../features/pve/art/map';
import { storyBattlefield } from '../features/pve/art/places/battlefields';
import { driftingMist, firefly, reedDown } from '../features/pve/art/weather';
import { chatParts, faces } from '../features/social/art/chat';
import { meeting, previewGround, rankBanner, relationPart, relationPartNames } from '../features/social/art/social';
import { row, rowsOf } from '../sheets';
import { mentioned } from './mentioned';
import { featureIcon, foreshowIcon, foreshowPicture, gradeOf, itemIcon, nameOf, promptIcon, skillIcon } from './names';

/** A picture, a file of data, or bytes as they are. */
export type Asset = (Drawing & { scale?: number }) | { json: unknown } | { data: Buffer };

const footShade = wash([0, ink[900], 0], [0.68, ink[900]]);

/** Each `*` of a pattern stands for letters inside one folder, `**` for whole folders. The function gets them in order. */
export type Entry<T> = [pattern: string, draw: (...parts: string[]) => T | null];

const creature = (id: string): Drawing => ({ width: 640, height: 760, body: at(320, 420, gu(id), 5.4) });
const thingPicture = (thing: ObjectName): Drawing => ({ width: 96, height: 96, body: object(thing, 48, 48, 1.3) });
const paintingOf = (name: string) => (isPainting(name) ? backdrop(name, thingIn(name)) : null);
/** The painting belongs to the puzzle's whole picture, which has an address of its own. */
const puzzlePiece = (id: string, piece: string) => {
  const { bgAssets = id, level = 3 } = row('puzzle', Number(id)) ?? {};
  return emblem.puzzlePiece(bgAssets, Number(piece), level);
};
/** A part of the kit in the size that a screen of its own needs. */
const ground = (name: SkinName, width: number, height: number): Drawing => ({
  width,
  height,
  body: skinAt(name, width, height),
});
const chapter = (id: string) =>
  `第${id}回\n江上起霧之後，再沒有一條船回來。\n渡口的燈還亮著，只是點燈的人，已經不是從前那一個。`;

/** By their keys, one picture a column. */
const poems: Record<string, string[]> = {
  river: ['江上霧來時', '燈影照孤舟', '紙人歸何處', '墨色滿城秋'],
  ferry: ['燈不問歸人', '水不問去處', '一紙無名信', '照亮舊渡口'],
};

/** Single files. The first pattern that fits and gives something wins, so the special stand before the general. */
export const files: Entry<Asset>[] = [
  ['unversion/default.jpg', () => loginPicture()],
  ['ui/kit/*.png', skin],
  ['ui/number/*.png', numberArt],
  ['**/element_character_*.png', (_, id) => guardName(id)],
  ['ui/fight/*/*.png', (_, name) => fightPart(name)],
  ['ui/item/small_item_*.png', (id) => itemIcon(id, 36)],

  ['ui/bg/pve_clearance_bg.png', clearanceBand],
  ['ui/bg/*.png', fightPart],
  ['ui/bg/**.png', (path) => paintingOf(path.split('/').pop()!)],
  ['ui/bg/new_skill_bg.png', newSkillCard],
  ['ui/bg/fight_result_*.png', (part) => verdicts[part]?.() ?? null],

  // Words
  ['text/effect/*.png', (key) => banner(caption(key) || key)],
  ['text/title/*.png', (key) => title(caption(key) || key)],
  ['text/achieve/*.png', (id) => title(nameOf('feature', id) || '成就')],
  ['text/*.png', wordArt],
  ['color/*.png', emblem.colorBand],

  // Login
  ['login/bg/*.jpg', () => loginPicture()],
  ['login/notice/*.png', () => emblem.page('燈會將至', ['霧燈渡口今夜點燈。', '帶上燈油，來河邊坐坐。'])],
  ['login/logo/*.png', () => upright('霽山錄', 112)],
  ['login/agreement/*/*.png', (_, page) => emblem.page('用戶協議', [`第 ${page} 頁`, '請遵守江湖規矩，善待同道。'])],
  [
    'login/privacy/*/*.png',
    (_, page) => emblem.page('隱私政策', [`第 ${page} 頁`, '你的名字，只有你願意時才告訴旁人。']),
  ],

  // Dialogues
  ['dialogue/dialogue_bg_*.png', () => ground('panel', 680, 250)],
  ['dialogue/prelude_bg.jpg', () => preludeNight()],
  ['dialogue/shade.png', () => ({ width: 720, height: 440, body: shape('M0 0H720V440H0Z', footShade) })],
  ['ui/dialogue/option_bg_*.png', () => ground('buttonSecondary', 340, 60)],
  ['ui/dialogue/option_high_bg_*.png', () => ground('buttonSecondary', 340, 92)],
  ['ui/dialogue/arrow_*.png', () => ({ width: 36, height: 36, body: shape('M3 9H33L18 29Z', seal[500]) })],

  // People
  ['body/gu/*.png', creature],
  ['body/won/*.png', (id) => fighter(id, true)],
  ['body/lost/*.png', (id) => fighter(id, false)],
  ['body/*.png', body],
  ['head/big/*.png', bust],
  ['head/info/*.png', (id) => head(id, 120)],
  ['head/*/*.png', (_, id) => head(id)],
  ['avatar/box/*_1.png', (id) => avatarBox(id, true)],
  ['avatar/box/*.png', (id) => avatarBox(id)],
  ['avatar/*.png', (id) => head(id)],
  ['bones/*.json', (name) => (name.endsWith('.parts') ? null : { json: puppet(name).file })],
  ['elf/photo/*.png', (id) => emblem.spiritCard(id)],
  ['soul/gumu/*.png', creature],
  ['warrior/photo/*.png', (id) => (/^\d+$/.test(id) ? card(id, gradeOf(id)) : named(id))],

  // Things
  ['item/small/*.png', (id) => itemIcon(id, 36)],
  ['item/middle/*.png', (id) => itemIcon(id, 60)],
  ['item/*.png', (id) => itemIcon(id, 96)],
  ['weapon/*.png', weaponPicture],
  ['gift/item/*.png', (id) => itemIcon(id, 120)],
  ['feature/icon/*.png', (id) => featureIcon(id)],
  ['feature/open/*.png', (id) => featureIcon(id)],
  ['feature/stronger/*.png', (id) => promptIcon(id, 80)],
  ['feature/prompt/*.png', (id) => promptIcon(id)],
  ['feature/foreshow/icon/*.png', foreshowIcon],
  ['feature/foreshow/*.png', foreshowPicture],
  ['feature/trial/*.png', (id) => backdrop(`trial${id}`)],
  ['inn/furniture/*.png', (id) => itemIcon(id, 180)],

  // Skills
  ['skill/name/*.png', (icon) => skillName(nameOf('skill', icon) || caption(icon) || '絕技')],
  ['skill/team/title_*.png', (id) => banner(nameOf('teamSkill', id) || nameOf('skill', id) || '合擊')],
  ['skill/team/bg_*.png', (id) => backdrop(`team${id}`)],
  ['skill/team/*.png', (id) => skillIcon(id, 'team')],
  ['skill/buff/*.png', buffIcon],
  ['skill/*.png', (icon) => skillIcon(icon)],

  // Scenes
  ['scene/fore/fog.png', fogPuff],
  ['scene/fore/mist.png', driftingMist],
  ['scene/fore/firefly.png', firefly],
  ['scene/fore/down.png', reedDown],
  ['scene/fore/*.png', (name) => foreground(name)],
  ['scene/*.jpg', (name) => storyBattlefield(name) ?? battlefield(name)],
  ['map/place/name_*.png', (id) => placeName(nameOf('pvePlace', id) || '無名渡')],
  ['map/place/view_*.png', (id) => placeView(Number(id), 620, 250, 992)],
  ['map/place/*.png', (id) => placeView(Number(id), 128, 96, 512)],
  ['map/cloud/*.png', (name) => placeCloud(name.includes('big'))],
  ['map/*/map.json', (name) => ({ json: mapFile(name) })],
  ['map/*/thumb.png', (name) => mapThumb(name, THUMB_SCALE)],
  ['map/*/mini.png', (name) => mapThumb(name, 0.1)],
  ['map/*/*_*.jpg', (name, _, index) => mapCell(name, Number(index))],
  ['maze/map/adrift_*.png', () => emblem.cloud()],
  ['maze/puzzle/*_*.png', puzzlePiece],
  ['maze/puzzle/*.png', (id) => emblem.painting(id)],
  ['maze/name/*.png', (id) => title(nameOf('maze', id) || '迷霧林')],

  ['maze/entry/*.png', (id) => mapThumb(`maze${id}`, 0.25)],
  ['maze/surprise/*.png', (id) => emblem.verse(nameOf('surprise', id) || '霧中有人喚你的名字')],
  ['warrior/star/*.png', (star) => emblem.starGround(Number(star))],
  ['treasure/*.png', (place) => emblem.puzzlePiece('treasure', Number(place))],
  ['artifact/title/*.png', (id) => title(nameOf('artifact', id) || '古器')],
  [
    'inn/grade/name_*.png',
    (grade) => title(['陋室', '小館', '酒肆', '名樓', '江湖第一樓'][Number(grade) - 1] ?? '客棧'),
  ],

  // Ranks and belonging
  ['teampoint/bg_*.png', (id) => mapThumb(`team${id}`, 0.2)],
  ['teampoint/title_*.png', (id) => title(nameOf('teamPoint', id) || '同行')],
  ['ui/relation/*.png', relationPart],
  ['ui/bg/relation_top.jpg', () => meeting()],
  ['ui/bg/profile_preview_bg.jpg', () => previewGround()],
  ['rank/group/*.png', (type) => rankBanner(type)],
  ['rank/badge/*.png', (level) => emblem.rankBadge(Number(level) || 1)],
  ['clan/badge/*.png', (id) => emblem.badge(id)],
  ['clan/rank/*.png', (place) => emblem.medal(Number(place) || 1, 96)],
  ['clan/skill/*.png', (place) => skillIcon(`clan${place}`, 'passive')],
  ['vip/tag/*.png', emblem.vipTag],
  ['warrior/awaken/*.png', (stage) => emblem.awakening(Number(stage))],

  // Stories and festivals
  ['chapter/*.txt', (id) => ({ data: Buffer.from(chapter(id)) })],
  ['poem/*_*.png', (key, column) => emblem.verse((poems[key] ?? poems.river)[(Number(column) - 1) & 3])],
  ['festival/snowman/*_*.png', (kind, stage) => emblem.snowman(Number(stage), kind === 'small' ? 120 : 300)],
  ['festival/tree/*_*.png', (kind, stage) => emblem.festivalTree(Number(stage), kind === 'small' ? 130 : 360)],

  ['sound/*.mp3', (name) => ({ data: sound(name) })],

  // All others by the words of their names
  ['**/*.jpg', (_, name) => backdrop(name, thingIn(name))],
  ['**/*.png', (_, name) => named(name)],
  // Where the name is a bare number, the folder says what it is
  ['**/*.png', (folder, id) => (/^\d+$/.test(id) ? thingPicture(thingIn(folder) ?? thingOf(`${folder}${id}`)) : null)],
];

const inFight = (name: string) => fightPart(name) ?? named(name);

/** Words of a folder that sheets name. */
const spoken: Record<string, (() => string[]) | undefined> = {
  'fight/before': () => [
    ...fightPartNames.before,
    ...['icon_morale', 'icon_morale_big', 'fight_icon_1', 'fight_icon_2', 'fight_icon_3'],
  ],
  'fight/core': () => [...fightPartNames.core, ...rowsOf('buff').flatMap(({ text = [] }) => text)],
  'fight/formation': () => fightPartNames.formation,
};

/** Many pictures in one: addresses without their ending, which is .json for the list and .png for the image. */
export const atlases: Entry<Atlas>[] = [
  ['ui/kit', () => atlas('ui/kit', all(Object.keys(skins), skin), { scale: 2 })],
  ['ui/relation', () => atlas('relation', all(relationPartNames, relationPart), { scale: 2 })],
  [
    'ui/chat',
    () =>
      atlas(
        'ui/chat',
        all(Object.keys(chatParts), (name) => chatParts[name]),
        { scale: 2 },
      ),
  ],
  [
    'ui/face',
    () =>
      atlas(
        'ui/face',
        all(Object.keys(faces), (name) => faces[name]),
        { scale: 2 },
      ),
  ],
  [
    'ui/**',
    (folder) => {
      const names = [...new Set([...mentioned(`ui/${folder}`), ...(spoken[folder]?.() ?? [])])];
      return names.length
        ? atlas(folder, all(names, folder.startsWith('fight/') ? inFight : named), { scale: 2 })
        : null;
    },
  ],
  ['role/*/*_*', (name, action, direction) => figureClip(`${action}_${direction}`, name, action)],
  ['effect/*', (key) => effectClip(key, key)],
  ['bones/*.parts', (name) => puppet(name).parts(`${name}.parts`)],
];

function all(names: string[], draw: (name: string) => Drawing | null): Record<string, Drawing> {
  const frames = names.flatMap((name) => {
    const drawing = draw(name);
    return drawing ? [[`${name}.png`, drawing]] : [];
  });
  return Object.fromEntries(frames);
}
