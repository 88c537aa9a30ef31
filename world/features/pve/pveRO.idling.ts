/*
 * Lets a player idle in a scene, with fights at intervals and a daily limit of time. The clock
 * runs while hangUpStartTime isn't 0; countTime moves the time since then into the sum and
 * restarts or stops it. A won fight's awards wait in pending until the fight has been seen or
 * settled, then lie on the table until the player takes them.
 */
import { MINUTE } from '@/utils/spans';
import { flag, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow, row, rowsOf } from '../../sheets';
import { enemiesOf, openFight } from '../fight/fights';
import { progress } from '../quests/quests';
import {
  awardTime,
  countTime,
  fullTime,
  idleSceneOf,
  idlingOf,
  putOnTable,
  settleFight,
  showStatus,
  showTable,
  timesOf,
  usedTime,
} from './idling';
import { depart, IDLING } from './presence';
import { doneIn, isPassed, noteScene } from './scenes';
import type { PlaceRow } from './sheets/pveScene';

const [ENTERED, NEXT_FIGHT, RECEIVED] = [2115, 2116, 2118] as const;
const IDLE_FIGHT = 33;
const AT_ONCE = 2;
const [FIRST_FIGHT_MS, FIGHT_EVERY_MS] = [5000, 15_000];
const FIGHT = 1;

function needIdleScene(player: Player) {
  if (player.profile.sceneType !== IDLING) player.refuse('不在掛機場景');
}

function start(player: Player) {
  const times = timesOf(player);
  // countTime must come first, as it sets the start time used below. A later fight time is kept,
  // so stopping and starting again doesn't bring the next fight forward. Started at 100 s, a fight
  // due at 112 s stays there, while one due at 90 s moves to 105 s.
  countTime(player, true);
  times.hangUpFightTime = Math.max(times.hangUpFightTime, times.hangUpStartTime + FIRST_FIGHT_MS);
}

export default remote({
  methods: {
    enterHangUpScene: takes([int, flag], (player, templateId, isBack) => {
      const scene = row<PlaceRow>('pveScene', templateId);
      if (!scene?.hangUp || !isPassed(player, templateId)) return player.refuse('該場景無法掛機');
      // depart looks for the others by the scene he is in, so it runs before the new scene is
      // noted.
      depart(player);
      settleFight(player);
      noteScene(player, IDLING, templateId);
      doneIn(player, templateId).enteredHangUp = true;
      // The clock resumes by itself only for somebody coming back whose idling was cut off by
      // leave. The mark is cleared in either case.
      if (isBack && idlingOf(player).isPaused) start(player);
      idlingOf(player).isPaused = false;
      showStatus(player);
      showTable(player);
      player.push(ENTERED, { templateId, playerList: [{ id: player.profile.id, ...scene.idleStart! }] });
    }),

    changeHangUpStatus: takes([flag, flag], (player, run, skipStop) => {
      if (run) {
        needIdleScene(player);
        if (usedTime(player) >= fullTime()) player.refuse('今日掛機已達上限');
        start(player);
      } else countTime(player, false);
      showStatus(player, { skipStop });
    }),

    /** One that comes too early is answered with the right time. */
    hangUpAttack(player) {
      const times = timesOf(player);
      const now = player.world.clock.now();
      if (!times.hangUpStartTime || usedTime(player) >= fullTime()) return showStatus(player);
      const isDue = now >= times.hangUpFightTime;
      // The next time is fixed before the fight opens, so a repeated call at once is too early and
      // gets only the time.
      if (isDue) times.hangUpFightTime = now + FIGHT_EVERY_MS;
      player.push(NEXT_FIGHT, times.hangUpFightTime);
      if (!isDue) return;
      const { id = 0, map } = idleSceneOf(player);
      const { name, warriors } = rowsOf('pvePoint').find(({ scene, type }) => scene === id && type === FIGHT)!;
      const enemies = enemiesOf(IDLE_FIGHT, warriors).map((enemy) => ({ ...enemy, fc: 1 }));
      openFight(player, IDLE_FIGHT, id, { status: AT_ONCE, name, bgMap: map, enemies });
    },

    receiveHangUpAward(player) {
      const times = timesOf(player);
      if (!times.hangUpAwardList.length) player.refuse('暫無收益');
      // splice empties the table in the same step, so the same piles can't be taken twice.
      player.bag.give(times.hangUpAwardList.splice(0), true);
      times.hangUpReceiveTime = usedTime(player);
      player.push(RECEIVED);
    },

    skipHangUp: takes([int], (player, sceneId) => {
      // Must be worked out before countTime, which uses up the day and would leave 0 to award.
      const rest = fullTime() - usedTime(player);
      needIdleScene(player);
      if (sceneId !== idleSceneOf(player).id) player.refuse('現在無法跳過');
      if (rest <= 0) player.refuse('今日掛機已達上限');
      // The price is written as id and number joined by an underscore: "7_20" would mean 20 of
      // item 7.
      const [id, num] = String(needRow('constant', 4803).value).split('_').map(Number);
      player.bag.take([{ id, num }]);
      countTime(player, false, rest);
      awardTime(player, rest);
      showStatus(player, { skipHangUp: true });
    }),
  },

  fights: {
    [IDLE_FIGHT]: {
      keepsAwards: true,
      /** The scene's first award, and one of the others in turn. */
      result(player, { id }, won) {
        // With three others, fight 7 picks index 1, since 7 % 3 = 1. A loss empties pending.
        const [always, ...others] = idleSceneOf(player).awardList!;
        const reliableList = won ? [always, others[id % others.length]].map(({ id, num }) => ({ id, num })) : [];
        idlingOf(player).pending = reliableList;
        return { reliableList };
      },
      beaten(player) {
        // Taking them out of pending keeps settleFight from laying them on the table a second
        // time.
        putOnTable(player, idlingOf(player).pending.splice(0));
        progress(player, 'idleFight');
      },
    },
  },

  leave(player) {
    if (!timesOf(player).hangUpStartTime) return;
    // Time away isn't counted, and the mark lets enterHangUpScene start the clock again.
    countTime(player, false);
    idlingOf(player).isPaused = true;
  },

  daily(player) {
    const times = timesOf(player);
    if (!times.hangUpStartTime && !times.hangUpSumTime) return;
    // Counting comes before the reset so that the old day's time still reaches the total. A
    // running clock goes on from now.
    countTime(player, times.hangUpStartTime > 0);
    times.hangUpSumTime = times.hangUpReceiveTime = 0;
    showStatus(player);
  },

  switches: {
    '掛機時間 (+分鐘)'(player, minutes) {
      // Blank input means 60 minutes. The time counted stops at the daily limit, but the awards
      // are for the full stretch.
      const ms = (Number(minutes) || 60) * MINUTE;
      countTime(player, timesOf(player).hangUpStartTime > 0, ms);
      awardTime(player, ms);
      showStatus(player);
    },
  },
});
