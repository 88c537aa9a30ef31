/*
 * Runs a climb through tiers of guards: the guards of the current tier must all fall before its
 * award can be claimed and the next tier opens. An attack opens a fight, whose outcome comes back
 * through the result handler and reaches pass, which notes the guard in the player's state.
 * Whoever first completes a tier without a record is entered in the records that the whole world
 * shares, and such a record is what lets each player claim the award for all. The daily step
 * empties a tier left half done.
 */
import { shared } from '../../game/area';
import { int } from '../../game/args';
import { residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { World } from '../../game/World';
import { needRow } from '../../sheets';
import { enemiesOf, openFight } from '../fight/fights';
import { elementsOf } from './elementProgress';
import { type ElementGuard, elementGuardOf, elementGuards, tiers } from './elements';

const TIER_PASSED = 30050;
const POINT_PASSED = 30051;
const FIRST_TO_PASS = 30052;
const ALL_AWARDED = 30053;
const RESET = 30054;
const FLED = 30055;

const FEATURE = 1005010201;
const ELEMENT_FIGHT = 34;
/** He runs from whoever has played for long. */
const WEAK = 7102;

/** Who has passed each tier first. */
const recordsOf = shared('elementRecords', () => ({ 1: residents[3].name }) as Record<number, string>);

const guardsOf = (tier: number) => elementGuards.filter((guard) => guard.tier === tier);
/**
 * Compares counts only, so passed must hold no guard twice and none from another tier. The callers
 * of pass check both first.
 */
const isComplete = (player: Player) => elementsOf(player).passed.length === guardsOf(elementsOf(player).tier).length;

/**
 * Builds what the client sees of one tier. With tier 2 current, tier 1 lists all its guards, tier
 * 2 those passed so far and tier 3 none. The last tier counts as behind only once isDone is set,
 * as no higher tier follows it.
 */
function tierRecord(player: Player, templateId: number) {
  const { tier, passed, isDone } = elementsOf(player);
  const isBehind = templateId < tier || (templateId === tier && isDone);
  const passPoint = isBehind ? guardsOf(templateId).map(({ id }) => id) : templateId === tier ? passed : [];
  return { templateId, passPoint, receivePass: isBehind };
}

const firstRecords = (world: World) =>
  Object.entries(recordsOf(world)).map(([tier, name]) => ({ tier: Number(tier), name }));

function attack(player: Player, id: number) {
  const guard = elementGuardOf(id) ?? player.refuse('守護不存在');
  const { tier, passed } = elementsOf(player);
  if (!player.hasFeature(FEATURE)) player.refuse('功能尚未開放');
  if (guard.tier !== tier || passed.includes(id)) player.refuse('該守護已被擊敗');
  // This guard falls without a fight, so pass is called here directly instead of from the result
  // handler.
  if (id === WEAK && player.practised) {
    pass(player, guard);
    player.push(FLED, id);
    return;
  }
  openFight(player, ELEMENT_FIGHT, id, { name: guard.guard.name, enemies: riotersOf(player, guard) });
}

/** Each who has fallen makes the others stronger. */
function riotersOf(player: Player, { tier, guard }: ElementGuard) {
  // The riot list is indexed by the number fallen, less one. With none fallen the index is -1,
  // which finds nothing and gives 0, so strength is unchanged. A weight of 20 turns 1000 hp into
  // 1200.
  const weight = tiers[tier - 1].riot[elementsOf(player).passed.length - 1] ?? 0;
  const grow = (value = 0) => Math.round(value * (1 + weight / 100));
  return enemiesOf(ELEMENT_FIGHT, needRow('pvePoint', guard.point).warriors).map((one) => ({
    ...one,
    fc: grow(one.fc),
    hp: grow(one.hp),
    maxHp: grow(one.maxHp),
  }));
}

function pass(player: Player, { id, tier }: ElementGuard) {
  elementsOf(player).passed.push(id);
  player.push(POINT_PASSED, id);
  const records = recordsOf(player.world);
  // A tier that has a record keeps its first name. Tier 1 starts with one, so completing it
  // announces nothing.
  if (!isComplete(player) || records[tier]) return;
  records[tier] = player.profile.name;
  for (const one of player.world.online) one.push(FIRST_TO_PASS, { tier, name: player.profile.name });
}

function receivePassAward(player: Player, tier: number) {
  const state = elementsOf(player);
  if (tier !== state.tier || state.isDone || !isComplete(player)) player.refuse('尚未通關該層');
  player.bag.give(tiers[tier - 1].passAwards);
  // Tiers count from 1 but the array from 0, so tiers[tier] is the next tier. On the last one
  // passed stays full, and its guards cannot be fought again.
  if (tiers[tier]) Object.assign(state, { tier: tier + 1, passed: [] });
  else state.isDone = true;
  player.push(TIER_PASSED, tier);
}

function receiveAllAward(player: Player, tier: number) {
  // Kept in the profile apart from the climb, so it outlasts the change of tier and blocks a
  // second claim.
  const received = (player.profile.commonData.elementTierAwards ??= []);
  if (!recordsOf(player.world)[tier]) player.refuse('全服尚未通關該層');
  if (received.includes(tier)) player.refuse('獎勵已領取');
  received.push(tier);
  player.bag.give(tiers[tier - 1].allAwards);
  player.push(ALL_AWARDED, received);
}

export default remote({
  today: [['receiveElementTierAllAward', 1]],

  methods: {
    attackElementPoint: takes([int], attack),
    receiveElementTierPassAward: takes([int], receivePassAward),
    receiveElementTierAllAward: takes([int], receiveAllAward),
  },
  areas: (player) => ({
    elementPointData: {
      currentTier: elementsOf(player).tier,
      tierList: tiers.map(({ id }) => tierRecord(player, id)),
      recordList: firstRecords(player.world),
    },
  }),
  daily(player) {
    const state = elementsOf(player);
    // A completed tier whose award is still unclaimed survives the day, as does a finished climb.
    if (state.isDone || !state.passed.length || isComplete(player)) return;
    state.passed = [];
    player.push(RESET, state.tier);
  },
  fights: {
    [ELEMENT_FIGHT]: {
      point: (id) => elementGuardOf(id)?.guard.point ?? id,
      result(player, { defender }, won) {
        const guard = elementGuardOf(defender!.playerId!);
        const { tier, passed } = elementsOf(player);
        // Midnight may have emptied the tier meanwhile, and the console opens fights of its own.
        if (won && guard?.tier === tier && !passed.includes(guard.id)) pass(player, guard);
        return {};
      },
    },
  },
  switches: {
    '五靈法陣 (層 已勝幾位)': (player, value) => {
      // "2 1" means tier 2 with its first guard passed; an empty value means tier 1 with none.
      const [tier = 1, count = 0] = value.split(/\D+/).filter(Boolean).map(Number);
      const guards = guardsOf(tier);
      if (!guards.length) player.refuse('沒有這一層');
      Object.assign(elementsOf(player), { tier, isDone: false, passed: guards.slice(0, count).map(({ id }) => id) });
    },
  },
});
