import { COPPER } from '@/conf/goods';
import type { Answers } from '@/core/mvc';
import { type FightAction, FightOp, type FightResultAction } from '@/model/meta/fight/FightAction';
import type { FightFormationRecord } from '@/model/meta/fight/FightFormation';
import type { FightInit } from '@/model/meta/fight/FightRecord';
import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { area, shared } from '../../game/area';
import type { Player } from '../../game/Player';
import type { Goods } from '../../game/sheet';
import type { World } from '../../game/World';
import { row } from '../../sheets';
import { progress } from '../quests/quests';
import { gainExperience, partnerLacks } from '../warrior/growth';
import { PROTAGONIST } from '../warrior/heroes';
import { learnFromVictory } from '../warrior/skills';
import { ownWarriors } from '../warrior/warriors';
import { fightScripts, scriptedFight } from './battle/scripts';
import { type Cells, simulateFight } from './battle/simulateFight';
import { type Ground, heroesOn, keepLineup, lineUp, powerOf } from './fightLineup';
import { pushFormations } from './keptFormations';
import type { FightTypeRow } from './sheets/fightType';
import { teamRecord } from './teams';

const ACTIONS = 1101;
const FORMATION_CHANGED = 1102;
const GIVEN_UP = 1103;
const DECIDED = 1105;
const CLOSED = 1107;
const OPENED = 1108;

export const ARRANGING = 1;
export const FIGHTING = 2;

const STAMINA = 2000;
const EXPERIENCE = 10200001;
/** How long the server waits for the player's choice before it chooses itself. */
const CHOICE_TIME = 60_000;
/** Stored fights, of all players together. */
const STORED = 100;

const ATTACKER = 1;
const DEFENDER = 2;
const PVE_FIGHTER = 2;
const BOSS = 6;
/** Who stands there when the sheets name nobody. */
const STRANGERS = [101, 102, 102];

/** A fight as it stands on the server. */
export interface Fight {
  data: FightInit & { attacker: FightFormationRecord; defender: FightFormationRecord };
  /** Everything that happens in it, and how much of that the client has. */
  actions: FightAction[];
  sent: number;
  /** The skills that the player has chosen, in order. */
  choices: number[];
  byHand: boolean;
  seed: number;
  /** The name of a fight whose course is laid down. */
  script?: string;
  isDoomed?: boolean;
  /** The player has gone before it began. */
  isLeft?: boolean;
  /** The cells on which each later wave was begun, and those for the one that waits. */
  pauses?: Cells[];
  cells?: Cells;
}

const fightOf = area('fight', () => ({
  open: null as Fight | null,
  /** What the last fight has brought, until the player asks for it. */
  awards: [] as Goods[],
  /** The heroes who have fought it. */
  fighters: [] as number[],
  /** The defender who was beaten in it, and its kind. */
  beaten: 0,
  type: 1,
  refuseNext: '',
  loseNext: false,
}));

export const storedFights = shared('fights', () => ({ next: 1, list: [] as FightInit[] }));

/** What is particular about one kind of fight. `defender` is what `openFight` was given: a point, a boss, a rank. */
export interface FightKind {
  /** Who defends, unless the request says it. Without this: the warriors of the scene's point with that id. */
  enemies?(player: Player, defender: number): FightWarriorRecord[];
  /** Whether others wound and kill them, too: then they are looked at again when the fight begins. */
  sharesEnemies?(player: Player): boolean;
  /** The scene's point that says who defends and how strong, where the defender has an id of his own. */
  point?(defender: number): number;
  /** For kinds that several teams fight, one after another: those that the player has arranged. */
  teams?(player: Player): Cells[];
  /** Whoever must be protected may be moved to another cell, and takes one of the places. */
  movesAllies?: boolean;
  /** Its answer to a move has a code of its own. */
  tellMove?(player: Player, answer: Answers[1102]): void;
  /**
   * What it adds to its result: a rank, a score, awards of its own. It runs once, when the fight is decided, and may
   * change what the player has.
   */
  result?(player: Player, fight: FightInit, won: boolean, result: FightResultAction): Partial<FightResultAction>;
  /** Its awards are only shown: its owner hands them out. */
  keepsAwards?: boolean;
  /** A fight whose number it has given itself, above all that are stored. `player`: who wants to watch it, unless by a link. */
  replay?(world: World, id: number, player?: Player): FightInit | null;
  /** What follows from a victory once the player has seen it and taken his awards. */
  beaten?(player: Player, defender: number): void;
}

declare module '../../game/remote' {
  interface Remote {
    /** By their row of "fightType". */
    fights?: Record<number, FightKind>;
  }
}

export const kindOf = ({ world }: Player, type: number): FightKind => world.remotes.find('fights', type) ?? {};
const pointOf = (player: Player, type: number, defender: number) =>
  row('pvePoint', kindOf(player, type).point?.(defender) ?? defender);

interface FightOptions {
  bgMap?: string;
  /** The name of who defends, when that is no point. */
  name?: string;
  /** 2 for a fight that begins at once, without a formation. */
  status?: number;
  /** The server that he comes from, when several meet. */
  sid?: number;
  /** Who meets each of the player's teams. Without it, all of them meet the same. */
  enemyTeams?: FightWarriorRecord[][];
  /** Changes the player's side before anybody sees it. */
  prepare?: (attacker: FightFormationRecord) => void;
  /** Who defends, when the sheets don't say it. */
  enemies?: FightWarriorRecord[];
  /** Those who come after them, wave by wave, and the id under which all of them are known. */
  reserves?: { teamId: number; waves: FightWarriorRecord[][] };
}

/** Opens a fight against a point, a boss or a player: all that a start request has to do. */
export function openFight(player: Player, type: number, defender: number, options: FightOptions = {}) {
  const enemies = options.enemies ?? kindOf(player, type).enemies?.(player, defender);
  const { data } = setUpFight(player, type, defender, { ...options, enemies });
  player.push(OPENED, data);
  if (data.status !== ARRANGING) beginFight(player);
}

/** Opens a fight that nobody fights: nothing happens in it but `actions` and its result. */
export function openDecided(
  player: Player,
  type: number,
  defender: number,
  { result, actions = [], ...options }: FightOptions & { result: Partial<FightResultAction>; actions?: FightAction[] },
) {
  const fight = setUpFight(player, type, defender, { ...options, status: FIGHTING });
  fight.actions = [...actions, { op: FightOp.RESULT, fightId: fight.data.id, ...result }];
  keepResult(player, fight);
  player.push(OPENED, { ...fight.data, actionList: fight.actions });
}

/** Several players fight together, and at once: all see the same, and each wins for himself. */
export function openTogether(players: Player[], type: number, defender: number, heroes: FightWarriorRecord[]) {
  const prepare = (attacker: FightFormationRecord) => {
    Object.assign(attacker, { warriorList: heroes, candidateList: [], elfList: [] });
  };
  const fight = setUpFight(players[0], type, defender, { status: FIGHTING, prepare });
  fight.actions = simulateFight(fight);
  for (const player of players) {
    const { id: playerId, name } = player.profile;
    const data = { ...fight.data, attacker: { ...fight.data.attacker, playerId, name } };
    const own = { ...fight, data, actions: [...fight.actions.slice(0, -1), { ...fight.actions.at(-1)! }] };
    if (player !== players[0]) payAwards(player);
    fightOf(player).open = own;
    player.push(OPENED, data);
    decide(player, own);
    sendActions(player, own, 0, own.actions.length - 1);
    player.push(DECIDED, { actionList: own.actions.slice(-1) });
  }
}

function setUpFight(player: Player, type: number, defender: number, options: FightOptions): Fight {
  const state = fightOf(player);
  const { refuseNext } = state;
  state.refuseNext = '';
  if (refuseNext) player.refuse(refuseNext);
  const point = pointOf(player, type, defender);
  if (player.counter(STAMINA).left < (point?.strengthen ?? 0)) player.refuse('體力不足');
  payAwards(player);

  const { bgMap = row('pveScene', point?.scene ?? 0)?.map ?? '' } = options;
  const { name = point?.name ?? '', status = ARRANGING, sid, enemies, enemyTeams, reserves, prepare } = options;
  const { profile } = player;
  const attacker = {
    id: ATTACKER,
    playerId: profile.id,
    name: profile.name,
    ...lineUp(player, { type, point: defender }),
  };
  prepare?.(attacker);
  attacker.fc = powerOf(attacker.warriorList);
  const warriorList = enemies ?? enemyTeams?.[0] ?? enemiesOf(type, point?.warriors);
  const isDoomed = state.loseNext;
  state.loseNext = false;
  const defenders = { id: DEFENDER, playerId: defender, name, fc: powerOf(warriorList), warriorList };
  const data: Fight['data'] = {
    id: storedFights(player.world).next++,
    type,
    status,
    bgMap,
    name,
    maxRound: 20,
    firstFormationId: ATTACKER,
    attacker,
    defender: defenders,
  };
  const teams = kindOf(player, type).teams?.(player);
  if (teams) {
    const { id, playerId } = attacker;
    data.attackerTeam = teamRecord(player, type, teams, { id, playerId, name: attacker.name });
    const others = enemyTeams ?? teams.map(() => warriorList);
    const formationList = others.map((team) => ({ ...defenders, fc: powerOf(team), warriorList: team }));
    data.defenderTeam = { name, sid, formationList };
    data.attacker = data.attackerTeam.formationList![0];
  }
  if (reserves) {
    const later = reserves.waves.map((wave) => ({ ...defenders, fc: powerOf(wave), warriorList: wave }));
    data.defenderTeam = { teamId: reserves.teamId, name, formationList: [defenders, ...later] };
  }
  const byHand = row('fightType', type)?.manualFight ?? false;
  state.open = { data, actions: [], sent: 0, choices: [], byHand, seed: data.id, isDoomed, pauses: [] };
  return state.open;
}

export const groundOf = ({ type, defender }: Fight['data']): Ground => ({ type, point: defender.playerId! });

/** Opens one of the fights with a course of their own. The same seed gives the same fight. */
export function openScript(player: Player, script: string, seed: number) {
  closeFight(player);
  const id = storedFights(player.world).next++;
  const data = scriptedFight(script, player.profile.id, id) as Fight['data'];
  const byHand = fightScripts[script]!.byHand ?? false;
  fightOf(player).open = { data, actions: [], sent: 0, choices: [], byHand, seed, script, pauses: [] };
  player.push(OPENED, data);
  beginFight(player);
}

/** The fight of that number, if it is still open. The client reads of one that is not. */
export function openedFight(player: Player, id: number): Fight | null {
  const { open } = fightOf(player);
  if (open?.data.id === id) return open;
  player.push(CLOSED, { fightId: id, text: id ? '戰鬥已結束' : '' });
  return null;
}

export const currentFight = (player: Player): Fight | null => fightOf(player).open;

export function beginFight(player: Player) {
  const fight = currentFight(player)!;
  const { data } = fight;
  const { enemies, sharesEnemies } = kindOf(player, data.type);
  if (enemies && sharesEnemies?.(player)) {
    data.defender.warriorList = enemies(player, data.defender.playerId!);
    player.push(FORMATION_CHANGED, { fightId: data.id, formation: data.defender });
  }
  player.counter(STAMINA).spend(pointOf(player, data.type, data.defender.playerId!)?.strengthen ?? 0);
  const isArranged = data.status === ARRANGING && !fight.script;
  if (isArranged && keepLineup(player, groundOf(data), data.attacker)) pushFormations(player);
  data.status = FIGHTING;
  fight.isLeft = false;
  goOn(player);
}

/** Sends the fight up to the next choice of the player, or to its end. */
function goOn(player: Player) {
  const fight = currentFight(player)!;
  const { data, sent } = fight;
  fight.actions = simulateFight(fight);
  const { length } = fight.actions;
  if (isDecided(fight)) {
    decide(player, fight);
    sendActions(player, fight, sent, length - 1);
    player.push(DECIDED, { actionList: fight.actions.slice(-1) });
    return;
  }
  fight.sent = length;
  sendActions(player, fight, sent, length);
  if (isPaused(fight)) return;
  player.world.after(CHOICE_TIME, () => {
    const now = currentFight(player);
    if (now?.data.id === data.id && now.sent === length) choose(player, now, 0);
  });
}

/** The player's choice for his turn; 0 leaves it to the server. */
export function choose(player: Player, fight: Fight, skillId: number) {
  fight.choices = [...fight.choices, skillId];
  goOn(player);
}

/** It waits before a later wave. */
export const isPaused = (fight: Fight) =>
  !!row('fightType', fight.data.type)?.pauseFormation && fight.actions.length > 0 && !isDecided(fight);

/** The next wave begins, with the heroes where the player has put them. */
export function resumeFight(player: Player, fight: Fight) {
  fight.pauses = [...(fight.pauses ?? []), fight.cells ?? {}];
  fight.cells = {};
  goOn(player);
}

export const isDecided = ({ actions }: Fight) => actions.at(-1)?.op === FightOp.RESULT;

/** The round that the client has come to. */
export const roundOf = ({ actions }: Fight): number => actions.findLast(({ op }) => op === FightOp.ROUND)?.round ?? 0;

/** Makes all further choices itself, and sends the rest at once. */
export function skipFight(player: Player) {
  const fight = currentFight(player)!;
  const { sent } = fight;
  if (isPaused(fight)) fight.pauses = [...(fight.pauses ?? []), fight.cells ?? {}];
  fight.actions = simulateFight(fight, true);
  decide(player, fight);
  player.push(DECIDED, { actionList: fight.actions.slice(sent) });
}

/** The player has seen the end of it, and nothing waits for him. */
export function isOver(player: Player): boolean {
  const { open, awards } = fightOf(player);
  return !open || (open.data.status !== ARRANGING && isDecided(open) && !awards.length);
}

/** No fight keeps him from another. */
export const isFree = (player: Player): boolean => isOver(player) || !!currentFight(player)?.isLeft;

/** Sends again what the client lacks. */
export function sendMissing(player: Player, fight: Fight, held: number) {
  const { actions, sent } = fight;
  if (!isDecided(fight)) sendActions(player, fight, held, sent);
  else player.push(DECIDED, { actionList: actions.slice(Math.min(held, sent - 1)) });
}

/** The player leaves the fight, and nothing comes of it. */
export function closeFight(player: Player) {
  const { open } = fightOf(player);
  if (!open) return;
  fightOf(player).open = null;
  player.push(GIVEN_UP, open.data.id);
}

/**
 * The player has closed the game in a fight, and comes with a client that knows nothing of it. What had begun is fought to
 * its end, and he has what it has brought. What hadn't waits all the same: who has lost his line twice may come like that.
 */
export function settleFight(player: Player) {
  const fight = currentFight(player);
  if (fight?.data.status === ARRANGING) fight.isLeft = true;
  else if (fight && !isDecided(fight)) skipFight(player);
  payAwards(player);
}

/** Gives what the last fight has brought, and lets the quests know of it. It is given once. */
export function payAwards(player: Player) {
  const state = fightOf(player);
  const { awards, fighters, beaten, type } = state;
  state.awards = [];
  state.beaten = 0;
  player.bag.give(awards);
  // Experience is the protagonist's like any other award; the partners who have fought learn as much, up to the end of his level.
  const exp = awards.find(({ id }) => id === EXPERIENCE)?.num ?? 0;
  for (const partner of exp ? ownWarriors(player) : []) {
    const { templateId } = partner;
    if (templateId === PROTAGONIST || !fighters.includes(templateId)) continue;
    const room = Math.max(0, partnerLacks(partner, player.profile.level + 1));
    gainExperience(player, templateId, Math.min(exp, room));
  }
  if (!beaten) return;
  progress(player, 'pveFight');
  kindOf(player, type).beaten?.(player, beaten);
}

export function storeFight(world: World, fight: FightInit) {
  const { list } = storedFights(world);
  list.push(structuredClone(fight));
  if (list.length > STORED) list.shift();
}

/** From here on the kind of a fight and so many zeros begin the numbers that it gives. */
export const OWN_NUMBERS = 10_000_000;

/** A fight of any player, for who wants to watch it. */
export const storedFight = (world: World, id: number, player?: Player): FightInit | null =>
  storedFights(world).list.find((fight) => fight.id === id) ??
  world.remotes.find('fights', Math.floor(id / OWN_NUMBERS))?.replay?.(world, id, player) ??
  null;

/** Nobody wins against whom he meets next. */
export function loseNextFight(player: Player) {
  fightOf(player).loseNext = true;
}

export function refuseNextFight(player: Player, text: string) {
  fightOf(player).refuseNext = text;
}

function sendActions(player: Player, { data, actions }: Fight, from: number, to: number) {
  const nextFightTime = player.world.clock.now();
  const finish = to === actions.length - 1;
  player.push(ACTIONS, { fightId: data.id, actionList: actions.slice(from, to), nextFightTime, finish });
}

/** Works out what the fight has brought. */
function decide(player: Player, fight: Fight) {
  const { data, actions } = fight;
  const result = actions.at(-1) as FightResultAction;
  const won = result.score > 0;
  if (won) result.reliableList = awardsOf(player, data);
  // A scripted fight only borrows its kind and its point.
  const counts = !fight.script;
  if (counts) Object.assign(result, kindOf(player, data.type).result?.(player, data, won, result));
  if (counts && won) learnFromVictory(player, ownHeroes(player, data));
  keepResult(player, fight);
  if (counts && kindOf(player, data.type).keepsAwards) fightOf(player).awards = [];
  Object.assign(fightOf(player), { beaten: counts && won ? data.defender.playerId : 0, type: data.type });
}

/** Others may have fought beside his. */
const ownHeroes = ({ profile }: Player, { attacker }: Fight['data']) =>
  heroesOn(attacker.warriorList?.filter(({ profileId = profile.id }) => profileId === profile.id));

/** The awards wait for the player, and the fight for who wants to watch it. */
function keepResult(player: Player, fight: Fight) {
  const { data, actions } = fight;
  fight.sent = actions.length;
  const { reliableList = [], extraAwardList = [], teamReliableMap = {} } = actions.at(-1) as FightResultAction;
  const state = fightOf(player);
  state.awards = [...reliableList, ...extraAwardList, ...(teamReliableMap[player.profile.id] ?? [])];
  state.fighters = ownHeroes(player, data);
  storeFight(player.world, { ...data, actionList: actions });
}

/** Experience, copper, and what the point itself holds. */
function awardsOf(player: Player, { type, defender }: Fight['data']): Goods[] {
  const point = pointOf(player, type, defender.playerId!);
  const level = point?.level ?? player.profile.level;
  return [
    { id: EXPERIENCE, num: 20 + 10 * level },
    { id: COPPER, num: 100 + 20 * level },
    ...(point?.mainAwards ?? []).flatMap(({ randomAwards }) => randomAwards),
  ];
}

/** `ids`: rows of "pveWarrior". */
export function enemiesOf(type: number, ids = STRANGERS): FightWarriorRecord[] {
  const cells = [1, 3, 5, 4, 0, 2, 7, 6, 8];
  return ids.map((templateId, i) => {
    const { level = 1 } = row('pveWarrior', templateId)!;
    const hp = 200 + 60 * level;
    return {
      id: 10_001 + i,
      templateId,
      type: i === 0 && row<FightTypeRow>('fightType', type)?.boss ? BOSS : PVE_FIGHTER,
      // Together they are as strong as one of them would be: the story begins with a single hero.
      pos: cells[i],
      level,
      fc: Math.round((250 * level) / ids.length),
      hp,
      maxHp: hp,
      morale: 2,
    };
  });
}
