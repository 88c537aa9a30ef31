import type { World } from '../game/World';
import { accounts } from '../operator/accounts';
import { worldSwitches } from '../operator/switches';

/** What the console's page shows: buttons in groups. */
export interface ConsoleState {
  accounts: { name: string; title: string }[];
  groups: { name: string; switches: string[] }[];
}

interface Switch {
  /** The area of the feature that has it, or what it has to do with in the world as a whole. */
  group: string;
  object?: string;
  name: string;
  press(value: string): unknown;
}

/** The operator's side of the page beside the phone. */
export class Console {
  constructor(private readonly world: World) {}

  get state(): ConsoleState {
    const groups = new Map<string, string[]>();
    for (const { group, name } of this.switches()) groups.set(group, [...(groups.get(group) ?? []), name]);
    return {
      accounts: Object.entries(accounts).map(([name, { title }]) => ({ name, title })),
      groups: [...groups].map(([name, switches]) => ({ name, switches })),
    };
  }

  /** Presses a button of a group, or of a remote object. What comes back says how it went. */
  async press(where: string, name: string, value: string): Promise<string> {
    const found = [...this.switches()].find((one) => one.name === name && [one.group, one.object].includes(where));
    if (!found) return '沒有這個開關';
    try {
      await found.press(value);
      return '完成';
    } catch (fault) {
      return (fault as Error).message;
    }
  }

  private *switches(): Generator<Switch> {
    const { world } = this;
    for (const [group, switches] of Object.entries(worldSwitches)) {
      for (const [name, run] of Object.entries(switches)) yield { group, name, press: (value) => run(world, value) };
    }
    for (const { area: group, object, remote } of world.remotes.files) {
      for (const [name, run] of Object.entries(remote.worldSwitches ?? {})) {
        yield { group, object, name, press: (value) => world.step(() => run(world, value)) };
      }
      for (const [name, run] of Object.entries(remote.switches ?? {})) {
        const press = (value: string) => {
          if (!world.online.length) throw new Error('沒有人在線上');
          for (const player of world.online) world.step(() => run(player, value));
        };
        yield { group, object, name, press };
      }
    }
  }
}
