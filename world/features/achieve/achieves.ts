import { area, shared } from '../../game/area';
import { neighbours, personOf } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { needRow, rowsOf } from '../../sheets';
import { endRequests } from './helpRequests';

const CHANGED = 3630;
const SEVERAL_CHANGED = 3631;
const LEVEL = 3634;
const RECORDS = 3636;

const [HIDDEN, LIMITED] = [4, 5];
/** What each achievement adds to the level of all. */
const EXPERIENCE = 10;

export interface AchieveState {
  templateId: number;
  num: number;
  reached: boolean;
  received: boolean;
  refreshTime: number;
  /** It is no news to him. */
  showTiped?: boolean;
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
  /** Enough players of all servers have found enough for his next award. */
  isTotalDue: false,
  lastHelp: { achieveHelpLastSendTime: 0, achieveHelpLastTemplateId: 0 },
}));

/** Achievement → who was the first. Residents were, but for the last level of each. */
const firstsOf = shared('achieveFirsts', () => {
  const rows = rowsOf('achieveQuest').filter(({ type = 0 }) => type <= HIDDEN);
  const taken = rows.filter(
    ({ mergeType, type }, i) => rows[i + 1]?.mergeType === mergeType || (type === HIDDEN && i % 2),
  );
  const firsts: Record<number, number> = {};
  for (const [i, { id }] of taken.entries()) firsts[id] = neighbours[i % neighbours.length].profileId;
  return { firsts };
});

export const recordsOf = (world: World) =>
  Object.fromEntries(
    Object.entries(firstsOf(world).firsts).map(([id, profileId]) => [
      id,
      [{ profileId, profileName: personOf(world, profileId)?.name ?? '' }],
    ]),
  );

export function achieveState(player: Player, templateId: number): AchieveState {
  const { states } = achievesOf(player);
  const refreshTime = player.world.clock.now();
  return (states[templateId] ??= { templateId, num: 0, reached: false, received: false, refreshTime });
}

/** Counts something towards all achievements that ask for it, or raises them to a number that was reached. */
export function achieve(player: Player, needType: string, num = 1, isTotal = false) {
  for (const template of rowsOf('achieveQuest').filter((one) => one.needType === needType)) {
    const state = achieveState(player, template.id!);
    if (state.reached || isOver(player, state)) continue;
    const before = state.num;
    state.num = isTotal ? Math.max(state.num, num) : state.num + num;
    state.reached = state.num >= (template.needNum ?? 1);
    if (state.num !== before) player.push(CHANGED, { ...state });
    if (state.reached) announce(player, state.templateId);
  }
}

/** He has reached it: he needs no help any more, and may have been the first. */
export function announce({ world, profile }: Player, templateId: number) {
  const { firsts } = firstsOf(world);
  endRequests(world, profile.id, templateId, { selfFind: 1 });
  if (firsts[templateId] || needRow('achieveQuest', templateId).type! > HIDDEN) return;
  firsts[templateId] = profile.id;
  for (const role of world.roles)
    role.push(RECORDS, [{ templateId, profileId: profile.id, profileName: profile.name }]);
}

function isOver({ world }: Player, { templateId, refreshTime }: AchieveState): boolean {
  const { type, cycle = 0 } = needRow('achieveQuest', templateId);
  return type === LIMITED && refreshTime + cycle <= world.clock.now();
}

export const limitedOf = (player: Player): AchieveState[] =>
  rowsOf('achieveQuest')
    .filter(({ type }) => type === LIMITED)
    .map(({ id }) => achieveState(player, id));

/** Limited achievements that were reached in time, and whose award nobody has taken. They count as unreached from now on. */
export function takeMissed(player: Player): AchieveState[] {
  const missed = limitedOf(player).filter((state) => isOver(player, state) && state.reached && !state.received);
  for (const state of missed) Object.assign(state, { num: 0, reached: false });
  if (missed.length) player.push(SEVERAL_CHANGED, structuredClone(missed));
  return missed;
}

/** Those whose time is over begin anew, unless their award is still to be sent. */
export function renewLimited(player: Player) {
  const over = limitedOf(player).filter((state) => isOver(player, state) && (!state.reached || state.received));
  for (const state of over) {
    delete state.showTiped;
    Object.assign(state, { num: 0, reached: false, received: false, refreshTime: player.world.clock.now() });
  }
  if (over.length) player.push(SEVERAL_CHANGED, structuredClone(over));
}

/** The level of all achievements rises with each award. */
export function raiseLevel(player: Player, awards = 1) {
  const { commonData } = player.profile;
  const exp = (commonData.achieveExp ?? 0) + awards * EXPERIENCE;
  const level = rowsOf('achieveLevel').findLast((row) => row.exp! <= exp)!.level!;
  Object.assign(commonData, { achieveLevel: level, achieveExp: exp });
  player.push(LEVEL, { level, exp });
}

export const hiddenFound = (player: Player): number =>
  Object.values(achievesOf(player).states).filter(
    ({ templateId, reached }) => reached && needRow('achieveQuest', templateId).type === HIDDEN,
  ).length;
