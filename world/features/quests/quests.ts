import { MINUTE } from '@/utils/spans';
import { area } from '../../game/area';
import { did } from '../../game/deeds';
import type { Player } from '../../game/Player';
import type { Found, Goods, RowOf } from '../../game/sheet';
import { needRow, row, rowsOf } from '../../sheets';
import { showPoints } from '../pve/scenes';
import { ownWarriors, recruit } from '../warrior/warriors';

const FOLLOWERS = 1043;
const CHANGED = 3601;
const TAKEN_UP = 3602;
const HANDED_IN = 3603;
const TAKEN_AWAY = 3604;
const ENTRY_CHANGED = 3609;
const ENTRIES_CHANGED = 3613;
const ENTRIES_BEGUN = 3612;
const SET_OUT = 3621;
const MEMORY_AWAKE = 3651;

const [OFFERED, TAKEN, REACHED, DONE] = [3, 4, 5, 6];
const [MAJOR, SEE, TREASURE, ELF_TREASURE] = [1, 5, 10, 11];

declare module '../../game/remote' {
  interface Remote {
    /** Goals that ask how far the player is instead of what he does. Whoever changes it calls `checkStanding`. */
    standings?: Record<string, (player: Player) => number>;
    /** What follows when a quest has been handed in, by its type. */
    questsHanded?: Record<number, (player: Player, templateId: number) => void>;
    /** Whether a quest that is still under way can be handed in, by its type. */
    questsReady?: Record<number, (player: Player, templateId: number) => boolean>;
  }
}

/** A quest of a player, as the client gets it. */
export interface Quest {
  templateId: number;
  id: number;
  status: number;
  num: number;
  /** Points of the goal that are done. */
  collectPointIds: number[];
  /** ms online before this login, and the time from which this login counts. */
  onlineTime: number;
  countTime: number;
  acceptTime?: number;
}

/** A line of quests in the story review. */
interface Entry {
  templateId: number;
  status: number;
  questsId: number;
}

const story = rowsOf('quests').filter(({ type }) => type === MAJOR);
/** Says that the story goes on another day. */
const LAST_OF_STORY = story.at(-1)!.id!;

/** What a player has of quests and of the story review. Main quests that are done lie in `finished` alone. */
export const questsOf = area('quests', () => ({
  begun: false,
  held: {} as Record<number, Quest>,
  finished: [] as number[],
  nextId: 1,
  /** Points that held something, and the id of the quest for which they gave it last. */
  gathered: {} as Record<number, number>,
  entries: {} as Record<number, Entry>,
  /** Places that remember a moment of the story. */
  memories: {} as Record<number, { templateId: number; actived: boolean; received: boolean }>,
}));

/** A practised role has the story behind it, as far as it is written. */
export function beginStory(player: Player) {
  const quests = questsOf(player);
  if (quests.begun) return;
  quests.begun = true;
  const { simpleData } = player.profile;
  simpleData.finishDrama ??= [];
  if (!player.practised) return;
  const seen = rowsOf('drama').filter(({ type }) => type === 1);
  simpleData.finishDrama = seen.map(({ id }) => id);
  for (const { id } of story) {
    if (id === LAST_OF_STORY) take(player, id);
    else finish(player, id!);
  }
  for (const { id, seeId, lived } of rowsOf<EntryRow>('questsSeeInfo')) {
    // What he could do before anybody asked for it is done, too, and its award waits.
    if (!lived && quests.held[seeId!]?.status !== REACHED) continue;
    quests.held[seeId!].status = DONE;
    quests.entries[id!].status = lived ? DONE : REACHED;
    quests.finished.push(seeId!);
  }
  for (const { id } of rowsOf<MemoryRow>('dreamWake').filter(({ lived }) => lived))
    quests.memories[id!].received = true;
}

/** Offers a quest where somebody gives it; others begin at once. */
export function give(player: Player, templateId: number) {
  if (!needRow('quests', templateId).acceptNpc) return take(player, templateId);
  player.push(CHANGED, { ...(questsOf(player).held[templateId] ?? begin(player, templateId)) });
}

export function isOffered(player: Player, templateId: number): boolean {
  return questsOf(player).held[templateId]?.status === OFFERED;
}

export function take(player: Player, templateId: number) {
  const template = needRow('quests', templateId);
  const quest = questsOf(player).held[templateId] ?? begin(player, templateId);
  quest.status = TAKEN;
  countStanding(player, quest);
  if (isReached(player, quest)) quest.status = REACHED;
  quest.countTime = quest.acceptTime = player.world.clock.now();
  const entry = entryOf(player, quest);
  if (entry?.status === OFFERED) {
    entry.status = TAKEN;
    player.push(ENTRIES_BEGUN, [entry.templateId]);
  }
  player.push(TAKEN_UP, { ...quest });
  if ([SEE, TREASURE, ELF_TREASURE].includes(template.type!)) player.push(SET_OUT, templateId);
  showPoints(player, (template as QuestRow).opens ?? [], []);
  follow(player, FOLLOWERS, template.acceptFollow, templateId, TAKEN);
  hideFollowers(player);
}

/** The hero who joins the player when he hands the quest in. */
export type QuestRow = RowOf<'quests'> & {
  partner?: number;
  /** Points that come and go when it is handed in. */
  shows?: number[];
  hides?: number[];
  /** Points that are there while it is under way. */
  opens?: number[];
};

/** Takes a quest back and gives what it promised; the next of its line follows. */
export function hand(player: Player, templateId: number) {
  const { held } = questsOf(player);
  const template = needRow('quests', templateId);
  const { status = 0 } = held[templateId] ?? {};
  const isReady = status === TAKEN && player.world.remotes.find('questsReady', template.type!)?.(player, templateId);
  if (status !== REACHED && !isReady) player.refuse('任務尚未完成');
  if (template.needType === 'handItemList') player.bag.take(goodsOf(template));
  player.bag.give(template.items ?? []);
  const { partner, shows = [], hides = [], opens = [] } = template as QuestRow;
  if (partner && !ownWarriors(player).some((one) => one.templateId === partner)) recruit(player, partner, false);
  player.push(HANDED_IN, templateId);
  showPoints(player, shows, [...hides, ...opens]);
  follow(player, FOLLOWERS, template.finishFollow, templateId, DONE);
  finish(player, templateId);
  player.openFeatures(rowsOf('feature').flatMap(({ id, quests }) => (quests === templateId ? id! : [])));
  if (template.next) give(player, template.next);
  player.world.remotes.find('questsHanded', template.type!)?.(player, templateId);
}

/** What those of his quests promise that he has reached and not handed in. */
export const awardsReached = (player: Player, isMeant: (quest: Found<'quests'>) => boolean): Goods[] =>
  Object.values(questsOf(player).held)
    .filter(({ status }) => status === REACHED)
    .map(({ templateId }) => needRow('quests', templateId))
    .flatMap((quest) => (isMeant(quest) ? (quest.items ?? []) : []));

/** The player no longer has the quest, and may get it anew. */
export function takeAway(player: Player, templateId: number) {
  const quests = questsOf(player);
  if (!quests.held[templateId] && !quests.finished.includes(templateId)) return;
  quests.finished = quests.finished.filter((id) => id !== templateId);
  delete quests.held[templateId];
  player.push(TAKEN_AWAY, templateId);
  showPoints(player, [], (needRow('quests', templateId) as QuestRow).opens ?? []);
}

/** Something has happened that quests may have asked for: a point was beaten, a scene entered, a fight won. */
export function progress(player: Player, needType: string, target = 0) {
  did('progress', player, needType, target);
  for (const quest of Object.values(questsOf(player).held)) {
    const { needType: wanted, needParams = [] } = needRow('quests', quest.templateId);
    if (quest.status !== TAKEN || wanted !== needType) continue;
    if (needParams.length) {
      if (!needParams.includes(target) || quest.collectPointIds.includes(target)) continue;
      quest.collectPointIds.push(target);
    }
    quest.num++;
    if (isReached(player, quest)) quest.status = REACHED;
    player.push(CHANGED, { ...quest });
  }
}

const standingOf = (player: Player, needType: string): number | undefined =>
  player.world.remotes.find('standings', needType)?.(player);

/** Looks how far the player is in what a quest under way asks for. False: that hasn't changed. */
function countStanding(player: Player, quest: Quest): boolean {
  const { num, status, templateId } = quest;
  const standing = standingOf(player, needRow('quests', templateId).needType!);
  if (standing === undefined) return false;
  quest.num = standing;
  if (isReached(player, quest)) quest.status = REACHED;
  return quest.num !== num || quest.status !== status;
}

/** The player may have come further in something that quests ask for. */
export function checkStanding(player: Player, needType: string) {
  for (const quest of Object.values(questsOf(player).held)) {
    if (quest.status !== TAKEN || needRow('quests', quest.templateId).needType !== needType) continue;
    if (countStanding(player, quest)) player.push(CHANGED, { ...quest });
  }
}

/** Looks at all of it: what others have done for him while he was away, and how far he was before a quest began. */
export function checkStandings(player: Player) {
  const held = Object.values(questsOf(player).held).filter(({ status }) => status === TAKEN);
  for (const needType of new Set(held.map(({ templateId }) => needRow('quests', templateId).needType!)))
    if (player.world.remotes.find('standings', needType)) checkStanding(player, needType);
}

/** Gives what a point holds to whoever gathers there for a quest; once for each. */
export function gather(player: Player, pointId: number) {
  const { held, gathered } = questsOf(player);
  const { mainAwards = [], dialogues } = row('pvePoint', pointId) ?? player.refuse('採集點不存在');
  const quest = Object.values(held).find(
    ({ templateId, status, collectPointIds }) =>
      status === TAKEN &&
      needRow('quests', templateId).needParams?.includes(pointId) &&
      !collectPointIds.includes(pointId),
  );
  // What speaks for itself, a statue, needs no quest.
  const reason = quest?.id ?? (dialogues?.length ? pointId : 0);
  if (!reason || gathered[pointId] === reason) return player.refuse('這裡已經沒有東西了');
  gathered[pointId] = reason;
  player.bag.give(mainAwards.flatMap(({ randomAwards }) => randomAwards.slice(0, 1)));
}

/** The player has beaten what stands at a point of a scene. */
export function pointWon(player: Player, pointId: number) {
  for (const needType of ['pvePoint', 'pvePointList', 'npcAttack']) progress(player, needType, pointId);
}

/** Those whose minutes are over. */
export function checkOnlineTime(player: Player) {
  const now = player.world.clock.now();
  for (const quest of Object.values(questsOf(player).held)) {
    const { needType, needNum = 0 } = needRow('quests', quest.templateId);
    if (quest.status !== TAKEN || needType !== 'onlineTime') continue;
    if (quest.onlineTime + now - quest.countTime < needNum * MINUTE) continue;
    quest.status = REACHED;
    player.push(CHANGED, { ...quest });
  }
}

/** The time before this login is added up. */
export function countOnlineTime(player: Player) {
  for (const quest of Object.values(questsOf(player).held)) {
    quest.onlineTime += Math.max(0, player.profile.logoutTime - quest.countTime);
    quest.countTime = player.world.clock.now();
  }
}

/** The entry of the story review to which a quest belongs. */
function entryOf(player: Player, quest: Quest): Entry | undefined {
  return Object.values(questsOf(player).entries).find(({ questsId }) => questsId === quest.id);
}

/** Changes who walks behind the player, because of a quest or a drama. */
export function follow(
  player: Player,
  code: 1043 | 1048,
  changes: readonly { value: number; weight: number }[] | undefined,
  ...reason: [questsId: number, status: number] | [dramaId: number]
) {
  if (!changes?.length) return;
  const { commonData } = player.profile;
  const changed = changes.map(({ value }) => value);
  const rest = ((commonData.followList ?? []) as number[]).filter((id) => !changed.includes(id));
  commonData.followList = [...rest, ...changes.flatMap(({ value, weight }) => (weight ? value : []))];
  player.push(code, [commonData.followList, ...reason]);
  showPoints(
    player,
    changes.flatMap(({ value, weight }) => (weight ? [] : value)),
    [],
  );
  hideFollowers(player);
}

/** Who walks along stands no longer in his place, once he has nothing more to offer there. */
function hideFollowers(player: Player) {
  const offers = Object.values(questsOf(player).held).filter(({ status }) => status === OFFERED);
  const hosts = offers.map(({ templateId }) => needRow('quests', templateId).acceptNpc);
  const followers: number[] = player.profile.commonData.followList ?? [];
  showPoints(
    player,
    [],
    followers.filter((id) => !hosts.includes(id)),
  );
}

/** Begins a quest that nobody offers and nobody announces. */
export function renew(player: Player, templateId: number): Quest {
  const quest = Object.assign(begin(player, templateId), { status: TAKEN });
  countStanding(player, quest);
  return quest;
}

function begin(player: Player, templateId: number): Quest {
  const quests = questsOf(player);
  const id = quests.nextId++;
  quests.finished = quests.finished.filter((done) => done !== templateId);
  const countTime = player.world.clock.now();
  const quest = { templateId, id, status: OFFERED, num: 0, collectPointIds: [], onlineTime: 0, countTime };
  return (quests.held[templateId] = quest);
}

function finish(player: Player, templateId: number) {
  const quests = questsOf(player);
  const template = needRow('quests', templateId);
  const quest = quests.held[templateId];
  if (quest) quest.status = DONE;
  if (template.type === MAJOR) delete quests.held[templateId];
  quests.finished.push(templateId);

  const entry = quest && entryOf(player, quest);
  if (entry) {
    // The client looks the next quest up by its entry as soon as it comes.
    if (template.next) entry.questsId = begin(player, template.next).id;
    else entry.status = REACHED;
    player.push(ENTRY_CHANGED, { ...entry });
  }
  offerEntries(player);
  for (const { id } of rowsOf<MemoryRow>('dreamWake').filter(({ after }) => after === templateId)) {
    quests.memories[id!] = { templateId: id!, actived: true, received: false };
    player.push(MEMORY_AWAKE, id!);
  }
}

/** Side lines come when the story is far enough, and when the player can do what they ask for. */
export function offerEntries(player: Player) {
  const { entries, finished } = questsOf(player);
  const isDoable = (templateId: number) => {
    const { feature } = needRow('questsType', needRow('quests', templateId).needType!);
    return !feature || player.hasFeature(feature);
  };
  const offered = rowsOf<EntryRow>('questsSeeInfo').filter(
    ({ id, seeId, after }) => !entries[id!] && finished.includes(after!) && isDoable(seeId!),
  );
  if (!offered.length) return;
  for (const { id, seeId } of offered) {
    // What nobody offers is under way at once, or no way would ever lead on.
    const first = needRow('quests', seeId!).acceptNpc ? begin(player, seeId!) : renew(player, seeId!);
    player.push(CHANGED, { ...first });
    // The award of the line comes after that of its last quest.
    entries[id!] = { templateId: id!, status: Math.min(first.status, TAKEN), questsId: first.id };
  }
  player.push(
    ENTRIES_CHANGED,
    offered.map(({ id }) => ({ ...entries[id!] })),
  );
}

function isReached(player: Player, quest: Quest): boolean {
  const template = needRow('quests', quest.templateId);
  if (template.needType === 'npc') return true;
  if (template.needType === 'handItemList')
    return goodsOf(template).every(({ id, num }) => player.bag.count(id) >= num);
  return quest.num >= (template.needNum ?? 1);
}

/** What is to be brought, as "item_number". */
export function goodsOf({ needParams = [] }: RowOf<'quests'>): Goods[] {
  return needParams.map((text) => {
    const [id, num] = String(text).split('_').map(Number);
    return { id, num };
  });
}

interface Moment {
  /** The quest after which a line of quests is offered, or a place remembers. */
  after?: number;
  /** A practised role has been through it and has taken its award. */
  lived?: boolean;
}
export type EntryRow = RowOf<'questsSeeInfo'> & Moment;
export type MemoryRow = RowOf<'dreamWake'> & Moment;

/** As if the player had played a line of quests to its end. */
export function finishEntry(player: Player, templateId: number) {
  const entry = questsOf(player).entries[templateId] ?? player.refuse('支線不存在');
  entry.status = Math.min(entry.status, TAKEN);
  while (entry.status !== REACHED) {
    const quest = Object.values(questsOf(player).held).find(({ id }) => id === entry.questsId)!;
    player.push(CHANGED, { ...quest, status: DONE });
    finish(player, quest.templateId);
  }
}

/** The award of a line of quests that is done. */
export function receiveEntry(player: Player, templateId: number) {
  const entry = questsOf(player).entries[templateId];
  if (entry?.status !== REACHED) player.refuse('獎勵尚未達成');
  entry.status = DONE;
  const { items = [], conceal } = row('questsSeeInfo', templateId)!;
  player.bag.give(items, conceal);
}
