// Builds what the phone loads: the start pages, the engine script, the game script and the features' scripts.
import { cpSync, existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';
import { gzipSync } from 'node:zlib';
import { type InputOptions, type OutputOptions, rolldown } from 'rolldown';
import { files, pathFrom, sourceDigest } from './digest';
import { readLayouts } from './layouts';
import { noticesFor } from './notices';
import { FILES_BEFORE_PLAY, GAME, REST } from './pack';
import { ENGINE, makeScripts, mapLine, type Scripts } from './scripts';
import { playFolder, root } from './setup.mjs';
import { target } from './target';
import { versionLine } from './versionLine';

const src = join(root, 'src');

export const modules = ['login', 'common', 'fight', 'major', 'pve', 'clan', 'activity', 'debug'] as const;

/** Bytes, compressed, that the first opening of a screen may load. */
export const MOST_A_SCREEN = 80_000;

const inputOptions = (minify: boolean): InputOptions => ({
  platform: 'browser',
  resolve: { alias: { '@': src } },
  tsconfig: false,
  transform: {
    ...target,
    define: {
      'process.env.NODE_ENV': minify ? '"production"' : '"development"',
      'import.meta': minify ? '{}' : '{"env":{"DEV":true}}',
    },
  },
  logLevel: 'warn',
  onLog(level, log, handler) {
    // Rings of imports are fine among classes that only meet at run time.
    if (log.code !== 'CIRCULAR_DEPENDENCY') handler(level, log);
  },
});

/** The renderer's index installs all its parts for whoever imports one. The engine puts together those that it uses. */
const RENDERER = { test: /[\\/]node_modules[\\/]pixi\.js[\\/]/, sideEffects: false };

/** Gives back the files that went in. */
async function bundle(input: string, file: string, options: OutputOptions, minify: boolean): Promise<string[]> {
  const build = await rolldown({ ...inputOptions(minify), input, treeshake: { moduleSideEffects: [RENDERER] } });
  const written = { file, format: 'iife', minify, keepNames: true, sourcemap: !minify, ...options } as const;
  const { output } = await build.write(written);
  await build.close();
  return output.flatMap((chunk) => (chunk.type === 'chunk' ? chunk.moduleIds : []));
}

export interface BuildOptions {
  out?: string;
  version?: string;
  minify?: boolean;
  /** Files of `src` whose exports a test of the built game reads from `zemShared`. */
  exposed?: string[];
}

export interface BuildResult {
  version: string;
  libversion: string;
  /** Compressed, by the file's path. */
  sizes: Record<string, number>;
  /** The scripts that the first scene needs, together. */
  beforePlay: number;
  /** What each later feature loads when it is the first one that the player opens. */
  openings: Record<string, number>;
}

export async function build(options: BuildOptions = {}): Promise<BuildResult> {
  const whole = withDefaults(options);
  const { out, version, minify, exposed } = whole;
  const home = join(out, version);
  const fixed = join(out, 'unversion');
  rmSync(out, { recursive: true, force: true });
  mkdirSync(fixed, { recursive: true });

  const layouts = await readLayouts();
  const engine = {
    name: ENGINE,
    exports: 'named',
    footer: 'globalThis.zemWaiting && globalThis.zemWaiting();',
  } as const;
  const [scripts, ...bundled] = await Promise.all([
    makeScripts(inputOptions(minify), layouts, minify, exposed),
    bundle(join(src, 'engine/main.ts'), join(fixed, 'framework.js'), engine, minify),
    ...['outer', 'frame'].map((page) =>
      bundle(join(root, 'unversion', `${page}.ts`), join(fixed, `${page}.js`), { exports: 'none' }, minify),
    ),
  ]);
  for (const [name, { code, map }] of scripts.files) {
    const file = join(home, name === GAME ? 'zem.max.js' : `modules/${name}.js`);
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, name === GAME ? code + versionLine(version) + (minify ? '' : mapLine('zem.max')) : code);
    if (!minify) writeFileSync(`${file}.map`, JSON.stringify(map));
  }
  writeFileSync(join(out, 'notices.txt'), noticesFor([...scripts.modules, ...bundled.flat()]));
  const weights = weigh(out, version, scripts);

  for (const path of files(join(root, 'unversion'))) {
    if (!/\.ts$/.test(path)) cpSync(path, join(fixed, relative(join(root, 'unversion'), path)));
  }
  if (existsSync(join(root, 'public'))) cpSync(join(root, 'public'), out, { recursive: true });
  const result = { version, libversion: version, ...weights };
  writeFileSync(join(out, 'build.json'), JSON.stringify({ ...result, digest: digestOf(whole) }));
  return result;
}

function weigh(out: string, version: string, { needs }: Scripts) {
  const sizes: Record<string, number> = {};
  for (const path of files(out)) {
    if (/\.js(on)?$/.test(path)) sizes[pathFrom(out, path)] = gzipSync(readFileSync(path)).length;
  }
  const sum = (paths: string[]) => paths.reduce((bytes, path) => bytes + sizes[path], 0);
  const script = (name: string) => `${version}/modules/${name}.js`;
  const pages = Object.keys(sizes).filter((path) => path.startsWith('unversion'));
  const beforePlay = sum([...pages, `${version}/zem.max.js`, ...FILES_BEFORE_PLAY.map(script)]);
  const openings: Record<string, number> = {};
  for (const [name, need] of Object.entries(needs)) {
    const later = need.files.filter((file) => file !== REST && !FILES_BEFORE_PLAY.includes(file));
    if (later.length) openings[name] = sum(later.map(script));
  }
  return { sizes, beforePlay, openings };
}

/** What can be read is for play on this machine. */
const withDefaults = (options: BuildOptions): Required<BuildOptions> => ({
  out: options.minify === false ? playFolder : join(root, 'dist'),
  version: JSON.parse(readFileSync(join(root, 'package.json'), 'utf8')).version,
  minify: true,
  exposed: [],
  ...options,
});

/** Two builds with the same one are alike. */
const digestOf = ({ version, minify, exposed }: Required<BuildOptions>) =>
  [sourceDigest(), version, minify ? 'small' : 'plain', ...exposed].join(' ');

/** Builds only when the last build in that folder was of other sources, or made in another way. */
export async function buildIfChanged(options: BuildOptions = {}): Promise<BuildResult> {
  const whole = withDefaults(options);
  const mark = join(whole.out, 'build.json');
  if (existsSync(mark)) {
    const last = JSON.parse(readFileSync(mark, 'utf8'));
    if (last.digest === digestOf(whole)) return last;
  }
  return build(whole);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const started = Date.now();
  const { version, sizes, beforePlay, openings } = await build({ minify: !process.argv.includes('--plain') });
  const print = (size: number, name: string) => console.log(`${(size / 1000).toFixed(1).padStart(7)} kB  ${name}`);
  console.log('The first opening of a feature, with all that it shares:');
  for (const [name, size] of Object.entries(openings))
    print(size, size > MOST_A_SCREEN ? `${name}: too large, cut it` : name);
  console.log('Before play:');
  const early = ['unversion/outer', 'unversion/frame', 'unversion/framework', `${version}/zem.max`];
  for (const name of [...early, ...FILES_BEFORE_PLAY.map((file) => `${version}/modules/${file}`)])
    print(sizes[`${name}.js`], `${name}.js`);
  print(beforePlay, 'in all, compressed');
  console.log('Once the first scene is whole:');
  print(sizes[`${version}/modules/${REST}.js`], `${version}/modules/${REST}.js`);
  console.log(`built in ${Date.now() - started} ms`);
}
