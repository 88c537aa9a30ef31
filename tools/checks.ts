// What is checked without playing: types, style, and the structure of the code.
import { spawn } from 'node:child_process';
import { root } from './setup.mjs';

export interface Checked {
  name: string;
  ok: boolean;
  output: string;
}

/** Runs one check, a script. Its output comes whole, so that checks don't mix their lines. */
export function run(name: string, args: string[]): Promise<Checked> {
  return new Promise((done) => {
    const child = spawn(process.execPath, args, {
      cwd: root,
      env: { ...process.env, FORCE_COLOR: '0', NO_COLOR: '1' },
      // What stands last is for the line that `tools/progress.ts` writes now and then.
      stdio: ['ignore', 'pipe', 'pipe', process.stdout.fd],
    });
    let output = '';
    child.stdout!.on('data', (part) => (output += part));
    child.stderr!.on('data', (part) => (output += part));
    child.on('error', (fault) => done({ name, ok: false, output: String(fault) }));
    child.on('close', (code) => done({ name, ok: code === 0, output }));
  });
}

export const runChecks = (): Promise<Checked>[] => [
  run('types', ['node_modules/typescript/bin/tsc', '--noEmit']),
  run('style', ['node_modules/@biomejs/biome/bin/biome', 'check', '.']),
  ...['layers', 'circles', 'chains', 'events', 'layouts'].map((name) =>
    run(name, ['--import', 'tsx', `tools/${name}.ts`]),
  ),
];

export function tellFaults(checks: readonly Checked[]): void {
  for (const { name, ok, output } of checks) if (!ok) console.log(`--- ${name} failed\n${output.trim()}\n`);
}
