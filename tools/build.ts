// Builds what the phone loads: the start pages, the engine script, the game script and one script a module.
//
// All scripts are classic ones, since a package's own files are no modules to a web view. Shared code lives once:
// the engine script leaves its exports in one global, the game script leaves those of every file that a module
// may import in another, and imports of them become reads of these globals.
import { cpSync, existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';
import { gzipSync } from 'node:zlib';
import { type OutputOptions, type Plugin, rolldown } from 'rolldown';
import { files, sourceDigest } from './digest';
import { readLayouts, SHARED as SHARED_LAYOUTS, writeLayouts } from './layouts';

const root = fileURLToPath(new URL('..', import.meta.url));
const src = join(root, 'src');

export const modules = ['login', 'common', 'fight', 'major', 'pve', 'clan', 'activity', 'debug'] as const;

const ENGINE = 'zemEngine';
const SHARED = 'zemShared';

/** What only tests and layouts are written with. */
const isHelper = (path: string) =>
  /\/testing\.ts$/.test(path) ||
  /component\/layout\/(index|controls|frames|grounds|node|picture|texts)\.ts$/.test(path);
const isScript = (path: string) =>
  /\.ts$/.test(path) && !/\.(test|samples|layout|d)\.ts$/.test(path) && !isHelper(path);
const isEngine = (path: string) => path.startsWith(join(src, 'engine'));
/** Everything but the engine and the screens themselves; the modules' tables of commands belong to all. */
const isShared = (path: string) =>
  path.startsWith(src) &&
  !isEngine(path) &&
  !isHelper(path) &&
  (!/modules\/\w+\//.test(path) || /modules\/\w+\/commands\.ts$/.test(path));
const sharedName = (path: string) => relative(src, path).replace(/\.ts$/, '');

/** Turns imports of code that another script has brought into reads of its global. */
const readGlobals = (own: (path: string) => boolean): Plugin => ({
  name: 'read-globals',
  async resolveId(source, importer) {
    if (!importer || source.startsWith('\0')) return null;
    const found = await this.resolve(source, importer, { skipSelf: true });
    if (!found || own(found.id) || !found.id.startsWith(src)) return found;
    return { id: isEngine(found.id) ? 'global:engine' : `global:${sharedName(found.id)}`, external: true };
  },
});

const virtual = (id: string, code: string): Plugin => ({
  name: 'virtual-entry',
  resolveId: (source) => (source === id ? `\0${id}` : null),
  load: (source) => (source === `\0${id}` ? code : null),
});

async function bundle(input: string, file: string, plugins: Plugin[], output: OutputOptions, minify: boolean) {
  const define = {
    'process.env.NODE_ENV': minify ? '"production"' : '"development"',
    'import.meta': minify ? '{}' : '{"env":{"DEV":true}}',
  };
  const build = await rolldown({
    input,
    plugins,
    platform: 'browser',
    resolve: { alias: { '@': src } },
    transform: { target: 'chrome70', define },
    logLevel: 'warn',
    onLog(level, log, handler) {
      // Rings of imports are fine among classes that only meet at run time.
      if (log.code !== 'CIRCULAR_DEPENDENCY') handler(level, log);
    },
  });
  // Names of classes tell screens apart at run time, so they must survive.
  const result = await build.write({
    file,
    format: 'iife',
    minify,
    keepNames: true,
    sourcemap: !minify,
    globals: (id) => (id === 'global:engine' ? ENGINE : `${SHARED}[${JSON.stringify(id.replace(/^global:/, ''))}]`),
    ...output,
  });
  await build.close();
  return result.output[0].code;
}

export interface BuildOptions {
  out?: string;
  version?: string;
  minify?: boolean;
}

export interface BuildResult {
  version: string;
  libversion: string;
  sizes: Record<string, number>;
}

export async function build(options: BuildOptions = {}): Promise<BuildResult> {
  const out = options.out ?? join(root, 'dist');
  const minify = options.minify ?? true;
  const version = options.version ?? JSON.parse(readFileSync(join(root, 'package.json'), 'utf8')).version;
  const home = join(out, version);
  const fixed = join(out, 'unversion');
  rmSync(out, { recursive: true, force: true });
  mkdirSync(fixed, { recursive: true });

  const layouts = await readLayouts();
  const shared = [...files(src)].filter((path) => isScript(path) && isShared(path));
  const gameEntry = [
    ...shared.map((path, i) => `import * as m${i} from ${JSON.stringify(path)};`),
    `import { addLayouts } from ${JSON.stringify(join(src, 'engine/index.ts'))};`,
    `addLayouts(${JSON.stringify(layouts[SHARED_LAYOUTS] ?? {})});`,
    `globalThis.${SHARED} = { ${shared.map((path, i) => `${JSON.stringify(sharedName(path))}: m${i}`).join(', ')} };`,
  ].join('\n');

  const scripts: Record<string, Promise<string>> = {
    'unversion/framework.js': bundle(
      join(src, 'engine/main.ts'),
      join(fixed, 'framework.js'),
      [],
      { name: ENGINE, exports: 'named', footer: 'globalThis.zemWaiting && globalThis.zemWaiting();' },
      minify,
    ),
    [`${version}/zem.max.js`]: bundle(
      'entry:game',
      join(home, 'zem.max.js'),
      [virtual('entry:game', gameEntry), readGlobals((path) => !isEngine(path))],
      // Whichever of the two scripts comes first, the game begins once the engine is there.
      {
        banner: `(function zemGame() {\nif (!globalThis.${ENGINE}) return void (globalThis.zemWaiting = zemGame);`,
        footer: '})();',
      },
      minify,
    ),
  };
  for (const module of modules) {
    const folder = join(src, 'modules', module);
    const entry = join(folder, readdirSync(folder).find((file) => /Module\.ts$/.test(file))!);
    scripts[`${version}/modules/${module}.js`] = bundle(
      entry,
      join(home, 'modules', `${module}.js`),
      [readGlobals((path) => !isEngine(path) && !isShared(path))],
      { name: `zemModule_${module}`, exports: 'named' },
      minify,
    );
  }
  for (const page of ['outer', 'frame']) {
    const file = `unversion/${page}.js`;
    scripts[file] = bundle(join(root, 'unversion', `${page}.ts`), join(out, file), [], { exports: 'none' }, minify);
  }

  const sizes: Record<string, number> = {};
  for (const [name, code] of Object.entries(scripts)) sizes[name] = gzipSync(await code).length;

  writeLayouts(layouts, modules, join(home, 'ui'));
  for (const path of files(join(root, 'unversion'))) {
    if (!/\.ts$/.test(path)) cpSync(path, join(fixed, relative(join(root, 'unversion'), path)));
  }
  if (existsSync(join(root, 'public'))) cpSync(join(root, 'public'), out, { recursive: true });
  const result = { version, libversion: version, sizes };
  writeFileSync(join(out, 'build.json'), JSON.stringify({ ...result, digest: sourceDigest() }));
  return result;
}

/** Builds only when something has changed since the last build in that folder. */
export async function buildIfChanged(options: BuildOptions = {}): Promise<BuildResult> {
  const mark = join(options.out ?? join(root, 'dist'), 'build.json');
  if (existsSync(mark)) {
    const last = JSON.parse(readFileSync(mark, 'utf8'));
    if (last.digest === sourceDigest()) return last;
  }
  return build(options);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const started = Date.now();
  const { sizes } = await build({ minify: !process.argv.includes('--plain') });
  for (const [name, size] of Object.entries(sizes)) console.log(`${(size / 1000).toFixed(1).padStart(7)} kB  ${name}`);
  console.log(`built in ${Date.now() - started} ms`);
}
