// Makes the game script and the features' scripts from one run of the bundler, so that each holds only what is used.
//
// All are classic scripts, since a package's own files are no modules to a web view. A file leaves its pieces in
// `zemPieces`, and `zemRun` runs them. The piece `rest` runs when anything of it is first used, though others import it.
import { createHash } from 'node:crypto';
import { basename, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { type InputOptions, type OutputChunk, type Plugin, rolldown } from 'rolldown';
import { viteImportGlobPlugin } from 'rolldown/experimental';
import type { ScriptFiles } from '../src/scripts';
import { pathFrom } from './digest';
import { type Layouts, SHARED } from './layouts';
import { FILES_BEFORE_PLAY, GAME, isBeforePlay, type Piece, pack, REST, withImports } from './pack';
import { readTables, type Table } from './tables';

const root = fileURLToPath(new URL('..', import.meta.url));
const src = join(root, 'src');

/** The global that the engine script leaves its exports in. */
export const ENGINE = 'zemEngine';

const ENTRY = '\0game';
const REST_ENTRY = join(src, 'rest.ts');
/** Never shipped: it only tells the bundler that the tables come later than the game. */
const LATER = '\0later';

/** Whichever of the two scripts comes first, the game begins once the engine is there. */
const OPENING = `(function zemGame() {
if (!globalThis.${ENGINE}) return void (globalThis.zemWaiting = zemGame);
var made = { engine: ${ENGINE} };
globalThis.zemPieces = {};
function make(name) {
  if (!made[name]) {
    if (!zemPieces[name]) zemBring(name);
    var piece = zemPieces[name];
    if (!piece) throw Error('no script has brought ' + name);
    piece(made[name] = {}, zemRequire);
  }
  return made[name];
}
var rest = new Proxy({}, { get: function (_, name) { return make('${REST}')[name]; } });
globalThis.zemRun = make;
globalThis.zemRequire = function (path) {
  var name = path.replace('./', '');
  return name === '${REST}' ? rest : make(name);
};
`;

/**
 * Browsers that know this line compile all of a script beside the game while it comes. Without it each function is compiled when
 * it is first called, which is up to a fifth of a screen's first opening. What comes before play should run as soon as it can.
 */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

interface Chunk extends Piece {
  output: OutputChunk;
}

export interface Scripts {
  /** By the file's name: `GAME`, or its path below `modules/`. */
  files: Map<string, { code: string; map: object }>;
  /** What each feature's script needs. */
  needs: Record<string, ScriptFiles>;
  /** The source files of all that is in them. */
  modules: string[];
}

export async function makeScripts(
  options: InputOptions,
  layouts: Layouts,
  minify: boolean,
  exposed: string[],
): Promise<Scripts> {
  const tables = readTables();
  const chunks = await cut(options, gameEntry(exposed), tables, minify);
  const rest = chunks.find(({ name }) => name === REST)!;
  const pieces = new Map(chunks.filter((chunk) => chunk !== rest).map((chunk) => [chunk.name, chunk]));
  const entryOf = (id: string) => chunks.find(({ output }) => output.moduleIds.includes(id))!;
  const game = entryOf(ENTRY);
  const piecesOf = new Map(tables.map(({ script, file }) => [script, withImports(entryOf(file), pieces)]));
  const fileOf = pack(withImports(game, pieces), piecesOf.set(REST, withImports(rest, pieces)));

  // Layouts lie beside the code of their views.
  const layoutsOf = ({ sources }: Chunk) =>
    sources.flatMap((source) => {
      const module = source.match(/^modules\/(\w+)/)?.[1] ?? SHARED;
      const name = basename(source, '.ts');
      return layouts[module]?.[name] ? [[name, layouts[module][name]]] : [];
    });

  const needs: Scripts['needs'] = { [REST]: { entry: REST, files: [REST] } };
  for (const { script, file } of tables) {
    const files = [...piecesOf.get(script)!].map((chunk) => fileOf.get(chunk)!).filter((name) => name !== GAME);
    if (!isBeforePlay(script)) files.push(REST);
    needs[script] = { entry: entryOf(file).name, files: [...new Set(files)] };
  }
  const scriptOf = Object.fromEntries(tables.flatMap(({ script, keys }) => keys.map((key) => [key, script])));

  const files: Scripts['files'] = new Map();
  // The game's script knows the digests of those before play and of `rest`, which knows all others: the start stays light.
  const early = [...FILES_BEFORE_PLAY, REST];
  const others = [...new Set(fileOf.values())].filter((name) => name !== GAME && !early.includes(name));
  let digests: Record<string, string> = {};
  for (const name of [...others, REST, ...FILES_BEFORE_PLAY, GAME]) {
    const text = new ScriptText([GAME, ...FILES_BEFORE_PLAY].includes(name) ? '' : COMPILE_AHEAD);
    if (name === GAME) text.code = `${OPENING}globalThis.zemIndex = ${JSON.stringify({ scriptOf, needs, digests })};\n`;
    if (name === REST) {
      text.code += `Object.assign(zemIndex.digests, ${JSON.stringify(digests)});\n`;
      digests = {};
    }
    for (const chunk of chunks.filter((one) => fileOf.get(one) === name)) {
      text.addPiece(chunk, Object.fromEntries(layoutsOf(chunk)));
    }
    if (name === GAME) text.code += `zemRun(${JSON.stringify(game.name)});\n})();\n`;
    else {
      if (!minify) text.code += mapLine(name);
      digests[name] = `sha256-${createHash('sha256').update(text.code).digest('base64')}`;
    }
    files.set(name, { code: text.code, map: { version: 3, sections: text.sections } });
  }
  return { files, needs, modules: chunks.flatMap(({ output }) => output.moduleIds) };
}

/** Where browsers find the script's source. */
export const mapLine = (name: string) => `//# sourceMappingURL=${basename(name)}.js.map\n`;

class ScriptText {
  readonly sections: object[] = [];

  constructor(public code: string) {}

  addPiece({ name, output }: Chunk, layouts: object): void {
    const own = Object.keys(layouts).length ? `${ENGINE}.addLayouts(${JSON.stringify(layouts)});` : '';
    // The brackets have browsers compile the piece while it downloads, and not on the game's time when it runs.
    this.code += `zemPieces[${JSON.stringify(name)}] = (function (exports, require) { 'use strict'; ${own}\n`;
    if (output.map)
      this.sections.push({ offset: { line: this.code.split('\n').length - 1, column: 0 }, map: output.map });
    this.code += `${output.code}\n});\n`;
  }
}

const later = (id: string) => `() => import(${JSON.stringify(id)})`;

const gameEntry = (exposed: string[]) => `
  import '@/main';
  ${exposed.map((file, i) => `import * as m${i} from '@/${file}';`).join('')}
  globalThis.zemShared = { ${exposed.map((file, i) => `'${file}': m${i}`)} };
  globalThis.zemLater = ${later(LATER)};`;

const SERVICES = join(src, 'model/service/services.ts');
const START_SERVICES = join(src, 'model/service/startServices.ts');

type Imports = (id: string) => readonly string[];

/** All that these need, without what lies behind the cut. */
function reach(from: string[], importsOf: Imports, cut = new Set<string>()): Set<string> {
  const found = new Set(from);
  for (const id of found) for (const next of importsOf(id)) if (!cut.has(next)) found.add(next);
  return found;
}

/** The services that the start doesn't make, and what only they need. */
function restOf(tables: Table[], importsOf: Imports): Set<string> {
  const atStart = importsOf(START_SERVICES);
  const services = new Set(importsOf(SERVICES).filter((id) => !atStart.includes(id)));
  const early = tables.filter(({ script }) => isBeforePlay(script)).map(({ file }) => file);
  const start = reach([ENTRY, ...early], importsOf, services);
  return new Set([...reach([REST_ENTRY], importsOf)].filter((id) => !start.has(id)));
}

async function cut(options: InputOptions, entry: string, tables: Table[], minify: boolean): Promise<Chunk[]> {
  const entries: Record<string, string> = {
    [ENTRY]: entry,
    [LATER]: `export default [${[REST_ENTRY, ...tables.map(({ file }) => file)].map(later).join(', ')}];`,
  };
  let rest: Set<string> | undefined;
  const plugin: Plugin = {
    name: 'game',
    resolveId: {
      filter: { id: /^\0(game|later)$|^@\/engine$/ },
      handler: (id) => (id in entries ? id : { id: 'engine', external: true }),
    },
    load: { filter: { id: /^\0(game|later)$/ }, handler: (id) => entries[id] },
  };
  const build = await rolldown({
    ...options,
    input: ENTRY,
    plugins: [plugin, viteImportGlobPlugin({ root })],
    preserveEntrySignatures: false,
    // Else the list in `component/index.ts` would bring every component to whoever takes one.
    treeshake: { moduleSideEffects: [{ test: /[\\/]src[\\/]component[\\/]/, sideEffects: false }] },
  });
  const { output } = await build.generate({
    format: 'cjs',
    minify,
    // Names of classes tell screens apart at run time, so they must survive.
    keepNames: true,
    minifyInternalExports: minify,
    sourcemap: minify ? false : 'hidden',
    entryFileNames: GAME,
    chunkFileNames: '[name]',
    codeSplitting: {
      includeDependenciesRecursively: false,
      groups: [
        {
          debugName: REST,
          name(id, graph) {
            rest ??= restOf(tables, (one) => graph.getModuleInfo(one)?.importedIds ?? []);
            return rest.has(id) ? REST : null;
          },
        },
      ],
    },
  });
  await build.close();
  return output
    .filter((chunk) => chunk.type === 'chunk')
    .map((chunk) => ({
      name: chunk.fileName,
      imports: chunk.imports,
      sources: chunk.moduleIds.filter((id) => id.startsWith(src)).map((id) => pathFrom(src, id)),
      size: chunk.code.length,
      output: chunk,
    }));
}
