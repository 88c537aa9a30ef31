// The tests of a run are bundled in one go. What they share lies in a few scripts whose files run when they are imported, and
// run anew for each test file: it has a state of its own, also where one process plays them all and knows the code already.
import { createReadStream, existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Plugin as BundlerPlugin, rolldown } from 'rolldown';
import { viteImportGlobPlugin } from 'rolldown/experimental';
import type { Plugin, ViteDevServer } from 'vite';
import type { Vitest } from 'vitest/node';
import { pathFrom } from './digest.ts';
import { ownAddresses, PACKAGES } from './loadBundled.ts';
import { root } from './setup.mjs';
import { target } from './target.ts';

/** Tests of these folders need no state of the game, and don't wait until it is loaded. */
const WITHOUT_STATE = /^(src\/(engine|core|component\/layout)|world|unversion|tools)\//;
/** Tests that mock modules or load them anew need them one by one. */
const needsModules = (file: string) => /vi\.(mock|doMock|resetModules)\(/.test(readFileSync(file, 'utf8'));

const isTest = (file: string) => file.endsWith('.test.ts');
const nameOf = (file: string) => pathFrom(root, file).replaceAll('/', '_').replace(/\.ts$/, '');
const importsOf = (files: string[]) => files.map((file) => `import ${JSON.stringify(file)};`).join(' ');
const preludeOf = (file: string) => [
  join(root, 'test/setup.ts'),
  ...(WITHOUT_STATE.test(pathFrom(root, file)) ? [] : [join(root, 'src/model/meta/areas.ts')]),
];

const entries: BundlerPlugin = {
  name: 'entries',
  resolveId: { filter: { id: /^entry:/ }, handler: (id) => `\0${id}.js` },
  load: {
    filter: { id: /^\0entry:/ },
    handler(id) {
      const file = id.slice('\0entry:'.length, -'.js'.length);
      return importsOf([...preludeOf(file), file]);
    },
  },
};

/** What the bundler puts around each file, so that it runs with its first import and never again. */
const ONCE = /var __esmMin = [\s\S]*?\n};/;
/** Here it runs again for the next test file. `test/renew.ts` counts them. */
const ONCE_A_TEST = `var __esmMin = (run, ranFor = -1, given, fault) => () => {
	if (ranFor === globalThis.testFile && fault) throw fault[0];
	try {
		return ranFor === globalThis.testFile ? given : (ranFor = globalThis.testFile, fault = null, given = run());
	} catch (e) {
		throw fault = [e], e;
	}
};`;

/** A script that only sets a file going does so when it is loaded, and never again. Here whoever asks for it has it done. */
const START = /^init_\w+\(\);$/gm;
const ASKED = /\bimport\("\.\/[^"]+\.mjs"\)/g;

/** Such a variable would keep its value from the test file before, since nothing is set when its file runs again. */
const WITHOUT_VALUE = /^((?:export )?let (?!.* = ).+);$/gm;

const renewed: BundlerPlugin = {
  name: 'renewed',
  transform: {
    filter: { code: WITHOUT_VALUE },
    handler: (code) => ({ code: code.replace(WITHOUT_VALUE, '$1 = undefined;'), map: null }),
  },
  renderChunk(code, { isDynamicEntry }) {
    let changed = code.replace(ONCE, ONCE_A_TEST).replace(ASKED, '$&.then((script) => (script.startFile?.(), script))');
    const starts = isDynamicEntry ? code.match(START) : null;
    if (starts) changed += `\nexport const startFile = () => { ${starts.join(' ')} };`;
    return changed === code ? null : { code: changed, map: null };
  },
  generateBundle(_, files) {
    const isRenewed = Object.values(files).some((file) => file.type === 'chunk' && file.code.includes(ONCE_A_TEST));
    if (!isRenewed) throw new Error('the bundler runs files in another way now: test files would share their state');
  },
};

/** Whatever imports a package stays out of them: a script's packages are loaded whether its files run or not. */
const SHARED = {
  engine: /^src\/engine\/(?!main|render)/,
  game: /^src\/(?!engine)/,
  world: /^world\/(features|game|server|sheets|operator)\/(?!.*\bart\/)/,
};

/** Gives the names of the scripts. */
async function bundle(tests: string[], inNode: boolean, dir: string): Promise<string[]> {
  const env = Object.fromEntries(Object.entries(process.env).filter(([name]) => name.startsWith('VITE_')));
  const build = await rolldown({
    input: Object.fromEntries(tests.map((file) => [nameOf(file), `entry:${file}`])),
    platform: inNode ? 'node' : 'browser',
    logLevel: 'silent',
    external: PACKAGES,
    resolve: { alias: { '@': join(root, 'src') } },
    tsconfig: false,
    transform: { ...target, define: { 'import.meta.env': JSON.stringify({ DEV: true, ...env }) } },
    plugins: [entries, renewed, inNode && ownAddresses, viteImportGlobPlugin({ root })],
  });
  const groupOf = (id: string) => {
    const file = pathFrom(root, id);
    if (/\.test\.ts|testing\.ts/.test(file)) return null;
    if (file.endsWith('.samples.ts')) return 'samples';
    return Object.entries(SHARED).find(([, paths]) => paths.test(file))?.[0] ?? null;
  };
  const { output } = await build.write({
    dir,
    paths: inNode ? undefined : (name) => packageFile(dir, name),
    keepNames: true,
    strictExecutionOrder: true,
    sourcemap: true,
    sourcemapExcludeSources: true,
    entryFileNames: '[name].mjs',
    chunkFileNames: '[name].shared.mjs',
    codeSplitting: { includeDependenciesRecursively: false, groups: [{ name: groupOf }] },
  });
  await build.close();
  return output.filter(({ type }) => type === 'chunk').map(({ fileName }) => fileName);
}

/** Vite knows where packages lie: a file that only names one goes through its hands, and the scripts import that. */
function packageFile(dir: string, name: string): string {
  const file = `packages/${name.replace(/\W/g, '_')}.js`;
  mkdirSync(join(dir, 'packages'), { recursive: true });
  writeFileSync(join(dir, file), `export * from ${JSON.stringify(name)};`);
  return `./${file}`;
}

/**
 * Hands the scripts to the browser as they lie there: to read megabytes of finished code once more would take longer than
 * most tests. The browser keeps them from one test file to the next.
 */
function serveScripts(server: ViteDevServer, dir: string): void {
  server.middlewares.use(addressOf(dir), (request, response, next) => {
    const file = join(dir, request.url!.split('?')[0]!);
    if (!/^[^/]+\.mjs$/.test(pathFrom(dir, file)) || !existsSync(file)) return next();
    response.writeHead(200, { 'content-type': 'text/javascript', 'cache-control': 'max-age=86400, immutable' });
    createReadStream(file).pipe(response);
  });
}

/** A failed test names lines of our files: Vitest looks for the way back to them among the scripts that Vite has read. */
async function tellMaps(server: ViteDevServer, dir: string, scripts: string[]): Promise<void> {
  const graph = server.environments.client.moduleGraph;
  for (const script of scripts) {
    const known = await graph.ensureEntryFromUrl(`${addressOf(dir)}/${script}`);
    graph.updateModuleTransformResult(known, { code: `//# sourceMappingURL=${script}.map`, map: null });
  }
}

const addressOf = (file: string) => `/${pathFrom(root, file)}`;

/** Gives each test file its prelude, and in a single run takes it from the bundle. A run that watches files bundles none. */
export function bundledTests(project: 'node' | 'browser'): Plugin {
  const dir = join(root, `.cache/bundled/${project}-${process.pid}`);
  const isOwn = (file: string) => file.includes('.browser.') === (project === 'browser');
  let vitest: Vitest;
  let server: ViteDevServer | undefined;
  let made: Promise<void> | undefined;
  const isBundled = (file: string) => !vitest.config.watch && !needsModules(file);
  const make = async () => {
    const tests = vitest.state.getPaths().filter(isOwn).filter(isBundled);
    const scripts = await bundle(tests, project === 'node', dir);
    if (server) await tellMaps(server, dir, scripts);
  };
  const clear = () => rmSync(dir, { recursive: true, force: true });
  // A killed run of the same number may have left its own.
  clear();
  process.once('exit', clear);
  return {
    name: 'bundled-tests',
    enforce: 'pre',
    // Vite would read ahead what it never hands out.
    config: () => ({ server: { preTransformRequests: false } }),
    configureVitest(context) {
      vitest = context.vitest;
      context.project.provide('builds', join(dir, 'builds'));
      // Only what is bundled runs anew in a page that plays many files.
      if (project === 'browser' && vitest.config.watch) context.project.config.isolate = true;
    },
    configureServer(own) {
      if (project !== 'browser') return;
      server = own;
      serveScripts(own, dir);
    },
    async load(id) {
      const file = id.split('?')[0]!;
      if (!isTest(file)) return null;
      if (!isBundled(file)) return importsOf(preludeOf(file)) + readFileSync(file, 'utf8');
      made ??= make();
      await made;
      return importsOf([join(dir, `${nameOf(file)}.mjs`)]);
    },
  };
}
