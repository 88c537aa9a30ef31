// Puts the pieces that the bundler has cut into the files that a phone loads.
//
// A piece is code that the same screens need; it runs once, when the first of them asks for it. So a file can hold pieces
// that somebody else needs, and no class exists twice.

/** A feature's script, and the file that brings it before play. All others come when they are first opened. */
const START: [script: RegExp, file: string][] = [
  [/^login\//, 'login'],
  [/^common\/(main|surface|dialogue|name)$/, 'common'],
  [/^pve\/(scene|drama)$/, 'pve'],
];

/** The file that the start page loads. */
export const GAME = 'game';
/** Follows the first scene: the services that it does without, and what only they need. */
export const REST = 'rest';
export const FILES_BEFORE_PLAY = START.map(([, file]) => file);
export const isBeforePlay = (script: string) => START.some(([isMeant]) => isMeant.test(script));

export interface Piece {
  name: string;
  imports: string[];
  /** Its source files, from `src` on. */
  sources: string[];
  /** The length of its code. */
  size: number;
}

/** The piece with all that it needs. */
export function withImports<P extends Piece>(first: P, pieces: Map<string, P>): Set<P> {
  const found = new Set([first]);
  for (const piece of found) for (const name of piece.imports) if (pieces.has(name)) found.add(pieces.get(name)!);
  return found;
}

/** The file of each piece. `needs`: the pieces of each feature's script. */
export function pack<P extends Piece>(game: Set<P>, needs: Map<string, Set<P>>): Map<P, string> {
  const fileOf = new Map<P, string>([...game].map((piece) => [piece, GAME]));
  const claim = (pieces: Iterable<P>, file: (piece: P) => string) => {
    for (const piece of pieces) if (!fileOf.has(piece)) fileOf.set(piece, file(piece));
  };
  for (const [isMeant, file] of START) {
    for (const [script, pieces] of needs) if (isMeant.test(script)) claim(pieces, () => file);
  }
  claim(needs.get(REST) ?? [], () => REST);
  const users = (piece: P) => [...needs].filter(([, pieces]) => pieces.has(piece)).map(([script]) => script);
  for (const [script, pieces] of needs) {
    claim(pieces, (piece) => {
      const scripts = users(piece);
      return scripts.length > 1 ? `shared/${sharedFile(piece, scripts)}` : script;
    });
  }
  return fileOf;
}

/** From here on a shared piece is worth a request of its own. */
const HEAVY = 9_000;

/** What several features share goes by the folder it comes from: few requests, and little that isn't used. */
function sharedFile({ name, sources, size }: Piece, scripts: string[]): string {
  if (size > HEAVY) return name;
  const folder = sources.at(-1)?.match(/^(?:component\/(\w+)|modules\/(\w+\/\w+))\//);
  if (folder) return (folder[1] ?? folder[2]).replace('/', '-');
  const [module, ...others] = new Set(scripts.map((script) => script.split('/')[0]));
  return others.length ? 'common' : module;
}
