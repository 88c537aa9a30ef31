/** Things in the scenes that are drawn by how far they have gone. */
import { at, type Drawing } from './draw';
import { times } from './places/land';

export interface Machine {
  /** `open`: from 0 (shut, whole) to 1 (open, broken). `beat`: from 0 to 1, over and over. */
  draw(open: number, beat: number): string;
  high: number;
  /** Half its width, where that is much. */
  wide?: number;
  /** How far a tap on it counts, for what lies flat. */
  reach?: number;
  /** So far it goes down. */
  sink?: number;
  /** It moves while it stands. */
  lively?: boolean;
  /** It hides who stands behind the line between these two places, seen from its foot. */
  block?: [left: { x: number; y: number }, right: { x: number; y: number }];
}

export interface Frames {
  origin: [number, number];
  frames: Record<string, Drawing>;
}

/** Frames, and how far it has gone in each: "run" opens, "attack" is open, "prepare" shuts. */
const actionsOf = ({ lively }: Machine): Record<string, [total: number, open: (moment: number) => number]> => ({
  stand: [lively ? 12 : 1, () => 0],
  run: [12, (moment) => moment],
  attack: [1, () => 1],
  prepare: [12, (moment) => 1 - moment],
  dead: [10, (moment) => moment],
});

/** The figures of a feature's machines: their ids, their rows of the sheets "assets" and "role", and their clips. */
export function machinery<Name extends string>(prefix: string, firstFigure: number, machines: Record<Name, Machine>) {
  const all = Object.entries(machines) as [Name, Machine][];
  const FIGURE = Object.fromEntries(all.map(([name], i) => [name, firstFigure + i])) as Record<Name, number>;

  const assetsRows = all.map(([name, { sink = 0 }]) => ({
    id: FIGURE[name],
    url: prefix + name,
    bones: false,
    offsetDistance: sink,
  }));

  const roleRows = all.map(([name, machine]) => {
    const { high, reach = 50, block } = machine;
    const measures = Object.entries(actionsOf(machine)).map(([action, [total]]) => [
      action,
      { key: 0, total, speed: 2, nameX: 0, nameY: -high - 14 },
    ]);
    return {
      id: prefix + name,
      rf: reach,
      ry: -high,
      rh: high,
      singleDir: true,
      ...(block && { block: true, leftVertex: block[0], rightVertex: block[1] }),
      actionMap: Object.fromEntries(measures),
    };
  });

  /** The pictures of one action, and where the foot is in them. Null for a name that none of them has. */
  function frames(name: string, action: string): Frames | null {
    const machine = all.find(([one]) => one === name)?.[1];
    if (!machine) return null;
    const [total, open] = actionsOf(machine)[action] ?? actionsOf(machine).stand;
    const origin: [number, number] = [machine.wide ?? 130, 230];
    const frame = (i: number) => ({
      width: origin[0] * 2,
      height: 310,
      body: at(...origin, machine.draw(open(i / Math.max(1, total - 1)), i / total)),
    });
    return { origin, frames: Object.fromEntries(times(total, (i) => [i, frame(i)])) };
  }

  return { FIGURE, assetsRows, roleRows, frames };
}
