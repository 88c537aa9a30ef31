import type { Harm } from '../../world/game/Faults';

export type Touch = 'tap' | 'doubleTap' | 'hold' | 'drag';
export type Fault = 'cut' | 'silence' | 'stall' | 'restart' | 'pause' | 'midnight';

/** Plain data, so that a list of steps can be shortened, kept in a file and played again. */
export interface Step {
  /**
   * "open" and "sample" are the sample's own way, "again" repeats the tap whose call came to nothing, "visit" opens a feature
   * as the game's own links do.
   */
  do: Touch | Fault | 'open' | 'sample' | 'visit' | 'anywhere' | 'type' | 'back' | 'resize' | 'wait' | 'again' | 'home';
  /** What is touched or typed, the number of the sample's tap, or the feature. */
  on?: string;
  /** Befalls the first such call of the step. */
  aim?: { harm: Harm; call: string };
  /** Seeds whatever the step, the game and the world leave to chance. */
  seed: number;
  /** ms that pass afterwards. */
  wait: number;
}

/** Where a run begins. */
export interface Start {
  /** A sample by its name. Without one the account begins at the login. */
  sample?: string;
  account?: string;
  /** He gets plenty of all that can be spent. */
  isRich: boolean;
  seed: number;
}

/** All that is needed to play a run again. */
export interface Way extends Start {
  steps: Step[];
}

export interface Finding extends Way {
  /** One line that tells it from other findings. */
  title: string;
  detail: string;
}

export function tellStep({ do: verb, on, aim }: Step): string {
  const what = verb === 'type' ? JSON.stringify(on).slice(0, 40) : on;
  return [verb, what, aim && `[${aim.harm} ${aim.call}]`].filter(Boolean).join(' ');
}

export function tellFinding({ title, detail, sample, account, isRich, steps }: Finding): string {
  const start = `from ${sample ?? `the login of ${account}`}${isRich ? ', with plenty of goods' : ''}`;
  const lines = [...detail.split('\n'), `${start}:`, ...steps.map((step, i) => `  ${i + 1}. ${tellStep(step)}`)];
  return [title, ...lines.filter(Boolean).map((line) => `    ${line}`)].join('\n');
}
