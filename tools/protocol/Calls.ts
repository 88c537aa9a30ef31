import type { CallExpression, NewExpression, Node, ObjectLiteralExpression, SourceFile } from 'typescript/ast';
import * as is from 'typescript/ast/is';
import { type Checker, type Symbol as Name, SignatureKind } from 'typescript/sync';
import type { Handlers } from './Handlers';
import { callsIn, declarationOf, exportOf, isRun, leavesOf, literalsOf, meaningOf, nameOf, partOf } from './nodes';
import type { Types } from './Types';

/** A code, and how many functions lie between it and the method. */
type Reached = [code: number, steps: number];

export interface Method {
  name: string;
  args: string[];
  /** What it may send back. */
  codes: number[];
  /** All that it leads to, mostly a change elsewhere. */
  reached: Reached[];
  /** What the types don't say. */
  comment: string;
}

/** Whoever sends something names its code first, or behind those who hear it. */
const SENDERS = /^(push|send|refuse|tell\w*)$/;

/** What a method sends through more functions than that, it sends only by the way. */
const NEAR = 3;

/** So much farther away is what somebody else is told. */
const TO_OTHERS = 100;

/** A fight that opens answers whatever has led to it, its actions what it waits for, and its end whatever comes too late. */
const [FIGHT_OPENED, FIGHT_GOES_ON, FIGHT_OVER] = [1108, 1101, 1107] as const;

/** In the comment of a method: the features answer it, too, each with this part of its own. */
const PARTS = /\s*\(`Remote\.([\w.]+)`\)/g;

/** What an activity hears of its own calendar. All else that it hears of is what players do. */
const MOMENTS = /^(start|stage|moved|stop|join|login|leave)$/;

const inFeatures = (node: Node) => node.getSourceFile().fileName.includes('/world/features/');

/** What stands in a table, each with its name; `[KEY]` for one that is worked out. */
const membersOf = (table: ObjectLiteralExpression): [name: string, value: Node][] =>
  table.properties.map((one) => {
    if (is.isSpreadAssignment(one)) return ['[…]', one.expression];
    return [one.name.getText(), is.isPropertyAssignment(one) ? one.initializer : one];
  });

/** `send.round` of `this.rules.send.round`. */
const endOf = (node: Node) => /\w+\.\w+$/.exec(node.getText())?.[0] ?? '';

/** `world.online.find(…)?.push(KICKED, null)`: where the caller is at hand, whoever is looked up is somebody else. */
function isToOther({ expression, parent }: CallExpression): boolean {
  if (!is.isPropertyAccessExpression(expression) || !is.isCallExpression(expression.expression)) return false;
  if (nameOf(expression.expression).getText() !== 'find') return false;
  let run = parent;
  while (run && !isRun(run)) run = run.parent;
  return !!run && run.parameters.some((one) => /^player\b/.test(one.getText()));
}

type Maker = CallExpression | NewExpression;

const isMaker = (node: Node): node is Maker => is.isCallExpression(node) || is.isNewExpression(node);

/** Those that are wanted, or all when none is. */
const preferred = <T>(all: T[], isWanted: (one: T) => boolean): T[] => {
  const wanted = all.filter(isWanted);
  return wanted.length ? wanted : all;
};

function nearOnes(reached: Reached[]): number[] {
  const far = Math.max(NEAR, Math.min(...reached.map(([, steps]) => steps)));
  return reached.flatMap(([code, steps]) => (steps % TO_OTHERS <= far || code === FIGHT_OVER ? code : []));
}

/** Whoever was told another code of the same choice doesn't send this one. */
const isOthers = (choice: Map<number, string | number>, code: number, told: Set<string | number>) =>
  choice.has(code) && !told.has(choice.get(code)!) && [...choice.values()].some((name) => told.has(name));

/** Reads from the world's server what each remote method takes and what it sends back. */
export class Calls {
  private sent = new Map<Node, Map<number, number>>();
  /** Codes that tell why a call came to nothing. */
  private readonly refusals = new Set<number>([FIGHT_OVER]);
  /** What the rules say that several remote objects share, each with its own: `send.round`, `codes.helps`. */
  private rules = new Map<string, Node>();
  /** What a fight was for, by the constant of its kind. */
  private readonly results = new Map<Node, Node>();
  /** By the name of a part, what the features have there. */
  private readonly parts = new Map<string, Node[]>();
  /** Codes between which whoever makes a method chooses, each with what he names it by. */
  private readonly choices: Map<number, string | number>[] = [];
  /** How the client names the arguments of a method. */
  private readonly hints = new Map<string, string[]>();

  constructor(
    private readonly checker: Checker,
    private readonly types: Types,
    private readonly codes: Set<number>,
    private readonly handlers: Handlers,
  ) {}

  /** Takes the names that a file of the client gives to what it sends. */
  learnNames(source: SourceFile): void {
    for (const call of callsIn(source)) {
      const [, method, list] = call.arguments;
      if (!/^rpc/.test(nameOf(call).getText()) || !method || !is.isStringLiteral(method)) continue;
      if (!list || !is.isArrayLiteralExpression(list)) continue;
      const names = list.elements.map((one) => /(?!true$|false$|null$)\b([a-z]\w*)$/i.exec(one.getText())?.[1] ?? '');
      this.hints.set(method.text, names);
    }
  }

  /** Takes the parts of a file that answer the calls of other features. */
  learnParts(source: SourceFile): void {
    const parts = exportOf(source);
    if (parts && is.isObjectLiteralExpression(parts)) {
      for (const [name, part] of membersOf(parts)) {
        this.learnPart(name, part);
        if (name === 'fights') this.learnFights(part);
      }
    }
  }

  private learnFights(part: Node): void {
    const table = this.named(part);
    if (!table || !is.isObjectLiteralExpression(table)) return;
    for (const { name, initializer } of table.properties.filter(is.isPropertyAssignment)) {
      const kind = is.isComputedPropertyName(name) && this.declarationOf(name.expression);
      const rules = kind && this.named(initializer);
      if (!rules || !is.isObjectLiteralExpression(rules)) continue;
      for (const [key, value] of membersOf(rules)) if (key === 'result') this.results.set(kind, value);
    }
  }

  /** A function, or a table with functions, or with records of them: then each kind has a name, `fights.result`. */
  private learnPart(name: string, part: Node): void {
    const value = this.named(part);
    if (!value) return;
    if (!is.isObjectLiteralExpression(value)) this.parts.set(name, [...(this.parts.get(name) ?? []), value]);
    else for (const [key, one] of membersOf(value)) this.learnPart(/^[a-z]/i.test(key) ? `${name}.${key}` : name, one);
  }

  /** The methods of a file with a remote object, by the names that they have when they run. */
  methodsOf(source: SourceFile, names: string[]): Method[] {
    const { sent } = this;
    this.rules = this.rulesOf(source);
    if (this.rules.size) this.sent = new Map();
    const symbols = ['methods', 'entrance'].flatMap((part) => {
      const table = partOf(this.checker, source, part);
      return table ? this.checker.getPropertiesOfType(table) : [];
    });
    const makers = this.makersOf(source);
    const methods = names.map((name) => {
      const symbol = symbols.find((one) => one.name === name);
      const value = symbol ? this.meaningOf(symbol) : this.methodNamedByRules(source, name);
      if (!value) throw new Error(`${source.fileName} has no ${name} that can be read`);
      const comment = symbol ? this.checker.getDocumentationCommentOfSymbol(symbol) : '';
      const told = this.toldTo(symbol, makers);
      const isOwn = (code: number) => !this.choices.some((one) => isOthers(one, code, told));
      const reached = [...this.codesOf(value)].filter(([code]) => isOwn(code));
      const more = [...comment.matchAll(PARTS)].flatMap(([, part]) => this.codesOfPart(part!));
      return {
        name,
        args: this.argsOf(name, value),
        codes: [...new Set([...nearOnes(reached), ...more])].sort((a, b) => a - b),
        reached,
        comment: comment.replace(PARTS, '').replace(/\s+/g, ' '),
      };
    });
    this.sent = sent;
    this.rules = new Map();
    return methods;
  }

  /** What a file gives to the rules that it shares with others. */
  private rulesOf(source: SourceFile): Map<string, Node> {
    const rules = new Map<string, Node>();
    const learn = (node: Node | null, parent: string): void => {
      const table = node && is.isAsExpression(node) ? node.expression : node;
      if (!table || !is.isObjectLiteralExpression(table)) return;
      for (const [name, value] of membersOf(table)) {
        rules.set(`${parent}.${name}`, value);
        learn(value, name);
      }
    };
    for (const maker of this.makersOf(source)) {
      for (const arg of maker.arguments ?? []) learn(this.named(arg), 'rules');
    }
    return rules;
  }

  /** The calls that make the methods of a file, where it shares them with others. */
  private makersOf(source: SourceFile): Maker[] {
    const made = exportOf(source);
    const parts = made && is.isObjectLiteralExpression(made) ? made.properties.filter(is.isPropertyAssignment) : [];
    const table = parts.find(({ name }) => name.getText() === 'methods')?.initializer;
    const spread = table && is.isObjectLiteralExpression(table) ? table.properties.filter(is.isSpreadAssignment) : [];
    const tables = [table, ...spread.map(({ expression }) => expression)];
    const owners = tables.map((one) => one && is.isPropertyAccessExpression(one) && this.named(one.expression));
    return [made, ...owners].filter((one): one is Maker => !!one && isMaker(one));
  }

  /** What makes a method is told its codes, or their names: `raising('star')`, `milestone(3001, [46202, 46206]).claim`. */
  private toldTo(symbol: Name | undefined, makers: Maker[]): Set<string | number> {
    const value = (symbol?.valueDeclaration?.resolve() as { initializer?: Node } | undefined)?.initializer;
    const own = value && (is.isPropertyAccessExpression(value) ? this.named(value.expression) : value);
    const all = own && isMaker(own) && nameOf(own).getText() !== 'takes' ? [...makers, own] : makers;
    const told = all.flatMap((maker) => maker.arguments ?? []).flatMap((arg) => [...leavesOf(this.named(arg) ?? arg)]);
    return new Set(literalsOf(this.checker, told));
  }

  /** Shared rules name their methods as they are told: `[methods.wish]: …`. */
  private methodNamedByRules(source: SourceFile, name: string): Node | null {
    const made = exportOf(source);
    const maker = made && is.isCallExpression(made) ? this.named(made.expression) : null;
    const search = (node: Node): Node | undefined => {
      if (is.isPropertyAssignment(node) && is.isComputedPropertyName(node.name)) {
        const known = this.rules.get(endOf(node.name.expression));
        if (known && is.isStringLiteral(known) && known.text === name) return node.initializer;
      }
      return node.forEachChild(search);
    };
    return (maker && search(maker)) ?? null;
  }

  /** What an expression stands for, if it is a name. */
  private named(node: Node): Node | null {
    if (is.isShorthandPropertyAssignment(node)) {
      return this.meaningOf(this.checker.getShorthandAssignmentValueSymbol(node));
    }
    return is.isIdentifier(node) ? this.meaningOf(this.checker.getSymbolAtLocation(node)) : node;
  }

  /** What the features send from a part that each of them may have, `fights.result`. */
  codesOfPart(name: string): number[] {
    // A whole record may come out of a function.
    const isPart = (one: string) => `${one}.`.startsWith(`${name}.`) || name.startsWith(`${one}.`);
    const values = [...this.parts].flatMap(([one, own]) => (isPart(one) ? own : []));
    if (!values.length) throw new Error(`No feature has ${name}`);
    return values.flatMap((value) => nearOnes([...this.codesOf(value)]));
  }

  /** What a file's activities send because a player has done something elsewhere. */
  codesForDeeds(source: SourceFile): number[] {
    return [...callsIn(source)]
      .filter((call) => nameOf(call).getText() === 'on')
      .flatMap((call) => call.arguments.filter(is.isObjectLiteralExpression))
      .flatMap((table) => this.checker.getPropertiesOfType(this.checker.getTypeAtLocation(table)))
      .flatMap((symbol) => (MOMENTS.test(symbol.name) ? [] : (this.meaningOf(symbol) ?? [])))
      .flatMap((value) => nearOnes([...this.codesOf(value)]));
  }

  private declarationOf(name: Node): Node | undefined {
    return is.isIdentifier(name) ? declarationOf(this.checker, this.checker.getSymbolAtLocation(name)) : undefined;
  }

  private meaningOf(symbol: Name | undefined): Node | null {
    return meaningOf(this.checker, symbol);
  }

  /** The arguments behind the player, from the checks of `takes` or from the function's own signature. */
  private argsOf(method: string, value: Node): string[] {
    const takes = [...callsIn(value)].find((call) => nameOf(call).getText() === 'takes');
    const maker =
      !takes && is.isCallExpression(value) && this.meaningOf(this.checker.getSymbolAtLocation(nameOf(value)));
    if (maker && inFeatures(maker)) return this.argsOf(method, maker);
    const [checks, run] = takes?.arguments ?? [null, value];
    const found = run && is.isIdentifier(run) ? this.meaningOf(this.checker.getSymbolAtLocation(run)) : run;
    const parameters = found && isRun(found) ? found.parameters.slice(1) : [];
    const hints = this.hints.get(method) ?? [];
    const named = (i: number) =>
      [parameters[i] && /^_?([a-z]\w*)/.exec(parameters[i].getText())?.[1], hints[i]].find(Boolean);
    if (!checks || !is.isArrayLiteralExpression(checks)) return parameters.map((_, i) => named(i) ?? 'value');
    return checks.elements.map((check, i) => {
      const [signature] = this.checker.getSignaturesOfType(this.checker.getTypeAtLocation(check), SignatureKind.Call);
      return `${named(i) ?? 'value'}: ${this.types.textOf(signature!.getReturnType())}`;
    });
  }

  /** What a file itself sends, whoever asks it to. */
  codesIn(source: SourceFile): number[] {
    return [...this.codesOf(source)].flatMap(([code, steps]) => (steps ? [] : code));
  }

  /** Codes of a table, as in `RAISED[kind]`, go by their names there. */
  private choiceOf(sender: Node, codes: number[]): Map<number, string | number> {
    const choice = new Map<number, string | number>(codes.map((code) => [code, code]));
    if (!is.isElementAccessExpression(sender)) return choice;
    for (const symbol of this.checker.getPropertiesOfType(this.checker.getTypeAtLocation(sender.expression))) {
      const type = this.checker.getTypeOfSymbol(symbol);
      if (type.isNumberLiteralType() && choice.has(type.value)) choice.set(type.value, symbol.name);
    }
    return choice;
  }

  /** What the client waits for. Where it doesn't say, what the method sends itself; but no change that is `common`. */
  answersTo(method: Method, common: Set<number>): number[] {
    const known = this.endsOf(method);
    if (known.length) return known;
    const good = this.granted(method);
    const own = preferred(good, ([code]) => !common.has(code));
    const nearest = Math.min(...own.map(([, steps]) => steps));
    const actions = own.some(([code]) => code === FIGHT_GOES_ON);
    return own.flatMap(([code, steps]) => ((actions ? code === FIGHT_GOES_ON : steps === nearest) ? code : []));
  }

  /** Those of its codes with which the client says that it has ended. */
  endsOf(method: Method): number[] {
    const ends = this.handlers.endsOf(method.name);
    if (method.codes.includes(FIGHT_OPENED)) ends.push(FIGHT_OPENED);
    return this.granted(method).flatMap(([code]) => (ends.includes(code) ? code : []));
  }

  private granted({ reached }: Method): Reached[] {
    return preferred(reached, ([code, steps]) => !this.refusals.has(code) && steps < TO_OTHERS);
  }

  /** The codes that a function sends, each with the number of functions in between. */
  private codesOf(body: Node): Map<number, number> {
    const known = this.sent.get(body);
    if (known) return known;
    const found = new Map<number, number>();
    this.sent.set(body, found);
    const names: Node[] = [];
    const ruled: Node[] = [];
    for (const call of callsIn(body)) {
      const name = nameOf(call);
      names.push(name, ...call.arguments.filter(is.isIdentifier));
      // What a shop or a prize list does when it has given something stands where it was made.
      if (is.isPropertyAccessExpression(call.expression)) {
        const owner = call.expression.expression;
        names.push(is.isPropertyAccessExpression(owner) ? owner.name : owner);
      }
      const rule = this.rules.get(endOf(call.expression));
      if (rule) ruled.push(rule);
      if (name.getText() === 'openFight') {
        const kind = this.declarationOf(call.arguments[1]!);
        ruled.push(...[kind && this.results.get(kind)].filter((one) => !!one));
      }
      const first = call.arguments.flatMap((arg) =>
        is.isArrayLiteralExpression(arg) ? arg.elements.slice(0, 1) : arg,
      );
      if (!SENDERS.test(name.getText())) continue;
      for (const sender of first.slice(0, 3).map((one) => this.rules.get(endOf(one)) ?? one)) {
        const codes = literalsOf(this.checker, [sender]).filter((one): one is number => this.codes.has(one as number));
        for (const code of codes)
          found.set(code, Math.min(isToOther(call) ? TO_OTHERS : 0, found.get(code) ?? TO_OTHERS));
        for (const code of name.getText() === 'refuse' ? codes : []) this.refusals.add(code);
        if (codes.length > 1) this.choices.push(this.choiceOf(sender, codes));
      }
    }
    const symbols = names.length ? this.checker.getSymbolAtLocation(names.filter(is.isIdentifier)) : [];
    const values = [...new Set(symbols)].map((symbol) => this.meaningOf(symbol));
    for (const value of [...values, ...ruled.map((one) => this.named(one))]) {
      if (!value || value === body || !inFeatures(value)) continue;
      if (!isRun(value) && !is.isNewExpression(value)) continue;
      for (const [code, steps] of this.codesOf(value)) {
        found.set(code, Math.min(steps + 1, found.get(code) ?? steps + 1));
      }
    }
    return found;
  }
}
