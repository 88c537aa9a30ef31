/*
 * Leads a player through dreams, which are trees of stages, each with a line of quests. The state
 * kept for a player names the quest under way in a dream and counts how often a stage was cleared.
 * Starting takes away what lies ahead and sets the first quest; handing one in moves on to the
 * next in line or to a following stage. Two shortcuts play the way to a quest or an ending at
 * once. Changes are pushed to the client as copies, so later changes do not touch what was sent.
 */
import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import type { RowOf } from '../../game/sheet';
import { needRow, row, rowsOf } from '../../sheets';
import { hand, questsOf, renew, take, takeAway } from './quests';

const DREAM_CHANGED = 3615;
const STAGE_CHANGED = 3616;
const RETURNED = 3618;
const QUEST_CHANGED = 3601;

const ENDED = 1;
const BACK = 2;
const [REACHED, DONE] = [5, 6];

/** What a player has of the dreams. */
export const dreamsOf = area('dreams', () => undreamt());

/**
 * Builds new objects at each call, so that no two players share a state.
 */
const undreamt = () => ({
  dreams: Object.fromEntries(
    rowsOf('dreamInfo').map(({ id: templateId = 0 }) => [
      templateId,
      { templateId, quest: 0, status: 0, receiveAwards: [] as number[], finishAward: 0 },
    ]),
  ),
  stages: Object.fromEntries(
    rowsOf('dreamStage').map(({ id: templateId = 0 }) => [
      templateId,
      { templateId, finishCount: 0, passPoints: [] as number[] },
    ]),
  ),
});

const stagesOf = (dreamId: number) => rowsOf('dreamStage').filter(({ group }) => group === dreamId);
const questsOfDream = (dreamId: number) => stagesOf(dreamId).flatMap(({ questsList = [] }) => questsList);

/** Enters a dream, or goes back to a stage that was cleared. What came after it has not happened yet. */
export function startDream(player: Player, stageId: number) {
  const { dreams, stages } = dreamsOf(player);
  const { finished } = questsOf(player);
  const { group = 0, startQuest = 0 } = row('dreamStage', stageId) ?? player.refuse('夢境不存在');
  const { open, questsId = 0, initStage } = needRow('dreamInfo', group);
  if (!open || !finished.includes(questsId)) player.refuse('夢境尚未開放');
  // The first stage is free to enter; any other must have been cleared at least once.
  if (stageId !== initStage && !stages[stageId].finishCount) player.refuse('通關任意結局後可回夢');

  // What comes later is told by the ids alone, so within a dream a stage needs a higher id than
  // those before it. Parallel branches with higher ids are cleared too.
  const later = stagesOf(group).filter(({ id }) => id! >= stageId);
  // The quest under way may lie on another branch.
  const { quest } = dreams[group];
  // Going back to stage 3 while a quest of stage 2 is under way must drop that quest as well, or
  // two would run at once. If it was finished, it belongs to the past and stays.
  drop(player, [...later.flatMap(({ questsList = [] }) => questsList), ...(finished.includes(quest) ? [] : [quest])]);
  const { simpleData } = player.profile;
  const dramas = later.flatMap(({ dramaList = [] }) => dramaList);
  simpleData.finishDrama = simpleData.finishDrama.filter((id: number) => !dramas.includes(id));
  goOn(player, group, startQuest);
  dreams[group].status = BACK;
  const stageList = later.map(({ id }) => ({ ...stages[id!] }));
  player.push(RETURNED, { templateId: group, stageList, finishDrama: simpleData.finishDrama });
}

/** A quest of a dream was handed in. Its last words may have chosen where the dream goes on. */
export function dreamQuestDone(player: Player, questId: number, chosen: number) {
  const { dreams, stages } = dreamsOf(player);
  const stage = needRow('dreamStage', needRow('quests', questId).dreamStage!);
  const group = stage.group!;
  // Clearing is counted before going on, so the client hears of the stage before the next quest.
  if (stage.endQuest === questId) {
    const state = stages[stage.id!];
    state.finishCount++;
    if (endingsOf(group).some((ending) => ending.stage === stage.id)) dreams[group].status = ENDED;
    player.push(STAGE_CHANGED, { ...state });
  }
  const line = stage.questsList!;
  const ways = stagesOf(group).flatMap(({ pre, startQuest }) => (pre === stage.id ? startQuest! : []));
  // The line goes first. At its end a single following stage is entered whatever was chosen; with
  // several, the choice must be the first quest of one of them. Otherwise, as after an ending,
  // nothing is taken.
  const next = line[line.indexOf(questId) + 1] ?? (ways.length === 1 ? ways[0] : ways.find((id) => id === chosen));
  if (next) goOn(player, group, next);
}

/** As if the player had played the whole way to a quest, which is now under way. */
export function dreamUntil(player: Player, questId: number) {
  const { dreams, stages } = dreamsOf(player);
  const way = wayTo(row('quests', questId)?.dreamStage ?? player.refuse('夢境不存在'));
  const group = way[0].group!;
  const line = way.flatMap(({ questsList = [] }) => questsList);
  // The whole dream is cleared first, so quests from other branches do not remain beside the new
  // way.
  drop(player, questsOfDream(group));
  for (const id of line.slice(0, line.indexOf(questId))) {
    player.push(QUEST_CHANGED, { ...Object.assign(renew(player, id), { status: DONE }) });
    questsOf(player).finished.push(id);
  }
  dreams[group].status = BACK;
  goOn(player, group, questId);
  // The last stage of the way holds the quest now under way, so it does not count as cleared.
  for (const { id } of way.slice(0, -1)) {
    stages[id!].finishCount++;
    player.push(STAGE_CHANGED, { ...stages[id!] });
  }
}

export function reachEnding(player: Player, stageId: number) {
  const { group = 0, endQuest = 0 } = row('dreamStage', stageId) ?? player.refuse('夢境不存在');
  if (!endingsOf(group).some(({ stage }) => stage === stageId)) player.refuse('這一節不是結局');
  dreamUntil(player, endQuest);
  // The quest was only just taken, so it is marked as reached before it is handed in.
  questsOf(player).held[endQuest].status = REACHED;
  hand(player, endQuest);
  dreamQuestDone(player, endQuest, 0);
}

export function forgetDreams(player: Player) {
  // Overwrites the stored state in place. It no longer tells which quest was under way, so the
  // quests of the whole dream are dropped.
  const { dreams, stages } = Object.assign(dreamsOf(player), undreamt());
  for (const dream of Object.values(dreams)) {
    drop(player, questsOfDream(dream.templateId));
    player.push(DREAM_CHANGED, { ...dream });
  }
  for (const stage of Object.values(stages)) player.push(STAGE_CHANGED, { ...stage });
}

/** A saved role gets the dreams and stages that have been written since. */
export function learnDreams(player: Player) {
  const own = dreamsOf(player);
  const { dreams, stages } = undreamt();
  // The player's own entries are spread last and win; blank ones remain just for ids he lacks.
  own.dreams = { ...dreams, ...own.dreams };
  own.stages = { ...stages, ...own.stages };
}

/**
 * Follows "pre" back to the stage without one and lists the way from there: if 3 follows 2 and 2
 * follows 1, the result is 1, 2, 3. A circle in the sheet would never end.
 */
function wayTo(stageId: number): RowOf<'dreamStage'>[] {
  const stage = needRow('dreamStage', stageId);
  return [...(stage.pre ? wayTo(stage.pre) : []), stage];
}

function drop(player: Player, questIds: number[]) {
  for (const id of questIds) takeAway(player, id);
}

export function endingsOf(dreamId: number) {
  const { finishIds = [] } = needRow('dreamInfo', dreamId);
  return finishIds.map((id) => needRow('dreamFinishAward', id));
}

/**
 * The dream is pushed before the quest is taken, so the client knows which dream it belongs to.
 */
function goOn(player: Player, dreamId: number, questId: number) {
  const dream = dreamsOf(player).dreams[dreamId];
  dream.quest = questId;
  player.push(DREAM_CHANGED, { ...dream });
  take(player, questId);
}
