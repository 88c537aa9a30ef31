import { area, shared } from '../../game/area';
import { FIRST_CLAN } from '../../game/neighbours';
import { accountOf } from '../../operator/accounts';
import { rowsOf } from '../../sheets';

const PROTAGONIST = 101;
/** More than any guide wants to be followed. */
const OFTEN = 9;

const ids = shared('profileIds', () => ({ next: 10001 }));

/** Who has played for long needs no guide and has heard of everything. */
export const guidesDone = () => Object.fromEntries(rowsOf('guide').map(({ id = 0 }) => [id - (id % 100) + 1, OFTEN]));
const announced = () => rowsOf('featurePreview').map(({ featureId }) => featureId);

/**
 * The role's own record, as the client gets it at login. Areas that keep a small number of the role (the clan's id, the
 * worn title) write it here; the four records at the end hold whatever their areas put there.
 */
export const profileOf = area('profile', (player) => {
  const { world, practised } = player;
  const now = world.clock.now();
  return {
    id: ids(world).next++,
    sid: player.server,
    account: player.account,
    /** Empty until the player has named his role. */
    name: practised ? (accountOf(player.account).roleName ?? '秤星') : '',
    sex: 1,
    templateId: PROTAGONIST,
    level: practised ? 60 : 1,
    vip: practised ? 6 : 0,
    fc: practised ? 182_400 : 1200,
    /** 1 for a tester's account. */
    authority: practised ? 1 : 0,
    avatar: 31910001,
    avatarBox: 1001,
    warriorTitle: {} as Record<number, number>,
    warriorTitleColor: 0,
    clanId: practised ? FIRST_CLAN : 0,
    clanPos: 0,
    clanJoinTime: 0,
    clanLastExitTime: 0,
    clanSkill: 0,
    createTime: practised ? now - 40 * 86_400_000 : now,
    loginTime: now,
    logoutTime: 0,
    dailyOnlineTime: 0,
    /** What the server has opened; `player.openFeatures` adds to it. */
    features: [] as number[],
    flags: 0,
    /** Above 0 on a public holiday, when minors may play as at a weekend. */
    fcm: 0,
    settingFlags: 3,
    sceneType: 1,
    /** Where the player last was, for each kind of scene. */
    scenes: [] as { type: number; sceneId: number }[],
    /** Most orange devil stones that were worn at a time. */
    devilStoneEquipMaxNum: 0,
    /** He has shared the game before. */
    shared: practised,
    firstRechargeTimes: {} as Record<number, number>,
    /** Packs offered after the first payment → when; 0: bought. */
    triggerAfterRechargeTime: {} as Record<number, number>,
    simpleData: (practised ? { guide: guidesDone() } : {}) as Record<string, any>,
    commonData: {
      monthOpenTime: now,
      vipLevelGiftList: [],
      ...(practised && { ejectedFeatureList: announced() }),
    } as Record<string, any>,
    activityData: {} as Record<string, any>,
    festivalData: {} as Record<string, any>,
  };
});

export type Profile = ReturnType<typeof profileOf>;
