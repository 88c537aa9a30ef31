import type { RaceGuessLog } from '@/model/meta/festival/race/RaceGuessLog';
import type { Fields } from '@/model/meta/Updater';
import { DAY, HOUR } from '@/utils/spans';
import { area } from '../../../game/area';
import type { Player } from '../../../game/Player';
import type { Goods } from '../../../game/sheet';
import type { World } from '../../../game/World';
import { Ranking } from '../../activity/blocks';
import { sendLetter } from '../../mail/letters';
import { goods, jade } from '../goods';
import { arrivalOf, countsOf, petRecords, raceOf, regatta } from './race';

const [RESULT, PETS] = [44661, 44665] as const;

const [TICKET, COIN] = [32700001, 36200003];
/** By type; there is one. */
export const bets = [{ type: 1, item: goods(TICKET, 10) }];
/** Coins for a win, times the odds, and for a loss. */
const [WON, LOST] = [20, 5];
const KEPT_LOGS = 20;

type Log = Fields<RaceGuessLog>;

export const betOf = regatta.area('petRaceBet', () => ({
  /** The race's id; 0: none. */
  race: 0,
  petId: 0,
  type: 0,
  /** Skills in hand, by id. */
  buffs: {} as Record<number, number>,
  bags: [] as { id: number; skillId: number; time: number }[],
  lastBag: 0,
  /** A race of his ended while he was away. */
  hasMissed: false,
}));

export const logsOf = area('petRaceLogs', () => ({ list: [] as Log[] }));

/** What he looks at: the track, the event's page. */
export const visitOf = area('petRaceVisit', () => ({ track: false, page: false, hasJustCome: false }));

export const hasBet = (player: Player) => betOf(player).race > 0 && betOf(player).race === raceOf(player.world).id;

export const bettors = (world: World) => world.everybody.filter(hasBet);
export const onlookers = (world: World) => world.online.filter((player) => visitOf(player).track);

// Before the guessers' places are paid. The race that was bet on last would begin when the run is over.
regatta.on({ stop: settleMissed });

export const guessers = new Ranking(regatta, 'petRaceRank', {
  title: '靈寵競猜',
  top: 24,
  rivals: 20,
  awards: [
    { upTo: 1, awards: [jade(500), goods(COIN, 300)] },
    { upTo: 3, awards: [jade(300), goods(COIN, 200)] },
    { upTo: 10, awards: [jade(150), goods(COIN, 100)] },
    { upTo: 100, awards: [jade(50), goods(COIN, 40)] },
  ],
});

const oddsOf = (all: number, own: number) => Math.round((all / Math.max(1, own)) * 10) / 10;

/** Counts the race, and pays whoever has bet on it. */
export function settleRace(world: World) {
  const race = raceOf(world);
  const { joined, won } = countsOf(world);
  const order = [...race.pets].sort((a, b) => arrivalOf(world, a) - arrivalOf(world, b));
  const all = order.reduce((sum, { supportCount }) => sum + supportCount, 0);
  const petVOList = order.map((pet, i) => ({
    templateId: pet.templateId,
    rank: i + 1,
    guessCount: pet.supportCount,
    useTime: Math.round(arrivalOf(world, pet) - race.startTime),
  }));
  const result: Log = { raceIndex: race.startTime, petVOList };
  race.isOver = true;
  for (const { templateId } of order) joined[templateId] = (joined[templateId] ?? 0) + 1;
  won[order[0].templateId] = (won[order[0].templateId] ?? 0) + 1;

  for (const player of bettors(world)) {
    const { petId, type } = betOf(player);
    const odds = oddsOf(all, race.pets.find(({ templateId }) => templateId === petId)!.supportCount);
    const hasWon = order[0].templateId === petId;
    if (hasWon) guessers.add(player, 1);
    const consumes = [bets[0].item];
    const awards = [goods(COIN, hasWon ? Math.round(WON * odds) : LOST)];
    pay(player, { ...result, racePetId: petId, raceBetType: type, odds, consumes, awards });
  }
  for (const player of world.online) {
    const { track, page } = visitOf(player);
    // The client doesn't tell when it leaves the track, only when it closes the page.
    if (!hasBet(player) && page) player.push(RESULT, result);
    // After the result, upon which the client counts the winner itself.
    if (track) player.push(PETS, petRecords(world));
  }
}

/** Its time has passed without it: whoever has bet is paid all the same. */
export function settleMissed(world: World) {
  if (!raceOf(world).isOver && bettors(world).length) settleRace(world);
}

function pay(player: Player, log: Log) {
  const logs = logsOf(player);
  logs.list = [log, ...logs.list].slice(0, KEPT_LOGS);
  const attachment: Goods[] = [...log.consumes!, ...log.awards!];
  if (player.connection) {
    player.bag.give(attachment, true);
    player.push(RESULT, log);
    return;
  }
  betOf(player).hasMissed = true;
  const rank = log.petVOList!.find(({ templateId }) => templateId === log.racePetId)!.rank;
  const content = `你競猜的靈寵獲得第${rank}名。\n本金與獎勵請查收附件。`;
  sendLetter(player, { title: '靈寵賽跑', content, attachment });
}

/** Three races of the last days, for who has played for long. */
export function giveOldLogs(player: Player) {
  const thisHour = Math.floor(player.world.clock.now() / HOUR) * HOUR;
  const log = (ago: number, order: number[], racePetId: number, odds: number): Log => ({
    raceIndex: thisHour - ago,
    racePetId,
    raceBetType: 1,
    odds,
    petVOList: order.map((templateId, i) => ({
      templateId,
      rank: i + 1,
      guessCount: 12 + 9 * templateId,
      useTime: 84_000 + 3700 * i,
    })),
  });
  logsOf(player).list = [
    log(2 * HOUR, [1, 2, 3], 1, 3.4),
    log(5 * HOUR, [2, 1, 3], 3, 1.9),
    log(DAY, [1, 3, 2], 2, 2.6),
  ];
}
