import { DAY } from '@/utils/spans';
import { accountOf } from '../operator/accounts';
import { area, shared } from './area';
import { type Claim, claimedTwice } from './claims';
import { FIRST_CLAN } from './neighbours';
import type { Player } from './Player';

const PROTAGONIST = 101;
/** So long before he is met, who has played for long has made his role. */
const PAST = 40 * DAY;

const ids = shared('profileIds', () => ({ next: 10001 }));

declare module './remote' {
  interface Remote {
    /** Further fields of the profile as a role begins with them. It can't read the profile, which is just being made. */
    profile?(player: Player): Partial<Profile>;
  }
}

/** The four records at the end hold whatever the features put there. */
function firstProfile(player: Player) {
  const { world, practised } = player;
  const now = world.clock.now();
  return {
    id: ids(world).next++,
    sid: player.server,
    /** The server, where several compete. */
    gameId: Number(player.server),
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
    clanId: practised ? FIRST_CLAN : 0,
    createTime: practised ? now - PAST : now,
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
    simpleData: {} as Record<string, any>,
    commonData: { monthOpenTime: now, vipLevelGiftList: [] } as Record<string, any>,
    activityData: {} as Record<string, any>,
    festivalData: {} as Record<string, any>,
  };
}

/** The role's own record, as the client gets it at login. A feature declares its further fields from its own file. */
export interface Profile extends ReturnType<typeof firstProfile> {}

export const profileOf = area('profile', (player) => {
  const profile = {} as Profile;
  const claims: Claim[] = [];
  const add = (fields: object, file: string) => {
    Object.assign(profile, fields);
    claims.push(...Object.keys(fields).map((field): Claim => [`profile.${field}`, file]));
  };
  add(firstProfile(player), '../game/profile.ts');
  player.world.forEachRemote((remote, file) => add(remote.profile?.(player) ?? {}, file));
  for (const fault of claimedTwice(claims)) player.world.log(fault);
  return profile;
});

/** When this world has first met the player. What lies before that is his past. */
export const metAt = ({ practised, profile }: Player): number => profile.createTime + (practised ? PAST : 0);
