/*
 * Runs the fights against demons that the whole world shares. An attack is checked against the
 * demon's state and the player's counter, then a fight opens, and its result spends the counter,
 * picks the awards and may mark the demon as beaten. That mark is told to the players online and
 * starts a timer which brings the demon back. Forced attacks use the same path but neither look at
 * the shared state nor change it.
 */
import { area, shared } from '../../game/area';
import { count, int } from '../../game/args';
import { neighbours } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { played } from '../../game/today';
import type { World } from '../../game/World';
import { needRow, row, rowsOf } from '../../sheets';
import { enemiesOf, type FightKind, openFight } from '../fight/fights';
import { progress } from '../quests/quests';
import type { DemonRow } from './sheets/demon';

const ATTACKED = 2154;
const CHANGED = 2156;
const RETURNED = 2158;
/** The first forced attack after none was left, and further ones. */
const BOUGHT = 2161;
const BOUGHT_MORE = 2162;

/** Kinds of fights, and the counter that each uses up. */
const [CHALLENGE, FORCE] = [17, 18];
const COUNTERS: Record<number, number> = { [CHALLENGE]: 2091, [FORCE]: 2092 };

const AWAY_MS = 5 * 60_000;
const KEPT_KILLS = 3;

/** Who has beaten each demon last, and when it is back. */
const fallen = shared('demons', () => ({}) as Record<number, { killId: number; nextRefreshTime: number }>);
const killsOf = shared('demonKills', () => ({}) as Record<number, { name: string; time: number }[]>);
const lossOf = area('demon', () => ({ loseBoss: 0, loseBossTime: 0 }));

/**
 * A demon without an entry counts as alive, because its time falls back to 0. At the very moment
 * of nextRefreshTime it is alive as well, even if the timer hasn't run yet.
 */
function recordOf(world: World, templateId: number) {
  const { killId = 0, nextRefreshTime = 0 } = fallen(world)[templateId] ?? {};
  const kills = killsOf(world)[templateId] ?? [];
  return { templateId, alive: nextRefreshTime <= world.clock.now(), killId, nextRefreshTime, kills };
}

const records = (world: World) => rowsOf('demon').map(({ id }) => recordOf(world, id!));

function kill(world: World, templateId: number, { id, name }: { id: number; name: string }) {
  const time = world.clock.now();
  fallen(world)[templateId] = { killId: id, nextRefreshTime: time + AWAY_MS };
  // The newest kills stand last, and the oldest drops out: after A, B and C, a kill by D leaves B,
  // C and D.
  killsOf(world)[templateId] = [...(killsOf(world)[templateId] ?? []), { name, time }].slice(-KEPT_KILLS);
  // The new state is already stored here, so the record pushed to the players shows the demon as
  // beaten.
  for (const player of world.online) {
    leaveChannel(player, templateId);
    player.push(CHANGED, recordOf(world, templateId));
  }
  awaitReturn(world, templateId);
}

/** Whoever has challenged a demon is in its channel until he looks away, or it is gone. */
function leaveChannel({ profile: { activityData } }: Player, templateId: number) {
  // Filtering removes repeated entries too, which matters because an attack appends the id without
  // looking whether it is there.
  activityData.demonEnterList = (activityData.demonEnterList ?? []).filter((id: number) => id !== templateId);
}

function revive(world: World, templateId: number) {
  // Without its entry the demon reads as alive again, so this must come before the push. The list
  // of kills stays.
  delete fallen(world)[templateId];
  for (const player of world.online) player.push(RETURNED, [recordOf(world, templateId)]);
}

function awaitReturn(world: World, templateId: number) {
  const { nextRefreshTime } = recordOf(world, templateId);
  world.after(nextRefreshTime - world.clock.now(), () => {
    // A timer acts only for the return it was set for. If a demon due at 300 s is revived early
    // and beaten again, now due at 400 s, the first timer finds another time and does nothing.
    // Several timers for the same return do no more than one, as the first deletes the entry.
    if (fallen(world)[templateId]?.nextRefreshTime === nextRefreshTime) revive(world, templateId);
  });
}

/** A forced attack needs no demon on the map, and takes none away. */
function attack(player: Player, type: number, templateId: number) {
  const { name } = row<DemonRow>('demon', templateId) ?? player.refuse('妖魔不存在');
  // This is checked again in the result, since another player can beat the demon while the fight
  // is under way.
  const isGone = type === CHALLENGE && !recordOf(player.world, templateId).alive;
  if (isGone) player.refuse('妖魔已被其他玩家擊敗，請等待妖魔復活。');
  if (player.counter(COUNTERS[type]).left <= 0) player.refuse('挑戰次數不足！');
  const { activityData } = player.profile;
  if (type === CHALLENGE) activityData.demonEnterList = [...(activityData.demonEnterList ?? []), templateId];
  openFight(player, type, templateId, { name });
}

const demonFight = (type: number): FightKind => ({
  enemies: (_, templateId) => enemiesOf(type, row<DemonRow>('demon', templateId)?.warriors),

  result(player, fight, won) {
    const { world, profile } = player;
    const templateId = fight.defender!.playerId!;
    // The attempt is spent when the fight has its result, whether won or lost, and not when it
    // opens.
    player.counter(COUNTERS[type]).spend();
    if (!won) Object.assign(lossOf(player), { loseBoss: templateId, loseBossTime: world.clock.now() });
    // Sent after a win as well; it then carries the last loss that was noted, or zeros.
    player.push(ATTACKED, { bossTemplateId: templateId, ...lossOf(player) });
    if (!won) return {};
    // A forced win brings the first group whatever the demon's state. A challenge brings it only
    // if the demon is still alive, and then records the kill; whoever wins after that gets the
    // later group. The state must be read before kill, which changes it.
    const { firstKillRandomGroup: first, killRandomGroup: later } = needRow('demon', templateId);
    if (type === FORCE) return { reliableList: first };
    if (!recordOf(world, templateId).alive) return { reliableList: later };
    kill(world, templateId, profile);
    return { reliableList: first };
  },

  beaten: (player) => progress(player, 'demonFight'),
});

/**
 * Blank input, text that isn't a number, and 0 choose demon 1.
 */
const chosen = (value: string) => needRow('demon', Number(value) || 1).id!;

export default remote({
  today: [played(COUNTERS[CHALLENGE], COUNTERS[FORCE])],

  methods: {
    attack: takes([int], (player, demon) => attack(player, CHALLENGE, demon)),
    attackForce: takes([int], (player, demon) => attack(player, FORCE, demon)),

    exitChannel: takes([int], (player, demon) => leaveChannel(player, needRow('demon', demon).id!)),

    buyAttackCount: takes([count], (player, num) => {
      const forced = player.counter(COUNTERS[FORCE]);
      // Read before buying, because the message depends on what was left until then.
      const hadSome = forced.left > 0;
      forced.buy(num);
      if (hadSome) player.push(BOUGHT_MORE, null);
      else player.push(BOUGHT, null);
    }),
  },

  areas: (player) => ({ demonData: { bossList: records(player.world), ...lossOf(player) } }),

  /** A server that has begun anew has forgotten its timers. */
  enter({ world }) {
    // This runs whenever a player enters, so a demon may get more than one timer; awaitReturn
    // copes with that.
    for (const { templateId, alive } of records(world)) if (!alive) awaitReturn(world, templateId);
  },

  fights: { [CHALLENGE]: demonFight(CHALLENGE), [FORCE]: demonFight(FORCE) },

  switches: {
    '別人擊敗妖魔 (id)': ({ world }, id) => kill(world, chosen(id), { id: 0, name: neighbours[0].name }),
    '妖魔復活 (id)': ({ world }, id) => revive(world, chosen(id)),
  },
});
