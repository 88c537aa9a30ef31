import { area, shared } from '../../../game/area';
import type { Player } from '../../../game/Player';
import { metAt } from '../../../game/profile';
import type { World } from '../../../game/World';
import { dayOf, type Entry, type Hooks, runOf, type Told } from '../calendar';
import { type Kind, RUNNING } from '../schedule';

/** The time in which a ladder or wares hold: an activity's run, or `always`. */
export type Season = Pick<Timed, 'isOn' | 'need' | 'area' | 'on'>;

/** For what needs no activity. */
export const always: Season = { isOn: () => true, need() {}, area, on() {} };

/** To which run each area belongs. */
const noRuns = (): Record<string, number> => ({});

/** An activity, as its rules see it. The remote object that has them lists it under `activities`. */
export class Timed implements Entry {
  readonly hooks: Hooks[] = [];

  constructor(
    readonly kind: Kind,
    readonly id: number,
  ) {}

  on(hooks: Hooks): void {
    this.hooks.push(hooks);
  }

  /** Status, stage and times. `serial` is another with each run, and serves as a seed. */
  run(world: World): Readonly<Told> {
    return runOf(world, this);
  }

  isOn(world: World): boolean {
    return this.run(world).status === RUNNING;
  }

  /** 1 on the day of the launch. */
  day(world: World): number {
    return dayOf(world, this);
  }

  /** 0 when its row names none. */
  group(world: World): number {
    return this.run(world).group;
  }

  /** Who has played for long has a past in the run that was on when he was first met. Later ones are as new for him as for anybody. */
  isPractised(player: Player): boolean {
    return player.practised && this.run(player.world).launchTime < metAt(player);
  }

  /** Refuses unless it runs; with stages, unless it is in one of them. */
  need(player: Player, ...stages: number[]): void {
    const { world } = player;
    if (this.hooks.length && !world.remotes.all('activities').includes(this)) {
      throw new Error(`${this.kind} ${this.id} has hooks, and no remote object lists it`);
    }
    if (!this.isOn(world)) player.refuse('活動已經結束！');
    if (stages.length && !stages.includes(this.run(world).stage)) player.refuse('不在活動的這個階段');
  }

  /** As `area`, but it begins anew with each run. After a stop it stays as it was until the next start. */
  area<T extends object>(name: string, begin: (player: Player) => T): (player: Player) => T {
    const [kept, runs] = [area(name, begin), area('activityAreas', noRuns)];
    return (player) => this.renewed(player.world, runs(player), name, kept(player), () => begin(player));
  }

  /** The same for what all players share. */
  shared<T extends object>(name: string, begin: (world: World) => T): (world: World) => T {
    const [kept, runs] = [shared(name, begin), shared('activityAreas', noRuns)];
    return (world) => this.renewed(world, runs(world), name, kept(world), () => begin(world));
  }

  private renewed<T extends object>(
    world: World,
    runs: Record<string, number>,
    name: string,
    state: T,
    begin: () => T,
  ) {
    const { serial } = this.run(world);
    const isOld = (runs[name] ?? serial) !== serial;
    runs[name] = serial;
    if (!isOld) return state;
    for (const field of Object.keys(state)) Reflect.deleteProperty(state, field);
    return Object.assign(state, begin());
  }
}

export const activity = (id: number) => new Timed('activity', id);
export const areaActivity = (id: number) => new Timed('areaActivity', id);
export const regionActivity = (id: number) => new Timed('regionActivity', id);
