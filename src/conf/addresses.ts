/**
 * Where every picture, clip, figure, map and text lies under the asset base. `{0}`, `{1}` … take the arguments of the
 * builder of that name in `AssetsUtil`; an address without an ending gets ".png". "@2x": drawn twice as fine as shown.
 * The small parts of screens lie in the folders of `ui/`, each folder in one atlas; all else is loaded singly.
 */
export const addresses = {
  // Screens in general
  getUrl: 'ui/{0}',
  getUIBgUrl: 'ui/bg/{0}',
  getRecruitGroundUrl: 'ui/bg/warrior_recruit_bg_{0}',
  getImageText: 'text/{0}@2x',
  getTextEffectUrl: 'text/effect/{0}@2x',
  getFeatureTitleUrl: 'text/title/{0}@2x',
  getColorUrl: 'color/{0}',
  getFeatureIconUrl: 'feature/icon/{0}@2x',
  getFeatureTabUrl: 'feature/tab/feature_tab_{0}_{1}_{2}',
  getPromptIconUrl: 'feature/prompt/{0}@2x',
  getOpenFeatureIconUrl: 'feature/open/{0}@2x',
  getStrongerFeatureIconUrl: 'feature/stronger/{0}@2x',
  getForeshowBg: 'feature/foreshow/{0}',
  getForeshowIconBg: 'feature/foreshow/icon/{0}',
  getTrialExperienceUrl: 'feature/trial/{0}',

  // Login. The names come with the build
  getLoginBg: 'login/bg/{0}.jpg',
  getLoadingBgUrl: 'login/bg/{0}.jpg',
  getLogoUrl: 'login/logo/{0}',
  getLoginTopUrl: 'login/top/{0}',
  getISBNUrl: 'login/isbn/{0}',
  getAgreementUrl: 'login/agreement/{0}/{1}',
  getPrivacyUrl: 'login/privacy/{0}/{1}',

  // People and their heads. Bodies stand on their lower edge
  getBodyUrl: 'body/{0}',
  getBodyUrlByName: 'body/{0}',
  getWinnerBodyUrl: 'body/won/{0}',
  getLoserBodyUrl: 'body/lost/{0}',
  getGuBodyUrl: 'body/gu/{0}',
  getBigHeadUrl: 'head/big/{0}',
  getRoleHeadUrl: 'head/role/{0}@2x',
  getAvatarUrl: 'avatar/{0}@2x',
  getAvatarBoxUrl: 'avatar/box/{0}@2x',
  getAvatarBoxUrlGray: 'avatar/box/{0}_1@2x',

  // What moves: jointed figures, and clips with one atlas for each action and direction
  getRoleBonesUrl: 'bones/{0}.json',
  getRoleUrl: 'role/{0}/{1}_{2}.json',
  getEffectUrl: 'effect/{0}.json',

  // Things
  getItemUrl: 'item/{0}@2x',
  getWeaponUrl: 'weapon/{0}',
  getGuMuSoulUrl: 'soul/gumu/{0}',
  getGuPhoto: 'gu/photo/{0}',

  // Skills
  getSkillUrl: 'skill/{0}@2x',
  getSkillNameUrl: 'skill/name/{0}@2x',
  getBuffIconUrl: 'skill/buff/{0}@2x',
  getMajorSkillType: 'skill/major/{0}',
  getTeamSkillUrl: 'skill/team/{0}@2x',
  getTeamSkillTitleUrl: 'skill/team/title_{0}@2x',
  getTeamSkillBgUrl: 'skill/team/bg_{0}',

  // Scenes and fights. Browsers look at the content, not at the ending: a map with holes has cells with holes
  getBackGround: 'scene/{0}.jpg',
  getForeGround: 'scene/fore/{0}',
  getFightUrl: 'fight/{0}',
  getMapCellUrl: 'map/{0}/{2}_{1}.jpg',
  getMapThumbUrl: 'map/{0}/thumb',
  getMapMiniThumbUrl: 'map/{0}/mini',
  getMapInfoUrl: 'map/{0}/map.json',
  getPlaceIconUrl: 'map/place/{0}',
  getPlaceViewUrl: 'map/place/view_{0}',
  getWorldPlaceNameUrl: 'map/place/name_{0}',
  getWorldCloudUrl: 'map/cloud/{0}',
  getPetRaceMapUrl: 'map/petrace/{0}',

  // Warriors
  getWarriorPhoto: 'warrior/photo/{0}',
  getWarriorTallCard: 'warrior/tall/{0}',
  getWarriorFormCard: 'warrior/form/{0}',
  getResonateUrl: 'warrior/resonate/{0}',
  getElfFigure: 'elf/figure/{0}',
  getCollectionPhoto: 'collection/photo/{0}',
  getElfPhoto: 'elf/photo/{0}',
  getArtifactUrl: 'artifact/{0}',
  getArtifactSuit: 'artifact/suit/{0}',
  getArtifactTitle: 'artifact/title/{0}',
  getWarriorUpTypeUrl: 'warriorup/{0}/{1}',

  // Stories
  getChapterDescUrl: 'chapter/{0}.txt',
  getQuestsChapterInfoUrl: 'chapter/{0}',
  getPoemUrl: 'poem/{0}_{1}',
  getDreamBgUrl: 'dream/{0}.jpg',
  getDreamQuestsBgUrl: 'dream/quests/{0}',
  getDreamStageBgUrl: 'dream/stage/{0}',

  // Ranks and tournaments
  getArenaUrl: 'arena/{0}',
  getContestUrl: 'contest/{0}/{1}',
  getContestFlipUrl: 'contest/flip/{0}',
  getRankBigBadge: 'rank/badge/{0}@2x',
  getRankGroupUrl: 'rank/group/{0}',
  getTeamPointBgUrl: 'teampoint/bg_{0}',
  getTeamPointGroupUrl: 'teampoint/group_{0}',

  // Clan
  getClanBadgeUrl: 'clan/badge/{0}@2x',
  getClanImgUrl: 'clan/{0}',
  getClanBgUrl: 'clan/bg/{0}',
  getClanBattleUrl: 'clan/battle/{0}',
  getClanSkillUrl: 'clan/skill/{0}',

  // Maze
  getMazeBuffIconUrl: 'maze/buff/{0}',
  getMazeResultUrl: 'maze/result/{0}',
  getMazeEntryUrl: 'maze/entry/{0}',
  getMazeMapUrl: 'maze/map/{0}.jpg',
  getMazeMapAdriftUrl: 'maze/map/adrift_{0}',
  getMazePuzzleUrl: 'maze/puzzle/{0}_{1}',
  getMazePuzzleBgUrl: 'maze/puzzle/{0}',
  getSurpriseDescUrl: 'maze/surprise/{0}.txt',

  // Inn
  getInnDishUrl: 'inn/dish/{0}',
  getInnBigDishUrl: 'inn/dish/{0}_big',
  getInnfurnitureSkinUrl: 'inn/furniture/{0}',
  getInnUpgradeUrl: 'inn/grade/{0}',
  getFairySoundUrl: 'inn/music/{0}',

  // Purses, gifts and events
  getVipPass: 'vip/pass/{0}',
  getVipTagUrl: 'vip/tag/{0}@2x',
  getFirstRechargeUrl: 'gift/first/{0}',
  getGiftUrl: 'gift/{0}',
  getSharpPlusShareGiftUrl: 'gift/share/{0}',
  getSevenDaysUrl: 'ui/sevendays/{0}',
  getOpenTreasureFragment: 'treasure/{0}',
  getOpenWeaponUrl: 'openweapon/{0}',
  getWxUrl: 'wx/{0}',
  getShareIcon: 'share/icon/{0}',
  getShareImage: 'share/{0}',
  getShareNode: 'share/node/{0}',

  // Festivals and small games
  getFestivalWalk: 'festival/walk/{0}',
  getSupplementUrl: 'festival/supplement/{0}',
  getDumplingUrl: 'festival/dumpling/{0}',
  getSnowManImg: 'festival/snowman/{0}',
  getSnowManAssets: 'festival/snowman/stage_{0}',
  getSnowManSmallAssets: 'festival/snowman/small_{0}',
  getTreeImage: 'festival/tree/{0}',
  getTreeAssets: 'festival/tree/stage_{0}',
  getTreeSmallAssets: 'festival/tree/small_{0}',
  getFarmerUrl: 'farmer/{0}',
  getFisherUrl: 'fisher/{0}',
  getHunterUrl: 'hunter/{0}',
} as const;

/**
 * Backgrounds are too large for an atlas, and the digits of number art are a picture in themselves. Of the features' icons
 * those of the main screen lie in one.
 */
export function isAtlasFolder(folder: string): boolean {
  return folder === 'feature/icon' || /^ui\/(?!bg\b|number\b)/.test(folder);
}

/** What comes in files of one name: an atlas or a clip with its image, a figure with the atlas of its parts. */
export function partsOf(url: string): string[] {
  const [, path] = /^(.+)\.json$/.exec(url) ?? [];
  if (!path) return [];
  if (path.startsWith('bones/')) return [`${path}.parts.json`, `${path}.parts.png`];
  return isAtlasFolder(path) || /^(role|effect)\//.test(path) ? [`${path}.png`] : [];
}

/** The kit's parts that the start can do without: any of them brings all. */
export const restOfKit = 'ui/kit/page.png';

/** What results rise before. */
export const RESULT_SCENE = {
  rays: 'ui/bg/result_rays.png',
  disc: 'ui/bg/result_disc.png',
  hills: 'ui/bg/result_hills.png',
};

/** The cloth with a name on it, by the quality from 1. */
export const bannerUrl = (quality: number) => `ui/custom/qualityBg_${quality}.png`;

/** The clips on the sign of a legend, and around it. */
export const LEGEND_LIGHTS = { sign: 'warrior_legend_normal', around: 'warrior_legend_super' };

/** By the names that the sound sheet gives. */
export const SOUND_ADDRESS = 'sound/{0}.mp3';

/** Smaller icons of things, by the builders of `UIUtil`. */
export const partAddresses = {
  getMiddleItemUrl: 'item/middle/{0}@2x',
  getSmallItemUrl: 'item/small/{0}@2x',
} as const;

type Value = string | number;

/** A builder takes as many arguments as its pattern has places. */
export type AddressBuilder<P extends string> = P extends `${string}{2}${string}`
  ? (a: Value, b: Value, c: Value) => string
  : P extends `${string}{1}${string}`
    ? (a: Value, b: Value) => string
    : P extends `${string}{0}${string}`
      ? (a: Value) => string
      : () => string;

export type AddressBuilders<Table extends Record<string, string>> = {
  [Name in keyof Table]: AddressBuilder<Table[Name]>;
};

/** A class with one static builder for each line of a table. */
export function addressBuilders<Table extends Record<string, string>>(
  table: Table,
): (new () => object) & AddressBuilders<Table> {
  const builders = class {} as any;
  for (const [name, pattern] of Object.entries(table)) {
    builders[name] = (...values: Value[]) => buildAddress(pattern, values);
  }
  return builders;
}

/** Fills the places of a pattern. */
export function buildAddress(pattern: string, values: readonly Value[]): string {
  const address = pattern.replace(/\{(\d)\}/g, (_, i) => `${values[i]}`);
  return /\.\w+$/.test(address) ? address : `${address}.png`;
}
