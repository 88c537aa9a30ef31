import { readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { SourceFile } from 'typescript/ast';
import * as is from 'typescript/ast/is';
import { API, type Program } from 'typescript/sync';
import { remoteFiles } from '../../world/server';
import { root } from '../setup.mjs';
import { Calls, type Method } from './Calls';
import { Handlers } from './Handlers';
import { Sent } from './Sent';
import { type Field, Types } from './Types';

/** Up to here codes belong to the connection, and answer no call. */
const LAST_OF_CONNECTION = 12;

/** What more remote objects than these send is no answer: it tells of a change that many calls make. */
const MOST_SENDERS = 12;

/** Parts of the features that work when a player has done or gained something, whatever call has led to it. */
const FOLLOWERS = ['deeds', 'valueItems.add', 'arrivals', 'recruited', 'levelUp', 'warriorsChanged'];

/** The operators' tools, which a real server keeps from its players. */
const TOOLS = 'magicCodeRO';

export interface RemoteFile {
  area: string;
  object: string;
  methods: Method[];
}

export interface Protocol {
  codes: Field[];
  files: RemoteFile[];
  /** What ends each call: one of these, as the case may be. */
  answers: Map<Method, number[]>;
  /** Calls for whose end the client waits, though no answer tells it. */
  endless: string[];
  /** By each code, the areas whose files send it. */
  senders: Map<number, string[]>;
  /** Codes that tell of a change, whatever call has made it. */
  common: Set<number>;
  types: Types;
}

/** Of the screens only those are read that ask for something. */
const ASKS = /\b(rpc\w*|onRpc|holdButton)\(/;

const sourcesOf = (program: Program, pattern: RegExp, content = /^/) =>
  program
    .getSourceFileNames()
    .filter((path) => pattern.test(path) && !/\.(test|samples)\.ts$/.test(path))
    .filter((path) => content.test(readFileSync(path, 'utf8')))
    .sort()
    .map((path) => program.getSourceFile(path)!);

const areaOf = ({ fileName }: SourceFile) => /\/features\/(\w+)/.exec(fileName)![1]!;

/** The game server's protocol, as the types of the client and the world's own server have it. */
export function readProtocol(): Protocol {
  const api = new API({ cwd: root });
  const [project] = api.createSnapshot({ openProjects: [join(root, 'tsconfig.json')] }).getProjects();
  const { checker, program } = project!;
  const [owner] = sourcesOf(program, /\/src\/core\/mvc\/types\.ts$/);
  const declared = owner!.statements.filter(is.isInterfaceDeclaration).find(({ name }) => name.text === 'Answers')!;
  const payloads = checker
    .getPropertiesOfType(checker.getDeclaredTypeOfSymbol(checker.getSymbolOfDeclaration(declared)))
    .filter(({ declarations }) => !declarations[0]?.path.includes('/modules/debug/'));
  const remotes = sourcesOf(program, /\/world\/features\/.*RO(\.\w+)*\.ts$/).filter(
    ({ fileName }) => !fileName.includes(TOOLS),
  );
  const sent = new Sent(
    checker,
    new Map(payloads.map((one) => [one.name, checker.getTypeOfSymbol(one)])),
    sourcesOf(program, /\/world\/(game|features)\/(?!.*\/art\/)/),
    remotes,
  );
  const types = new Types(checker, sent);
  const codes = payloads
    .flatMap((symbol) => types.fieldOf(symbol) ?? [])
    .sort((a, b) => Number(a.name) - Number(b.name));

  const handlers = new Handlers(checker);
  const calls = new Calls(checker, types, new Set(codes.map(({ name }) => Number(name))), handlers);
  for (const source of [
    ...sourcesOf(program, /\/src\/model\/service\//),
    ...sourcesOf(program, /\/src\/modules\//, ASKS),
  ]) {
    calls.learnNames(source);
    handlers.learn(source);
  }
  for (const source of remotes) calls.learnParts(source);
  const files = remotes.map((source) => {
    const { methods, entrance } = remoteFiles[source.fileName.replace(/.*\/features\//, '')]!;
    return {
      area: areaOf(source),
      object: basename(source.fileName).split('.')[0]!,
      methods: calls.methodsOf(source, Object.keys({ ...methods, ...entrance })),
    };
  });
  const senders = new Map<number, string[]>();
  const deeds = FOLLOWERS.flatMap((part) => calls.codesOfPart(part));
  for (const source of sourcesOf(program, /\/world\/features\/(?!.*\/(art|sheets)\/)/)) {
    deeds.push(...calls.codesForDeeds(source));
    for (const code of calls.codesIn(source)) senders.set(code, [...(senders.get(code) ?? []), areaOf(source)]);
  }
  const ground = sourcesOf(program, /\/world\/game\//).flatMap((source) => calls.codesIn(source));
  const common = new Set([...ground, ...deeds, ...sentByMany(files)].filter(isOfGame));
  const answers = new Map(
    files.flatMap(({ methods }) => methods.map((method) => [method, calls.answersTo(method, common)])),
  );
  const endless = files.flatMap(({ object, methods }) =>
    methods.flatMap((method) => {
      const call = `${object}.${method.name}`;
      return handlers.waiting.has(call) && !calls.endsOf(method).length ? call : [];
    }),
  );
  api.close();
  return { codes, files, answers, endless, senders, common, types };
}

export const isOfGame = (code: number) => code > LAST_OF_CONNECTION;

function sentByMany(files: RemoteFile[]): number[] {
  const senders = new Map<number, Set<string>>();
  for (const { object, methods } of files) {
    for (const code of methods.flatMap(({ codes, reached }) => [...codes, ...reached.map(([code]) => code)])) {
      senders.set(code, (senders.get(code) ?? new Set()).add(object));
    }
  }
  return [...senders].flatMap(([code, { size }]) => (size > MOST_SENDERS ? code : []));
}
