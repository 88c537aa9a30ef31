import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { needRow, row, rowsOf } from '../../sheets';
import { questsOf, take } from './quests';

const DREAM_CHANGED = 3615;
const STAGE_CHANGED = 3616;
const RETURNED = 3618;
const DROPPED = 3604;

const ENDED = 1;
const BACK = 2;

/** What a player has of the dreams. */
export const dreamsOf = area('dreams', () => ({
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
}));

const stagesOf = (dreamId: number) => rowsOf('dreamStage').filter(({ group }) => group === dreamId);

/** Enters a dream, or goes back to a stage that was cleared. What came after it has not happened yet. */
export function startDream(player: Player, stageId: number) {
  const { dreams, stages } = dreamsOf(player);
  const { held, finished } = questsOf(player);
  const { group = 0, startQuest = 0 } = row('dreamStage', stageId) ?? player.refuse('夢境不存在');
  const { open, questsId = 0, initStage } = needRow('dreamInfo', group);
  if (!open || !finished.includes(questsId)) player.refuse('夢境尚未開放');
  if (stageId !== initStage && !stages[stageId].finishCount) player.refuse('通關任意結局後可回夢');

  const later = stagesOf(group).filter(({ id }) => id! >= stageId);
  for (const id of later.flatMap(({ questsList = [] }) => questsList)) {
    if (held[id]) player.push(DROPPED, id);
    delete held[id];
  }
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
  if (stage.endQuest === questId) {
    const state = stages[stage.id!];
    state.finishCount++;
    if (endingsOf(group).some((ending) => ending.stage === stage.id)) dreams[group].status = ENDED;
    player.push(STAGE_CHANGED, { ...state });
  }
  const isNext = stagesOf(group).some(({ startQuest }) => startQuest === chosen);
  if (chosen && isNext) goOn(player, group, chosen);
}

export function endingsOf(dreamId: number) {
  const { finishIds = [] } = needRow('dreamInfo', dreamId);
  return finishIds.map((id) => needRow('dreamFinishAward', id));
}

function goOn(player: Player, dreamId: number, questId: number) {
  const dream = dreamsOf(player).dreams[dreamId];
  dream.quest = questId;
  player.push(DREAM_CHANGED, { ...dream });
  take(player, questId);
}
