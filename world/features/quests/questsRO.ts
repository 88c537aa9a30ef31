import { flag, int, listOf, mapOf, optional, text } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each } from '../../game/today';
import { needRow, row, rowsOf } from '../../sheets';
import { achieve } from '../achieve/achieves';
import { passPoint, scenesOf, showPoints } from '../pve/scenes';
import type { DramaRow } from '../pve/sheets/drama';
import { awardPoints, findMissed, missedOf, noteLost, renewQuests } from './dayQuests';
import { dreamQuestDone, dreamsOf, endingsOf, startDream } from './dreams';
import {
  beginStory,
  checkOnlineTime,
  checkStanding,
  checkStandings,
  countOnlineTime,
  follow,
  gather,
  give,
  hand,
  isOffered,
  offerEntries,
  pointWon,
  progress,
  questsOf,
  receiveEntry,
  take,
  takeAway,
} from './quests';

const DRAMA_DONE = 1038;
const DIALOGUES_DONE = 1045;
const DRAMA_FOLLOWERS = 1048;
const CHANGED = 3601;
const ENTRY_RECEIVED = 3611;
const ENDING_RECEIVED = 3617;
const DREAM_STATUS = 3619;
const DREAM_RECEIVED = 3622;
const CHAPTER_RECEIVED = 3625;
const CHAPTER_READ = 3626;
const MEMORY_RECEIVED = 3650;

const [ENDED, BACK] = [1, 2];
const [REACHED, DONE] = [5, 6];
/** Kinds of quests that count as a promise kept. */
const STORY = [1, 5, 7, 10, 11];
/** Dialogues whose choices are remembered. */
const REMEMBERS = 6;
/** What only a client can know of. */
const REPORTS = ['npc', 'pveScene', 'collect', 'limitTimeCollect', 'innOpen', 'alipayGameCenter'];

const choices = optional(mapOf(int), {});

/** Options chosen in dialogues that remember them. */
function remember({ profile }: Player, chosen: Record<number, number>) {
  const remembered = (profile.commonData.dialogueActionMap ??= {});
  for (const [id, option] of Object.entries(chosen)) {
    if (row('dialogue', id)?.dialogueType !== REMEMBERS) continue;
    remembered[id] = [...new Set([...(remembered[id] ?? []), option])];
  }
}

function handIn(player: Player, templateId: number, next: number) {
  const { type = 0 } = needRow('quests', templateId);
  hand(player, templateId);
  if (isOffered(player, next)) take(player, next);
  if (needRow('quests', templateId).dreamStage) dreamQuestDone(player, templateId, next);
  if (!STORY.includes(type)) return;
  progress(player, 'questsFinish');
  achieve(player, 'questsFinish');
}

function isDramaDue(player: Player, id: number, line: number[]): boolean {
  const { pre = 0, quests = 0, questsStatus } = needRow('drama', id);
  const { held, finished } = questsOf(player);
  const seen: number[] = player.profile.simpleData.finishDrama;
  if (pre && !seen.includes(pre) && !line.includes(pre)) return false;
  return !quests || (finished.includes(quests) ? DONE : held[quests]?.status) === questsStatus;
}

/** Whom a drama has shown and removed, and how they look since. */
function keepCast(player: Player, shown: Record<number, boolean>, looks: Record<number, number>) {
  const points = (changes: object) => Object.keys(changes).flatMap((id) => row('pvePoint', id)?.id ?? []);
  const ids = points(shown);
  showPoints(
    player,
    ids.filter((id) => shown[id]),
    ids.filter((id) => !shown[id]),
  );
  for (const id of points(looks)) scenesOf(player).npcAssets[id] = looks[id];
}

/** Hands in what is done, but for the story's, which wants to be heard. */
function handDue(player: Player) {
  for (const { templateId, status } of Object.values(questsOf(player).held))
    if (status === REACHED && !STORY.includes(needRow('quests', templateId).type!)) hand(player, templateId);
}

export default remote({
  today: [
    beginStory,
    ({ bag }) => bag.give([{ id: 10100032, num: 100 }]),
    handDue,
    ...each(
      'updateLastReadChapter',
      rowsOf('questsChapterInfo').map(({ questId }) => questId),
    ),
    ...each('receiveChapterAward', rowsOf('questsChapter')),
    ['receiveDailyQuestsAward', 2],
  ],

  methods: {
    accept: takes([int, choices], (player, templateId, chosen) => {
      if (!isOffered(player, templateId)) player.refuse('現在無法接受這個任務');
      remember(player, chosen);
      take(player, templateId);
    }),

    /** What the quest was for answers, too (`Remote.questsHanded`). */
    hand: takes([int, choices, optional(int, 0)], (player, templateId, chosen, next) => {
      if (!questsOf(player).held[templateId]) player.refuse('任務不存在');
      remember(player, chosen);
      handIn(player, templateId, next);
    }),

    clientCheck: takes([text, optional(listOf(int), [])], (player, key, [target]) => {
      if (key === 'onlineTime') checkOnlineTime(player);
      else if (!REPORTS.includes(key)) player.refuse('無法回報這個目標');
      else {
        progress(player, key, target);
        if (key === 'collect') showPoints(player, [], [target]);
      }
    }),

    checkCollectAward: takes([listOf(int)], (player, [pointId]) => gather(player, pointId)),

    finishDialogue: takes([listOf(int)], (player, ids) => {
      const { simpleData } = player.profile;
      simpleData.finishDialogues = [...new Set([...(simpleData.finishDialogues ?? []), ...ids])];
      player.push(DIALOGUES_DONE, ids);
    }),

    finishNpcDialogue: takes([int, choices], (player, _npcId, chosen) => remember(player, chosen)),

    finishDrama: takes(
      [int, listOf(int), choices, optional(mapOf(flag), {}), optional(mapOf(int), {}), listOf(int)],
      (player, id, line, chosen, shown, looks, accepted) => {
        const drama = row<DramaRow>('drama', id) ?? player.refuse('劇情不存在');
        const { simpleData } = player.profile;
        const isSeen = simpleData.finishDrama.includes(id);
        // The client may ask again when an answer was lost.
        if (isSeen && !drama.repeat) return player.push(DRAMA_DONE, id);
        if (!isDramaDue(player, id, line)) player.refuse('劇情尚未開始');
        simpleData.finishDrama = [...new Set([...simpleData.finishDrama, ...line, id])];
        remember(player, chosen);
        keepCast(player, shown, looks);
        follow(player, DRAMA_FOLLOWERS, drama.finishFollow, id);
        for (const questId of drama.acceptQuests ?? []) give(player, questId);
        for (const questId of accepted) if (isOffered(player, questId)) take(player, questId);
        // The story goes on from this answer, so the quests are there before it.
        player.push(DRAMA_DONE, id);
      },
    ),

    receiveDailyQuestsAward: takes([int], awardPoints),
    findRes: takes([listOf(int)], findMissed),

    receiveSeeInfoAward: takes([int], (player, templateId) => {
      receiveEntry(player, templateId);
      player.push(ENTRY_RECEIVED, templateId);
    }),

    startDream: takes([int], startDream),

    receiveDreamAward: takes([int], (player, id) => {
      const { stage, awardItems = [] } = row('dreamFinishAward', id) ?? player.refuse('獎勵不存在');
      const { stages, dreams } = dreamsOf(player);
      const { receiveAwards } = dreams[needRow('dreamStage', stage!).group!];
      if (!stages[stage!].finishCount || receiveAwards.includes(id)) player.refuse('獎勵尚未達成');
      receiveAwards.push(id);
      player.bag.give(awardItems, true);
      player.push(ENDING_RECEIVED, id);
    }),

    receivePassDreamAward: takes([int], (player, id) => {
      const { stages, dreams } = dreamsOf(player);
      const dream = dreams[id] ?? player.refuse('夢境不存在');
      const endings = endingsOf(id);
      const isPassed = endings.length > 0 && endings.every(({ stage }) => stages[stage!].finishCount);
      if (!isPassed || dream.finishAward) player.refuse('獎勵尚未達成');
      dream.finishAward = 1;
      player.bag.give(needRow('dreamInfo', id).awards ?? [], true);
      player.push(DREAM_RECEIVED, id);
    }),

    /** The player has looked at the stages of a dream that came to an end. */
    updataDreamInfoStatus: takes([int], (player, templateId) => {
      const dream = dreamsOf(player).dreams[templateId] ?? player.refuse('夢境不存在');
      if (dream.status === ENDED) dream.status = BACK;
      player.push(DREAM_STATUS, { templateId, status: dream.status });
    }),

    receiveDreamWake: takes([int], (player, id) => {
      const memory = questsOf(player).memories[id];
      if (!memory?.actived || memory.received) player.refuse('獎勵尚未達成');
      memory.received = true;
      player.bag.give(needRow('dreamWake', id).awards ?? []);
      player.push(MEMORY_RECEIVED, id);
    }),

    receiveChapterAward: takes([int], (player, id) => {
      const { awards = [] } = row('questsChapter', id) ?? player.refuse('章節不存在');
      const { simpleData } = player.profile;
      const quests = rowsOf('questsChapterInfo').filter(({ chapterId }) => chapterId === id);
      const isDone = quests.every(({ questId }) => questsOf(player).finished.includes(questId!));
      const isRead = simpleData.chapterInfoReads?.includes(id);
      if (!isDone || !isRead || simpleData.chapterAward?.includes(id)) player.refuse('獎勵尚未達成');
      simpleData.chapterAward = [...(simpleData.chapterAward ?? []), id];
      player.bag.give(awards);
      player.push(CHAPTER_RECEIVED, id);
    }),

    updateLastReadChapter: takes([int], (player, questId) => {
      const { chapterId } = row('questsChapterInfo', questId) ?? player.refuse('章節不存在');
      const { simpleData } = player.profile;
      simpleData.chapterQuestsId = questId;
      simpleData.chapterInfoReads = [...new Set([...(simpleData.chapterInfoReads ?? []), chapterId])];
      player.push(CHAPTER_READ, questId);
    }),
  },

  areas(player) {
    beginStory(player);
    countOnlineTime(player);
    const { held, finished, entries, memories } = questsOf(player);
    const { dreams, stages } = dreamsOf(player);
    return {
      questsData: { quests: Object.values(held), finished },
      questsSeeInfoData: Object.values(entries),
      questsDreamData: { dreams: Object.values(dreams), stages: Object.values(stages) },
      dreamWakeData: Object.values(memories),
      resFindData: missedOf(player),
    };
  },

  arrive: checkStandings,

  deeds: { grown: (player) => checkStanding(player, 'profileFc'), opened: offerEntries },

  daily(player) {
    noteLost(player);
    renewQuests(player);
  },

  standings: {
    profileFc: ({ profile }) => profile.fc,
    warriorEquipGrade: ({ bag }) =>
      Math.max(0, ...bag.items.map(({ templateId }) => row('item', templateId)?.grade ?? 0)),
  },

  /** Points of the day and the week are earned anew. */
  playerOwns: { 10100032: 0, 10100033: 0 },

  switches: {
    遺失劇情結束的回覆: ({ world }) => world.faults.lose(DRAMA_DONE),
    /** The server doesn't hear of a drama's steps, so the moment is chosen by the clock. */
    '稍後斷線 (秒)': (player, seconds) => player.world.after(Number(seconds) * 1000, () => player.connection?.close()),
    '接下任務 (id)': (player, id) => take(player, Number(id)),
    '達成任務 (id)': (player, id) => {
      const quest = questsOf(player).held[Number(id)] ?? player.refuse('任務不存在');
      quest.status = 5;
      player.push(CHANGED, { ...quest });
    },
    '重複推送任務 (id)': (player, id) => {
      const quest = questsOf(player).held[Number(id)] ?? player.refuse('任務不存在');
      for (let i = 0; i < 2; i++) player.push(CHANGED, { ...quest });
    },
    '收回任務 (id)': (player, id) => {
      if (!questsOf(player).held[Number(id)]) player.refuse('任務不存在');
      takeAway(player, Number(id));
    },
    '擊敗場景目標 (id)': (player, id) => {
      passPoint(player, Number(id));
      pointWon(player, Number(id));
    },
    更新每日任務: (player) => {
      player.counter(2021).add(1);
      player.counter(2022).add(1);
      renewQuests(player);
    },
  },
});
