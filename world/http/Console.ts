import type { Remote } from '../game/remote';
import type { World } from '../game/World';
import { accounts } from '../operator/accounts';
import { worldSwitches } from '../operator/switches';

/** What the console's page shows: buttons in groups. */
export interface ConsoleState {
  accounts: { name: string; title: string }[];
  groups: { name: string; switches: string[] }[];
}

/** The operator's side of the page beside the phone. */
export class Console {
  constructor(private readonly world: World) {}

  get state(): ConsoleState {
    const groups = Object.entries(worldSwitches).map(([name, switches]) => ({ name, switches: Object.keys(switches) }));
    for (const [name, remote] of this.world.remotes) {
      const switches = Object.keys((remote as Partial<Remote>).switches ?? {});
      if (switches.length) groups.push({ name, switches });
    }
    return { accounts: Object.entries(accounts).map(([name, { title }]) => ({ name, title })), groups };
  }

  /** Presses a button; a remote object's works on everybody who plays. What comes back says how it went. */
  async press(group: string, name: string, value: string): Promise<string> {
    const { world } = this;
    const ofWorld = own(own(worldSwitches, group), name);
    const ofPlayer = own((world.remotes.get(group) as Partial<Remote> | undefined)?.switches, name);
    if (!ofWorld && !ofPlayer) return '沒有這個開關';
    try {
      if (ofWorld) await ofWorld(world, value);
      else if (!world.online.length) return '沒有人在線上';
      else for (const player of world.online) world.step(() => ofPlayer!(player, value));
      return '完成';
    } catch (fault) {
      return (fault as Error).message;
    }
  }
}

const own = <T>(table: Record<string, T> | undefined, name: string): T | undefined =>
  table && Object.hasOwn(table, name) ? table[name] : undefined;
