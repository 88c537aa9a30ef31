import { readFileSync } from 'node:fs';
import type { Method } from './Calls';
import { isOfGame, type Protocol } from './read';
import type { Field } from './Types';
import type { Line, Transcripts } from './transcript';

/** The codes by areas of the game: those that send them. One that the world never sends stands with the code before it. */
function codesByArea({ codes, senders, common }: Protocol): Map<string, Field[]> {
  const areas = new Map<string, Field[]>();
  let last = 'account';
  for (const field of codes) {
    const code = Number(field.name);
    if (common.has(code)) continue;
    const own = senders.get(code) ?? [];
    const countOf = (area: string) => own.filter((one) => one === area).length;
    last = [...own].sort((a, b) => countOf(b) - countOf(a))[0] ?? last;
    areas.set(last, [...(areas.get(last) ?? []), field]);
  }
  return areas;
}

/** The nearest number behind one of an area's codes that no other has. */
function freeCode(codes: readonly Field[], all: readonly Field[]): number {
  const taken = new Set(all.map(({ name }) => Number(name)));
  for (let step = 1; ; step++) {
    const free = codes.map(({ name }) => Number(name) + step).find((code) => isOfGame(code) && !taken.has(code));
    if (free) return free;
  }
}

const THOUSAND = 1000;

/** Where an area that is yet to come has room: the first thousand in which no code lies. */
function freeThousand(codes: readonly Field[]): number {
  const taken = new Set(codes.map(({ name }) => Math.floor(Number(name) / THOUSAND)));
  let thousand = 1;
  while (taken.has(thousand)) thousand++;
  return thousand * THOUSAND;
}

const plain = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
const note = (text: string) => (text ? ` <span class="note">${plain(text)}</span>` : '');

/** Fills the page with the protocol, by areas of the game, each name linked to what it means. */
export function writePage(protocol: Protocol, { login, calls }: Transcripts): string {
  const { codes, files, answers, common, types } = protocol;
  const linked = (type: string) =>
    plain(type).replace(/\b[A-Z]\w+/g, (name) => (types.shapes.has(name) ? `<a href="#${name}">${name}</a>` : name));
  const codeLine = ({ name, type, comment }: Field) =>
    `<div id="${name}"><b>${name}</b> ${type === 'null' ? '' : linked(type)}${note(comment)}</div>`;
  const linksTo = (sign: string, list: number[]) => {
    const links = list.filter(isOfGame).map((code) => `<a href="#${code}">${code}</a>`);
    return links.length ? ` ${sign} ${links.join(' ')}` : '';
  };
  const methodLine = (object: string, method: Method) => {
    const ends = answers.get(method)!;
    const others = method.codes.filter((code) => !ends.includes(code) && !common.has(code));
    return `<div>${object}.<b>${method.name}</b>(${linked(method.args.join(', '))})${linksTo('→', ends)}${linksTo('·', others)}${note(method.comment)}</div>`;
  };
  const fieldLine = ({ name, optional, type, comment }: Field) =>
    `<div>${name}${optional ? '?' : ''}: ${linked(type)}${note(comment)}</div>`;

  const frameLine = ({ code, text }: Line) => {
    const comment = codes.find(({ name }) => Number(name) === code)?.comment ?? '';
    return `<div${code ? '' : ' class="sent"'}>${code ? '←' : '→'} ${plain(text)}${note(comment)}</div>`;
  };

  const sent = codesByArea(protocol);
  const areas = [...new Set([...files.map(({ area }) => area), ...sent.keys()])].sort();
  const parts: Record<string, string[]> = {
    areas: areas.map((area) => `<a href="#${area}">${area}</a><br>`),
    newArea: [`${freeThousand(codes)}`],
    login: login.map(frameLine),
    examples: calls.map(frameLine),
    common: codes.filter(({ name }) => common.has(Number(name))).map(codeLine),
    calls: areas.flatMap((area) => [
      `<h2 id="${area}">${area}</h2>\n<div class="calls">`,
      ...files.flatMap((file) => (file.area === area ? file.methods.map((one) => methodLine(file.object, one)) : [])),
      '</div>\n<div class="codes">',
      ...(sent.get(area) ?? []).map(codeLine),
      ...(sent.has(area) ? [`<div>${note(`the next free code: ${freeCode(sent.get(area)!, codes)}`)}</div>`] : []),
      '</div>',
    ]),
    records: types.shapesOf(codes).map(([name, { comment, fields }]) => {
      return `<h3 id="${name}">${name}</h3>${note(comment)}\n<div class="record">${fields.map(fieldLine).join('\n')}</div>`;
    }),
  };
  const page = readFileSync(new URL('page.html', import.meta.url), 'utf8');
  return page.replace(/{{(\w+)}}/g, (_, part) => parts[part]!.join('\n'));
}
