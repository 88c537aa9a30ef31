import type { AgeClass } from '@/model/meta/account/Account';
import { area } from '../../game/area';
import { int, text } from '../../game/args';
import { beginOnce } from '../../game/beginnings';
import { Counter } from '../../game/Counter';
import { type Claim, claimedTwice } from '../../game/claims';
import type { Message } from '../../game/framing';
import { globalInfoOf } from '../../game/globalInfo';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { ADULT, accountOf, MINOR, UNVERIFIED } from '../../operator/accounts';
import { row, rowsOf } from '../../sheets';
import { isSoundName, randomName, storyNames } from '../account/names';
import { lineupOf, photoRecords, setLineup, updateFc, warriorRecords } from '../warrior/warriors';

const AGE_CLASS = 102;
const GLOBAL_INFO = 103;
const DISABLED_FEATURES = 104;
const WEATHER = 105;
const CREATED = 996;
const PROFILE = 1008;
const PROFILE_COMPLETE = 1009;
const AUTH_REFUSED = 1011;
const AUTH_ACCEPTED = 1012;
const RANDOM_NAME = 1013;
const NAME_TAKEN = 1014;
const NAME_INVALID = 1015;
const REPORT_CREATION = 1047;
const FAIRY_SOUNDS = 22001;
const FAIRY_SOUND_CHOSEN = 22002;
const FAIRY_SOUND_HEARD = 22003;
const VERSION_FORESHOW_RECEIVED = 44099;

const STAMINA = 2000;
const INN = 2001;
const FULL_AGE = 18;
/** More of an answer would flood the log. */
const LONGEST_LINE = 4000;

/** The account's age class, for accounts under the real-name rules. */
const ageOf = area('realName', ({ account }) => ({ age: accountOf(account).age ?? null }));

/** The age class that an identity number tells; null for a number that can't be anybody's. */
function ageClassFrom(number: string, now: number): AgeClass | null {
  const [, long, short, month, day] = number.match(/^\d{6}(?:(\d{4})|(\d{2}))(\d{2})(\d{2})\d{3}[\dXx]?$/) ?? [];
  if (!month || Boolean(long) !== (number.length === 18)) return null;
  const birth = new Date(Date.UTC(Number(long ?? `19${short}`), Number(month) - 1, Number(day)));
  // A day that no month has would roll over into the next.
  if (birth.getUTCMonth() + 1 !== Number(month) || birth.getUTCDate() !== Number(day) || birth.getTime() > now) {
    return null;
  }
  const today = new Date(now);
  const fullAge = Date.UTC(birth.getUTCFullYear() + FULL_AGE, birth.getUTCMonth(), birth.getUTCDate());
  return today.getTime() >= fullAge ? ADULT : MINOR;
}

const isRecord = (value: unknown): value is object => Object(value) === value && !Array.isArray(value);

/** Several features may fill one area of the client's state, each with fields of its own. */
function areasOf(player: Player) {
  const areas: Record<string, unknown> = {};
  const claims: Claim[] = [];
  player.world.forEachRemote((remote, file) => {
    for (const [name, state] of Object.entries(remote.areas?.(player) ?? {})) {
      const fields = isRecord(state) ? Object.keys(state).map((field) => `${name}.${field}`) : [name];
      claims.push(...fields.map((field): Claim => [field, file]));
      areas[name] = isRecord(state) ? { ...(areas[name] as object), ...state } : state;
    }
  });
  for (const fault of claimedTwice(claims)) player.world.log(fault);
  return areas;
}

function sendProfile(player: Player) {
  const connection = player.connection!;
  connection.inPlay = false;
  const messages = beginOnce(player, gatherProfile);
  // A copy has gathered nothing.
  connection.inPlay = true;
  connection.sendList(messages);
}

/** Brings the role up to date. Gives everything that the client knows of it. */
function gatherProfile(player: Player): Message[] {
  const { world, profile } = player;
  const connection = player.connection!;
  const { disabledFeatures, ...globalInfo } = globalInfoOf(world);
  const { age } = ageOf(player);
  player.checkDay();
  player.checkFeatures();
  world.forEachRemote((remote) => remote.arrive?.(player));
  updateFc(player);
  profile.loginTime = world.clock.now();
  const areas = areasOf(player);
  connection.inPlay = true;
  return connection.gather(() => {
    player.push(GLOBAL_INFO, globalInfo);
    player.push(WEATHER, globalInfo.weather);
    player.push(DISABLED_FEATURES, disabledFeatures);
    if (age !== null) player.push(AGE_CLASS, age);
    player.push(PROFILE, {
      ...profile,
      cds: Counter.records(player),
      items: player.bag.items,
      warriors: warriorRecords(player),
      warriorPhotos: photoRecords(player),
      areas,
    });
    setLineup(player, lineupOf(player));
    world.forEachRemote((remote) => remote.enter?.(player));
    for (let i = 0; i < world.faults.ballast; i++) player.counter(STAMINA).push();
    player.push(PROFILE_COMPLETE);
  });
}

/** The pieces of music that the player has activated. */
const fairySounds = ({ profile }: Player): number[] => (profile.simpleData.fairySoundActivateds ??= []);

export default remote({
  today: [['receiveVersionForeshow']],

  methods: {
    /** Each area of the game tells what the role's record doesn't hold (`Remote.enter`). */
    selectProfile: takes([int], (player, loginId) => {
      if (loginId !== player.connection!.loginId) player.refuse('登入已失效，請重新登入！');
      sendProfile(player);
    }),

    randomName: takes([int], (player, sex) =>
      player.push(
        RANDOM_NAME,
        randomName(sex, (name) => player.world.hasName(name)),
      ),
    ),

    create: takes([int, text, int], (player, loginId, name, templateId) => {
      const { world, profile } = player;
      if (loginId !== player.connection!.loginId || profile.name) player.refuse('角色已經創建');
      if (!isSoundName(name)) player.refuse([NAME_INVALID]);
      if (storyNames.has(name) || world.hasName(name)) player.refuse([NAME_TAKEN]);
      Object.assign(profile, { name, templateId, createTime: world.clock.now() });
      player.push(CREATED, { id: profile.id, name });
      player.push(REPORT_CREATION, { id: profile.id, name });
    }),

    auth: takes([text, text], (player, _name, number) => {
      const age = ageClassFrom(number, player.world.clock.now());
      if (age === null) return player.refuse([AUTH_REFUSED, '身份資訊核驗未通過，請檢查後重試！']);
      ageOf(player).age = age;
      player.push(AUTH_ACCEPTED, age);
    }),

    /** The client's answer to a request of the operator's console. */
    responseToGM: takes([int, (result) => JSON.stringify(result ?? null)], ({ world, account }, requestId, result) => {
      const rest = result.length > LONGEST_LINE ? `… (${result.length})` : '';
      world.log(`${account} answers ${requestId}: ${result.slice(0, LONGEST_LINE)}${rest}`);
    }),

    logProfileClick: takes([int, int, text], () => {}),

    receiveVersionForeshow(player) {
      const { simpleData } = player.profile;
      const foreshow = rowsOf('versionForeshow').at(-1) ?? player.refuse('獎勵不存在');
      const received: number[] = simpleData.versionForeshowReceivedIds ?? [];
      if (received.includes(foreshow.versionHornId!)) player.refuse('獎勵已領取');
      simpleData.versionForeshowReceivedIds = [...received, foreshow.versionHornId];
      player.bag.give(foreshow.awards ?? [], true);
      player.push(VERSION_FORESHOW_RECEIVED);
    },

    updateFairySoundTotalTime: takes([int], ({ profile }, time) => {
      profile.simpleData.fairySoundTotalTime = (profile.simpleData.fairySoundTotalTime ?? 0) + Math.max(0, time);
    }),

    activeFairySound: takes([int], (player, id) => {
      if (!row('fairySound', id) || fairySounds(player).includes(id)) player.refuse('該音樂無法啟動');
      player.bag.take([{ id, num: 1 }]);
      fairySounds(player).push(id);
      player.push(FAIRY_SOUNDS, fairySounds(player));
    }),

    useFairySound: takes([int, int], (player, place, templateId) => {
      if (place !== INN || !fairySounds(player).includes(templateId)) player.refuse('尚未擁有此仙音');
      (player.profile.simpleData.fairySound ??= {})[place] = templateId;
      player.push(FAIRY_SOUND_CHOSEN, { place, templateId });
    }),

    finishFairySound: takes([int], (player, id) => {
      if (!row('fairySound', id)) player.refuse('仙音不存在');
      const counts: Record<number, number> = (player.profile.simpleData.fairySoundListenedCountMap ??= {});
      counts[id] = (counts[id] ?? 0) + 1;
      player.push(FAIRY_SOUND_HEARD, id);
    }),
  },

  enter(player) {
    player.push(FAIRY_SOUNDS, fairySounds(player));
  },

  playerOwns: { 34020001: 0, 34020002: 1, 34020003: 0, 34020004: 0, 34020005: 1 },

  once: {
    music(player) {
      if (player.practised) fairySounds(player).push(34020001);
    },
  },

  switches: {
    '開放功能 (id)': (player, value) => player.openFeatures([Number(value)]),
    '停用功能 (id id …)': ({ world }, value) => {
      const disabledFeatures = value.split(/\D+/).filter(Boolean).map(Number);
      globalInfoOf(world).disabledFeatures = disabledFeatures;
      for (const other of world.online) other.push(DISABLED_FEATURES, disabledFeatures);
    },
    未實名: (player) => setAge(player, UNVERIFIED),
    未成年: (player) => setAge(player, MINOR),
    已成年: (player) => setAge(player, ADULT),
  },
});

function setAge(player: Player, age: number) {
  ageOf(player).age = age;
  player.push(AGE_CLASS, age);
}
