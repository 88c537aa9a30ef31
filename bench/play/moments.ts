import type { LocalWorld } from '../../world';
import { Console } from '../../world/http/Console';

/** What a moment needs to come about. */
export interface Hands {
  world: LocalWorld;
  /** Presses a switch of the operator's console, by the beginning of its name. */
  press(name: string, value?: string): Promise<void>;
  /** Runs code in the game's frame, where `bench` stands for `watch.js`, and waits until all is loaded. */
  run(code: string): Promise<void>;
}

const [INN, SUMMON] = [1002, 5008];

/** Where a player spends his hours, or where most moves. */
export const moments: Record<string, (hands: Hands) => Promise<void>> = {
  async scene() {},
  async inn({ run }) {
    await run(`bench.open(${INN})`);
  },
  async fight({ press, run }) {
    await press('演示戰鬥', 'crowd 1');
    await run('');
  },
  async summons({ press, run }) {
    await press('下次召喚全是好卡', '4');
    await run(`bench.open(${SUMMON})`);
    await run(`bench.tap('tenBtn')`);
  },
  async race({ world, press, run }) {
    await run(`bench.service('PetRaceService').getPetRaceInfo()`);
    await run(`bench.service('PetRaceService').onRacePetBet(1, 2)`);
    await press('十秒後開賽');
    world.advance(10_000);
    await run('');
    world.advance(31_000);
  },
};

export const pressIn =
  (world: LocalWorld) =>
  async (name: string, value = '') => {
    const operator = new Console(world);
    for (const group of operator.state.groups) {
      const found = group.switches.find((title) => title.startsWith(name));
      const result = found && (await operator.press(group.name, found, value));
      if (result === '完成') return;
      if (found) throw new Error(`switch ${found}: ${result}`);
    }
    throw new Error(`no switch ${name}`);
  };
