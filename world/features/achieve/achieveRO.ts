/*
 * Answers what a client asks about achievements: taking awards, seeking and giving help with
 * hidden ones, and listing who has found the most. Requests are checked before they change
 * anything, relying on `refuse` to end the call, and the news is then pushed to the client by
 * number. Progress is kept in `achievesOf`, while received levels and stages are kept as id lists
 * in the profile's `commonData`. Game events come in through `deeds` and `daily`, and `areas`
 * gathers the state for the client.
 */
import { int, listOf, number, optional, text } from '../../game/args';
import { neighbours, personOfPlayer, playerOf } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each } from '../../game/today';
import { row, rowsOf } from '../../sheets';
import { sendLetter } from '../mail/letters';
import { questsOf } from '../quests/quests';
import {
  type AchieveState,
  achieve,
  achieveState,
  achievesOf,
  announce,
  hiddenFound,
  limitedOf,
  raiseLevel,
  recordsOf,
  renewLimited,
  takeMissed,
} from './achieves';
import { beginAchieves, countKinds, countStandings } from './beginnings';
import { askForHelp, endOldRequests, endRequests, isAsking } from './helpRequests';

const HELP_FAILED = 3627;
const HELPED = 3628;
const UNLOCKED = 3629;
const CHANGED = 3630;
const RECEIVED = 3632;
const LEVEL_RECEIVED = 3633;
const HOLDER_RENAMED = 3637;
const HELP_SENT = 3638;
const HELP_REFUSED = 3639;
const HIDE_TOTAL_RECEIVED = 3691;
const HIDE_RANKS = 3692;
const HIDE_TOTAL_DUE = 3693;
const HELP_PROMPT = 3694;
const HELPERS = 3695;
const HIDE_RECEIVED = 3696;
const TOO_EARLY = 3697;
const SAME_TODAY = 3698;

const HIDDEN = 4;
const HELP_COUNTER = 2169;
/** Between two requests for help. */
const HELP_PAUSE = 600_000;
/** What only a client can know of. */
const REPORTS = ['formInMapTime', 'photoClickCount', 'photoPigHand', 'photoSelectSexStayTime', 'photoMajorStayTime'];

/** What quests hear of, too. Others are counted where they happen. */
const DEEDS = [
  'pveFight',
  'pvePoint',
  'npcAttack',
  'innOpen',
  'arenaFight',
  'elfTreasure',
  'elfEgg',
  'huntCount',
  'farmReap',
  'fishCatch',
  'maze',
  'takeoutDone',
  'demonFight',
  'clanBoss',
];
/** How many hidden achievements the first of the neighbours have found. */
const FOUND = [6, 5, 4, 4, 3, 3, 2];
const SHOWN = 5;
const VITALITY = [10100032, 10100033];

/**
 * Residents come before players in the joined list and the sort is stable, so a tie favours the
 * resident. The residents' best are 6, 5, 4, 4 and 3: a lone player who has found 4 comes fifth,
 * and one who has found 3 is not shown.
 */
function bestFinders({ world }: Player) {
  const residents = FOUND.map((hideAchieveCount, i) => ({ ...neighbours[i], hideAchieveCount }));
  const roles = world.roles.map((role) => ({ ...personOfPlayer(role), hideAchieveCount: hiddenFound(role) }));
  return [...residents, ...roles]
    .sort((a, b) => b.hideAchieveCount - a.hideAchieveCount)
    .slice(0, SHOWN)
    .map(({ profileId, name, bodyAssets, hideAchieveCount }) => ({ profileId, name, bodyAssets, hideAchieveCount }));
}

function setTotalDue(player: Player, isDue: boolean) {
  achievesOf(player).isTotalDue = isDue;
  player.push(HIDE_TOTAL_DUE, isDue);
}

/** Stages of the hidden achievements whose award the player can take. */
function dueStages(player: Player) {
  const { commonData, level } = player.profile;
  const found = hiddenFound(player);
  const received: number[] = commonData.achieveHideAwardReceiveds ?? [];
  // A stage must pass all four tests: not yet received, enough found, the level if it names one,
  // and its major quest finished if it names one.
  return rowsOf('achieveHideAward').filter(
    (stage) =>
      !received.includes(stage.id!) &&
      found >= stage.achieveCount! &&
      level >= (stage.level ?? 0) &&
      (!stage.majorQuest || questsOf(player).finished.includes(stage.majorQuest)),
  );
}

/**
 * Serves one stage or many. An id that is unknown, too early or already received arrives here as
 * an empty list, so the same refusal covers all three.
 */
function receiveStages(player: Player, stages: ReturnType<typeof dueStages>) {
  if (!stages.length) player.refuse('當前沒有可領取的獎勵');
  const { commonData } = player.profile;
  const ids = stages.map(({ id }) => id);
  commonData.achieveHideAwardReceiveds = [...(commonData.achieveHideAwardReceiveds ?? []), ...ids];
  player.bag.give(
    stages.flatMap(({ awards = [] }) => awards),
    true,
  );
  player.push(HIDE_RECEIVED, ids);
}

/** Reveals the goal of somebody's hidden achievement and tells him who has done it. */
function unlock(player: Player, templateId: number, helper: string) {
  // Creates the state if he has none yet, so there is something to push. `reached` stays as it
  // was, since help does not fulfil the achievement.
  const state = achieveState(player, templateId);
  const { helpers } = achievesOf(player);
  helpers[templateId] = helper;
  player.push(HELPERS, helpers);
  player.push(UNLOCKED, { ...state });
  player.push(HELP_PROMPT, templateId);
  endRequests(player.world, player.profile.id, templateId, { responder: helper });
}

export default remote({
  today: [
    ...each('receiveAchieveAward', rowsOf('achieveQuest')),
    ...each(
      'receiveAchieveLevelAward',
      rowsOf('achieveLevel').map(({ level }) => level),
    ),
    ['receiveAllHideAchieveAward'],
  ],

  methods: {
    receiveAchieveAward: takes([int], (player, id) => {
      const { items = [] } = row('achieveQuest', id) ?? player.refuse('成就不存在');
      const state = achieveState(player, id);
      if (!state.reached || state.received) player.refuse('獎勵尚未達成');
      state.received = true;
      player.bag.give(items);
      player.push(RECEIVED, id);
      // Taking an award adds 10 to the experience, which may open a level award.
      raiseLevel(player);
    }),

    receiveAchieveLevelAward: takes([int], (player, level) => {
      const { commonData } = player.profile;
      const received: number[] = commonData.achieveLevelReceiveds ?? [];
      const { awards = [] } = row('achieveLevel', level) ?? player.refuse('獎勵不存在');
      if (level > (commonData.achieveLevel ?? 0) || received.includes(level)) player.refuse('獎勵尚未達成');
      commonData.achieveLevelReceiveds = [...received, level];
      player.bag.give(awards);
      player.push(LEVEL_RECEIVED, level);
    }),

    clientCheck: takes([text, number, optional(listOf(int), [])], (player, key, value) => {
      // Other keys are ignored without a refusal. The value is a total and not a step: after 5, a
      // report of 7.9 makes 7, and a later 3 changes nothing.
      if (REPORTS.includes(key)) achieve(player, key, Math.floor(value), true);
    }),

    /** What was reached in time and not fetched comes by letter. */
    limitQuestsFinishMail: (player) => {
      // `takeMissed` resets the states it returns, so a second call sends no second letter, and
      // `renewLimited` can then start the achievement anew.
      for (const { templateId } of takeMissed(player)) {
        const { name, items } = row('achieveQuest', templateId)!;
        const content = `「${name}」的期限已過，你還沒來領的獎勵附在信裡。`;
        sendLetter(player, { title: '成就獎勵', content, attachment: items });
      }
    },

    getHideAchieveRankList: (player) => player.push(HIDE_RANKS, bestFinders(player)),

    receiveHideAchieveAward: takes([int], (player, id) =>
      receiveStages(
        player,
        dueStages(player).filter((stage) => stage.id === id),
      ),
    ),
    receiveAllHideAchieveAward: (player) => receiveStages(player, dueStages(player)),

    receiveHideTotalAchieveAward: takes([int], (player, id) => {
      const { commonData } = player.profile;
      const { awards = [] } = row('achieveHideTotalAward', id) ?? player.refuse('獎勵不存在');
      const received: number[] = commonData.achieveHideTotalAwardReceiveds ?? [];
      // One flag stands for one award: taking it lowers the flag, so another id is refused until
      // the flag is raised again.
      if (received.includes(id) || !achievesOf(player).isTotalDue) player.refuse('獎勵尚未達成');
      commonData.achieveHideTotalAwardReceiveds = [...received, id];
      player.bag.give(awards, true);
      player.push(HIDE_TOTAL_RECEIVED, id);
      setTotalDue(player, false);
    }),

    sendHelp: takes([int], (player, id) => {
      const { lastHelp, helpers } = achievesOf(player);
      const now = player.world.clock.now();
      // The type is tested first, so an unknown id is refused before `achieveState` would create a
      // state for it.
      if (row('achieveQuest', id)?.type !== HIDDEN || achieveState(player, id).reached || id in helpers) {
        player.refuse([HELP_REFUSED, '這個成就無需求助']);
      }
      const { achieveHelpLastSendTime: last, achieveHelpLastTemplateId: lastId } = lastHelp;
      // After a request for achievement 7 at 9:00, requests are refused until 9:10. Then another
      // id passes, while 7 again is refused as already asked today.
      if (now - last < HELP_PAUSE) player.refuse([TOO_EARLY, '求助過於頻繁，請稍後再試']);
      if (lastId === id && player.world.clock.isToday(last)) player.refuse([SAME_TODAY, '今日已為此成就求助過']);
      // Changes the stored object in place, and only after the checks, so a refused request starts
      // no new pause.
      Object.assign(lastHelp, { achieveHelpLastSendTime: now, achieveHelpLastTemplateId: id });
      player.push(HELP_SENT, { ...lastHelp });
      askForHelp(player.world, personOfPlayer(player), id, { server: player.server });
    }),

    helpAchieve: takes([int, int, int, int], (player, profileId, id, _channel, msgId) => {
      const { world, profile } = player;
      // Empty when the asker is no player, as with a neighbour; then the request is merely closed.
      const other = playerOf(world, profileId);
      if (other === player) player.refuse('無法幫助自己發送的求助');
      if (!achieveState(player, id).reached) player.refuse('您還未完成此成就，不能進行協助');
      if (other && achieveState(other, id).reached) player.refuse([HELP_FAILED, '對方已完成此成就']);
      if (!isAsking(world, profileId, id, msgId)) player.refuse([HELP_FAILED, '消息已過期']);
      // Spent after the checks above, so an attempt they refuse costs nothing from the counter.
      player.counter(HELP_COUNTER).spend();
      if (other) unlock(other, id, profile.name);
      else endRequests(world, profileId, id, { responder: profile.name });
      player.push(HELPED, { text: '協助成功', profileId, templateId: id });
    }),
  },

  areas(player) {
    countStandings(player);
    // Their time runs from his first login on.
    limitedOf(player);
    // `limitedOf` was called for its side effect: it creates missing states with the present as
    // `refreshTime`. Listing `states` after it lets the client see them on the first login.
    const { states, helpers, lastHelp, isTotalDue } = achievesOf(player);
    const hidden = { hideAchieveUnlockMap: helpers, hideAchieveTotalAwardTip: isTotalDue, ...lastHelp };
    return { achieveData: { achieves: Object.values(states), achieveRecordMap: recordsOf(player.world), ...hidden } };
  },

  once: { beginAchieves },

  recruited: countStandings,

  deeds: {
    grown: countStandings,
    paid: countStandings,
    found: countKinds,
    progress(player, needType) {
      if (DEEDS.includes(needType)) achieve(player, needType);
    },
    renamed({ world, profile: { id, name } }) {
      // Records keep profile ids and look the names up when read, so only clients already online
      // must be told; others get the new name from `areas`.
      const isHolder = Object.values(recordsOf(world)).some((marks) => marks.some(({ profileId }) => profileId === id));
      if (isHolder) for (const other of world.online) other.push(HOLDER_RENAMED, { id, name });
    },
  },

  daily(player) {
    endOldRequests(player.world);
    // Comes before the count because `achieve` skips a limited achievement whose time is over;
    // today's login can thus count in the new term.
    renewLimited(player);
    achieve(player, 'loginDays');
  },

  switches: {
    '達成成就 (id)': (player, id) => {
      if (!row('achieveQuest', id)) player.refuse('成就不存在');
      const state: AchieveState = achieveState(player, Number(id));
      state.reached = true;
      player.push(CHANGED, { ...state });
      announce(player, state.templateId);
    },
    '活躍增加 (n)': (player, num) => player.bag.give(VITALITY.map((id) => ({ id, num: Number(num) || 25 }))),
    '限時成就十秒後結束 (id)': (player, id) => {
      const state =
        limitedOf(player).find(({ templateId }) => !id || templateId === Number(id)) ?? player.refuse('成就不存在');
      // Time is over once `refreshTime` plus `cycle` is no later than now, so the start is moved
      // back: with a cycle of 60,000 it becomes now minus 50,000, which leaves ten seconds.
      state.refreshTime = player.world.clock.now() + 10_000 - row('achieveQuest', state.templateId)!.cycle!;
      player.push(CHANGED, { ...state });
    },
    跨服成就獎勵達成: (player) => {
      const received: number[] = player.profile.commonData.achieveHideTotalAwardReceiveds ?? [];
      // The flag goes up only while fewer total awards are received than there are rows.
      setTotalDue(player, received.length < rowsOf('achieveHideTotalAward').length);
    },
    '別人求助成就 (id)': (player, id) => {
      if (row('achieveQuest', id)?.type !== HIDDEN) player.refuse('這個成就無需求助');
      askForHelp(player.world, neighbours[0], Number(id));
    },
    '別人協助成就 (id)': (player, id) => unlock(player, Number(id), '阿苔'),
  },
});
