import { area } from '../game/area';
import { int, listOf, text } from '../game/args';
import { Counter } from '../game/Counter';
import { globalInfoOf } from '../game/globalInfo';
import type { Player } from '../game/Player';
import { remote, takes } from '../game/remote';
import { lineupOf, photoRecords, setLineup, updateFc, warriorRecords } from '../game/warriors';
import { ADULT, accountOf, MINOR, UNVERIFIED } from '../operator/accounts';
import { rowsOf } from '../sheets';
import { randomName, refusedNames, storyNames } from './names';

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
const FEATURE_ANNOUNCED = 1042;
const REPORT_CREATION = 1047;
const NEW_WARRIOR_CLOSED = 2204;
const FORESHOW_RECEIVED = 24001;

const STAMINA = 2000;
const FULL_AGE = 18;
/** 6 Chinese characters; Latin ones count half. */
const NAME_WIDTH = 12;

/** The account's age class, for accounts under the real-name rules. */
const ageOf = area('realName', ({ account }) => ({ age: accountOf(account).age ?? null }));

const widthOf = (name: string) => [...name].reduce((sum, letter) => sum + (letter.charCodeAt(0) > 128 ? 2 : 1), 0);

/** The age class that an identity number tells; null for a number that can't be anybody's. */
function ageClassFrom(number: string, now: number): number | null {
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

/** Everything that the client knows of the role, in one list. */
function sendProfile(player: Player) {
  const { world, profile, connection } = player;
  const { disabledFeatures, ...globalInfo } = globalInfoOf(world);
  const { age } = ageOf(player);
  connection!.inPlay = false;
  player.checkDay();
  player.checkFeatures();
  updateFc(player);
  profile.loginTime = world.clock.now();
  const areas = {};
  world.forEachRemote((remote) => Object.assign(areas, remote.areas?.(player)));
  connection!.inPlay = true;
  connection!.sendTogether(() => {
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

export default remote({
  methods: {
    selectProfile: takes([int], (player, loginId) => {
      if (loginId !== player.connection!.loginId) player.refuse('登入已失效，請重新登入！');
      sendProfile(player);
    }),

    randomName: takes([int], (player, sex) => player.push(RANDOM_NAME, randomName(sex))),

    create: takes([int, text, int], (player, loginId, name, templateId) => {
      const { world, profile } = player;
      if (loginId !== player.connection!.loginId || profile.name) player.refuse('角色已經創建');
      if (refusedNames.has(name) || !name.trim() || widthOf(name) > NAME_WIDTH) player.refuse([NAME_INVALID]);
      if (storyNames.has(name) || world.hasName(name)) player.refuse([NAME_TAKEN]);
      Object.assign(profile, { name, templateId, createTime: world.clock.now() });
      player.push(CREATED, { id: profile.id, name });
      player.push(REPORT_CREATION, { id: profile.id, name });
    }),

    auth: takes([text, text], (player, _name, number) => {
      const age = ageClassFrom(number, player.world.clock.now());
      if (age === null) player.refuse([AUTH_REFUSED, '身份資訊核驗未通過，請檢查後重試！']);
      ageOf(player).age = age;
      player.push(AUTH_ACCEPTED, age);
    }),

    finishGuide: takes([int], ({ profile }, group) => {
      const guide = (profile.simpleData.guide ??= {});
      guide[group] = (guide[group] ?? 0) + 1;
    }),

    /** Guides' dialogues are shown once. */
    finishGuideDialogue: takes([listOf(int)], ({ profile }, ids) => {
      const { simpleData } = profile;
      simpleData.guideDialogues = [...new Set([...(simpleData.guideDialogues ?? []), ...ids])];
    }),

    closeNewWarrior(player) {
      player.profile.simpleData.warriorNewClosed = true;
      player.push(NEW_WARRIOR_CLOSED);
    },

    logProfileClick: takes([int, int, text], () => {}),

    /** For looking ahead: once for each foreshow, whether or not its feature is open already. */
    receiveFeatureForeshowAward(player) {
      const { simpleData } = player.profile;
      const received: number[] = simpleData.featureForeshowList ?? [];
      const next = rowsOf('featureForeshow').find(
        ({ id, featureId }) => !received.includes(id!) || !player.hasFeature(featureId!),
      );
      if (!next || received.includes(next.id!)) player.refuse('獎勵已領取');
      simpleData.featureForeshowList = [...received, next!.id];
      player.bag.give(next!.awardList!);
      player.push(FORESHOW_RECEIVED, next!.id);
    },

    /** The player has seen that a feature is open now. */
    ejectFeature: takes([int], (player, id) => {
      const { commonData } = player.profile;
      if (!player.hasFeature(id)) player.refuse('功能尚未開放');
      commonData.ejectedFeatureList = [...new Set([...(commonData.ejectedFeatureList ?? []), id])];
      player.push(FEATURE_ANNOUNCED, id);
    }),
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
