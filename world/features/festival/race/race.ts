import { chance } from '@/engine/time/sources';
import { advance, type Pace } from '@/model/meta/festival/race/motion';
import type { PetSkill, RacePetRecord } from '@/model/meta/festival/race/RacePet';
import { SECOND } from '@/utils/spans';
import { shared } from '../../../game/area';
import type { World } from '../../../game/World';
import { rowsOf } from '../../../sheets';
import { areaActivity } from '../../activity/blocks';
import { timesOf } from '../../activity/calendar';
import { nextChange } from '../../activity/schedule';

export const regatta = areaActivity(1012);
export const [WAIT, RACE] = [1, 2];

export const [FAST, SLOW, SHIELD] = [1, 2, 3];

/** What a skill does, and for how long. The shield ends with the slowing that it blocks. */
export const skills: Record<number, { rate: number; lasts: number }> = {
  [FAST]: { rate: 0.35, lasts: 8 * SECOND },
  [SLOW]: { rate: -0.35, lasts: 8 * SECOND },
  [SHIELD]: { rate: 0, lasts: 20 * SECOND },
};

export interface Racer {
  templateId: number;
  speed: number;
  supportCount: number;
  rank: number;
  buffList: PetSkill[];
  changeBuffList: PetSkill[];
  /** When it uses its own skill, in ms after the start; 0: it has. */
  ownAt: number;
}

const pets = rowsOf('racePet');

const stateOf = regatta.shared('petRace', () => ({
  /** Tells the races apart, however they were moved. */
  id: 0,
  startTime: 0,
  isOver: false,
  /** Whoever was made the winner gets no skill of the residents. */
  favourite: 0,
  lastSkill: 0,
  /** The launch to come back to after a race that was started by hand; 0: none. */
  ownLaunch: 0,
  pets: [] as Racer[],
}));

/** The next race, or the one that runs or has just ended. */
export function raceOf(world: World) {
  if (!stateOf(world).id && regatta.isOn(world)) prepareRace(world);
  return stateOf(world);
}

/** Races that each pet has run and won. One has never run. */
export const countsOf = shared('petRaceCounts', () => ({
  joined: { [pets[0].id!]: 12, [pets[1].id!]: 12 } as Record<number, number>,
  won: { [pets[0].id!]: 7, [pets[1].id!]: 5 } as Record<number, number>,
}));

export const isRacing = (world: World) => regatta.isOn(world) && regatta.run(world).stage === RACE;

export const between = (from: number, to: number) => from + Math.floor(chance() * (to - from + 1));

/** The next race's start, or that of the race that runs. */
export function startOf(world: World): number {
  const run = regatta.run(world);
  return run.stage === RACE ? run.stageTime : nextChange(timesOf(regatta), run);
}

export function prepareRace(world: World) {
  const race = stateOf(world);
  Object.assign(race, { id: race.id + 1, startTime: startOf(world), isOver: false, favourite: 0 });
  race.pets = pets.map(({ id }) => ({
    templateId: id!,
    speed: between(70, 85),
    supportCount: between(8, 40),
    rank: 0,
    buffList: [],
    changeBuffList: [],
    ownAt: between(15, 60) * SECOND,
  }));
}

export function petRecords(world: World): RacePetRecord[] {
  const { startTime, pets: racers } = raceOf(world);
  const { joined, won } = countsOf(world);
  return racers.map(({ ownAt, ...pet }) => ({
    ...pet,
    startTime,
    joinCount: joined[pet.templateId] ?? 0,
    oldWinRate: won[pet.templateId] ?? 0,
  }));
}

export const pacesOf = ({ buffList, changeBuffList }: Racer): Pace[] => [...buffList, ...changeBuffList];

/** When it arrives, or would without a further skill. */
export const arrivalOf = (world: World, pet: Racer) =>
  advance(pet.speed, pacesOf(pet), 0, raceOf(world).startTime, Number.POSITIVE_INFINITY).finishTime;

export const hasArrived = (world: World, pet: Racer) => arrivalOf(world, pet) <= world.clock.now();
