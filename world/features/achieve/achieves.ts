import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { needRow, rowsOf } from '../../sheets';
import { endRequests } from './helpRequests';

const CHANGED = 3630;
const LEVEL = 3634;

const LIMITED = 5;
/** What each achievement adds to the level of all. */
const EXPERIENCE = 10;

export interface AchieveState {
  templateId: number;
  num: number;
  reached: boolean;
  received: boolean;
  refreshTime: number;
}

/** Who has played for long has long since taken what his levels brought. */
function levelsBehind(): Record<number, AchieveState> {
  const levels = rowsOf('achieveQuest').filter(({ needType }) => needType === 'level');
  const done = { reached: true, received: true, refreshTime: 0 };
  return Object.fromEntries(levels.map(({ id = 0, needNum = 0 }) => [id, { templateId: id, num: needNum, ...done }]));
}

/** What a player has done towards his achievements. */
export const achievesOf = area('achieves', ({ practised }) => ({
  states: practised ? levelsBehind() : {},
  /** Achievement → who has helped with it. */
  helpers: {} as Record<number, string>,
  lastHelp: { achieveHelpLastSendTime: 0, achieveHelpLastTemplateId: 0 },
}));

export function achieveState(player: Player, templateId: number): AchieveState {
  const { states } = achievesOf(player);
  const refreshTime = player.world.clock.now();
  return (states[templateId] ??= { templateId, num: 0, reached: false, received: false, refreshTime });
}

/** Counts something towards all achievements that ask for it, or raises them to a number that was reached. */
export function achieve(player: Player, needType: string, num = 1, isTotal = false) {
  for (const template of rowsOf('achieveQuest').filter((one) => one.needType === needType)) {
    const state = achieveState(player, template.id!);
    if (state.reached) continue;
    const before = state.num;
    state.num = isTotal ? Math.max(state.num, num) : state.num + num;
    state.reached = state.num >= (template.needNum ?? 1);
    if (state.num !== before) player.push(CHANGED, { ...state });
    if (state.reached) endRequests(player.world, player.profile.id, state.templateId, { selfFind: 1 });
  }
}

/** Limited achievements begin anew when their time is over. Gives back those whose award nobody has taken. */
export function renewLimited(player: Player): AchieveState[] {
  const now = player.world.clock.now();
  const missed: AchieveState[] = [];
  for (const { id, cycle = 0 } of rowsOf('achieveQuest').filter(({ type }) => type === LIMITED)) {
    const state = achieveState(player, id!);
    if (state.refreshTime + cycle >= now) continue;
    if (state.reached && !state.received) missed.push({ ...state });
    Object.assign(state, { num: 0, reached: false, received: false, refreshTime: now });
    player.push(CHANGED, { ...state });
  }
  return missed;
}

/** The level of all achievements rises with each award. */
export function raiseLevel(player: Player) {
  const { commonData } = player.profile;
  commonData.achieveExp = (commonData.achieveExp ?? 0) + EXPERIENCE;
  const level = rowsOf('achieveLevel').findLast(({ exp = 0 }) => exp <= commonData.achieveExp)?.level ?? 0;
  if (level === (commonData.achieveLevel ?? 0)) return;
  commonData.achieveLevel = level;
  player.push(LEVEL, level);
}

export const hiddenFound = (player: Player): number =>
  Object.values(achievesOf(player).states).filter(
    ({ templateId, reached }) => reached && needRow('achieveQuest', templateId).type === 4,
  ).length;
