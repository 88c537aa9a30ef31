import type { AnswerCode } from '@/core/mvc';
import { row, rowsOf } from '../sheets';
import { area } from './area';
import { Bag } from './Bag';
import type { Connection } from './Connection';
import { Counter } from './Counter';
import { did } from './deeds';
import type { States } from './Memory';
import { type Profile, profileOf } from './profile';
import type { Answer, Payload } from './protocol';
import { Refusal } from './Refusal';
import type { RowOf } from './sheet';
import type { World } from './World';

const FEATURES_OPENED = 1035;
const PROFILE_CHANGED = 1039;

declare module './remote' {
  interface Remote {
    /** Whether the player may have a feature, as far as this part of the game has a say in that. */
    allows?(player: Player, feature: RowOf<'feature'>): boolean;
  }
}

const daysOf = area('days', () => ({ renewed: 0 }));

interface Reminder {
  moment: number;
  run: (player: Player) => void;
  takeBack: () => void;
}

/** One role, online or not: what remote methods work with. */
export class Player {
  connection: Connection | null = null;
  /** Set with each sign of life of his client in play. Whoever must know whether news have arrived clears it with them. */
  isHeard = false;
  readonly bag = new Bag(this);
  readonly states: States;
  /** What waits for its time, as the last call of `remind` has set it. */
  readonly reminders = new Map<string, Reminder>();

  constructor(
    readonly world: World,
    readonly account: string,
    readonly server: string,
    /** Begins as somebody who has played for long, so that every screen has something to show. */
    readonly practised: boolean,
  ) {
    this.states = world.memory.saved.roles[`${account}@${server}`] ??= {};
  }

  get profile(): Profile {
    return profileOf(this);
  }

  /** Sends a code to this player, if he is in play. */
  push<Code extends AnswerCode>(code: Code, ...payload: Payload<Code>) {
    if (this.connection?.inPlay) this.connection.send([code, payload[0]] as Answer);
  }

  /** Ends the call: nothing that it changed stays, and the player reads why. `tell`: sends what he has missed, before. */
  refuse(why: string | Answer, tell?: () => void): never {
    throw new Refusal(why, tell);
  }

  /** Runs a step at the first of the moments that lies ahead, in place of the last reminder of that name. */
  remind(name: string, moments: number[], run: (player: Player) => void) {
    const now = this.world.clock.now();
    const next = Math.min(...moments.filter((moment) => moment > now));
    this.reminders.get(name)?.takeBack();
    if (!Number.isFinite(next)) return;
    const takeBack = this.world.after(next - now, () => run(this.world.player(this.account, this.server)));
    this.reminders.set(name, { moment: next, run, takeBack });
  }

  /** A counter of sheet "cd". */
  counter(templateId: number): Counter {
    return new Counter(this, templateId);
  }

  /** Changes fields of the profile and tells the client of them. A record in it keeps what isn't named. */
  changeProfile(fields: Partial<Profile>) {
    for (const [name, value] of Object.entries(fields)) {
      const known = Reflect.get(this.profile, name);
      if (known?.constructor === Object) Object.assign(known, value);
      else Reflect.set(this.profile, name, value);
    }
    this.push(PROFILE_CHANGED, fields);
  }

  hasFeature(id: number): boolean {
    return this.profile.features.includes(id);
  }

  /** Opens features, and what stands above them, so that no open one lies in a closed branch. */
  openFeatures(ids: number[]) {
    const { features } = this.profile;
    const opened = [...new Set(ids.flatMap(withAncestors))].filter((id) => !features.includes(id));
    if (!opened.length) return;
    features.push(...opened);
    this.push(FEATURES_OPENED, opened);
    did('opened', this, opened);
  }

  /** Opens what the role's level and the server's age allow. What a quest opens, that quest opens. */
  checkFeatures() {
    const { features, level: own } = this.profile;
    const day = this.world.openDay;
    const rules = this.world.remotes.all('allows');
    // Nothing opens before what it lies in.
    const isDue = (id: number) => {
      const feature = row('feature', id)!;
      const { level = 0, openDay = 0, quests } = feature;
      if (features.includes(id)) return true;
      if (level > own || openDay > day || (quests && !this.practised)) return false;
      return rules.every((allows) => allows(this, feature));
    };
    this.openFeatures(rowsOf('feature').flatMap(({ id }) => (withAncestors(id!).every(isDue) ? id! : [])));
  }

  /** His connection has ended, or the world has while he played. */
  leave() {
    this.world.step(() => {
      const { clock } = this.world;
      this.profile.logoutTime = clock.now();
      this.profile.dailyOnlineTime += clock.now() - Math.max(this.profile.loginTime, clock.dayStart());
      this.world.forEachRemote((remote) => remote.leave?.(this));
    });
  }

  /** Renews what each day renews, once a day, however long the player was away. */
  checkDay() {
    this.world.step(() => {
      const days = daysOf(this);
      const today = this.world.clock.dayStart();
      if (days.renewed === today) return;
      days.renewed = today;
      this.profile.dailyOnlineTime = 0;
      this.world.forEachRemote((remote) => remote.daily?.(this));
    });
  }
}

/** The parents of the features that a column `children` names. */
const adopters = new Map(rowsOf('feature').flatMap(({ id, children = [] }) => children.map((child) => [child, id])));

/** A child's id is its parent's with one or two digits more, unless the parent names its children. */
function withAncestors(id: number): number[] {
  const above = row('feature', Math.floor(id / 10)) ?? row('feature', Math.floor(id / 100));
  const parent = adopters.get(id) ?? (above?.children ? 0 : above?.id);
  return parent ? [...withAncestors(parent), id] : [id];
}
