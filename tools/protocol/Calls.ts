import type { CallExpression, Expression, Node, ObjectLiteralExpression, SourceFile } from 'typescript/ast';
import * as is from 'typescript/ast/is';
import { type Checker, type Symbol as Name, SignatureKind, SymbolFlags, type Type } from 'typescript/sync';
import type { Types } from './Types';

export interface Method {
  name: string;
  args: string[];
  /** What it may send back. */
  codes: number[];
  /** What it only leads to, mostly a change elsewhere. */
  laterCodes: number[];
  /** What the types don't say. */
  comment: string;
}

type Run = Node & { parameters: readonly Node[] };

/** Whoever sends something names its code first, or behind those who hear it. */
const SENDERS = /^(push|send|refuse|tell\w*)$/;

/** What a method sends through more functions than that, it sends only by the way. */
const NEAR = 3;

/** In the comment of a method: the features answer it, too, each with this part of its own. */
const PARTS = /\s*\(`Remote\.([\w.]+)`\)/g;

/** What an activity hears of its own calendar. All else that it hears of is what players do. */
const MOMENTS = /^(start|stage|moved|stop|join|login|leave)$/;

const inFeatures = (node: Node) => node.getSourceFile().fileName.includes('/world/features/');

const isRun = (node: Node): node is Run =>
  is.isArrowFunction(node) ||
  is.isFunctionExpression(node) ||
  is.isFunctionDeclaration(node) ||
  is.isMethodDeclaration(node);

const nameOf = ({ expression }: CallExpression): Node =>
  is.isPropertyAccessExpression(expression) ? expression.name : expression;

/** What stands in a table, each with its name; `[KEY]` for one that is worked out. */
const membersOf = (table: ObjectLiteralExpression): [name: string, value: Node][] =>
  table.properties.map((one) => {
    if (is.isSpreadAssignment(one)) return ['[…]', one.expression];
    return [one.name.getText(), is.isPropertyAssignment(one) ? one.initializer : one];
  });

/** `send.round` of `this.rules.send.round`. */
const endOf = (node: Node) => /\w+\.\w+$/.exec(node.getText())?.[0] ?? '';

/** What a file with a remote object hands to `remote`. */
function exportOf(source: SourceFile): Node | null {
  const made = source.statements.find(is.isExportAssignment)?.expression;
  return (made && is.isCallExpression(made) && made.arguments[0]) || null;
}

function* callsIn(node: Node): Generator<CallExpression> {
  if (is.isCallExpression(node)) yield node;
  const children: Node[] = [];
  node.forEachChild((child) => void children.push(child));
  for (const child of children) yield* callsIn(child);
}

/** Reads from the world's server what each remote method takes and what it sends back. */
export class Calls {
  private sent = new Map<Node, Map<number, number>>();
  /** What the rules say that several remote objects share, each with its own: `send.round`, `codes.helps`. */
  private rules = new Map<string, Node>();
  /** By the name of a part, what the features have there. */
  private readonly parts = new Map<string, Node[]>();
  /** How the client names the arguments of a method. */
  private readonly hints = new Map<string, string[]>();

  constructor(
    private readonly checker: Checker,
    private readonly types: Types,
    private readonly codes: Set<number>,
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
      for (const [name, part] of membersOf(parts)) this.learnPart(name, part);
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
      const table = this.partOf(source, part);
      return table ? this.checker.getPropertiesOfType(table) : [];
    });
    const methods = names.map((name) => {
      const symbol = symbols.find((one) => one.name === name);
      const value = symbol ? this.valueOf(symbol) : this.methodNamedByRules(source, name);
      if (!value) throw new Error(`${source.fileName} has no ${name} that can be read`);
      const comment = symbol ? this.checker.getDocumentationCommentOfSymbol(symbol) : '';
      const answers = this.answersOf(value);
      const more = [...comment.matchAll(PARTS)].flatMap(([, part]) => this.codesOfPart(part!));
      const codes = [...new Set([...answers.codes, ...more])].sort((a, b) => a - b);
      return {
        name,
        args: this.argsOf(name, value),
        ...answers,
        codes,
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
    const made = exportOf(source);
    const parts = made && is.isObjectLiteralExpression(made) ? made.properties.filter(is.isPropertyAssignment) : [];
    const table = parts.find(({ name }) => name.getText() === 'methods')?.initializer;
    const spread = table && is.isObjectLiteralExpression(table) ? table.properties.filter(is.isSpreadAssignment) : [];
    const makers = spread.map(
      ({ expression }) => is.isPropertyAccessExpression(expression) && this.named(expression.expression),
    );
    for (const maker of [made, ...makers]) {
      if (!maker || !(is.isCallExpression(maker) || is.isNewExpression(maker))) continue;
      for (const arg of maker.arguments ?? []) learn(this.named(arg), 'rules');
    }
    return rules;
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
      return this.valueOf(this.checker.getShorthandAssignmentValueSymbol(node));
    }
    return is.isIdentifier(node) ? this.valueOf(this.checker.getSymbolAtLocation(node)) : node;
  }

  /** The parts of the role's record that a file fills. */
  areasOf(source: SourceFile): string[] {
    const areas = this.partOf(source, 'areas');
    const [gather] = areas ? this.checker.getSignaturesOfType(areas, SignatureKind.Call) : [];
    return gather ? this.checker.getPropertiesOfType(gather.getReturnType()).map(({ name }) => name) : [];
  }

  /** What the features send from a part that each of them may have, `fights.result`. */
  codesOfPart(name: string): number[] {
    // A whole record may come out of a function.
    const isPart = (one: string) => `${one}.`.startsWith(`${name}.`) || name.startsWith(`${one}.`);
    const values = [...this.parts].flatMap(([one, own]) => (isPart(one) ? own : []));
    if (!values.length) throw new Error(`No feature has ${name}`);
    return values.flatMap((value) => this.answersOf(value).codes);
  }

  /** What a file's activities send because a player has done something elsewhere. */
  codesForDeeds(source: SourceFile): number[] {
    return [...callsIn(source)]
      .filter((call) => nameOf(call).getText() === 'on')
      .flatMap((call) => call.arguments.filter(is.isObjectLiteralExpression))
      .flatMap((table) => this.checker.getPropertiesOfType(this.checker.getTypeAtLocation(table)))
      .flatMap((symbol) => (MOMENTS.test(symbol.name) ? [] : (this.valueOf(symbol) ?? [])))
      .flatMap((value) => this.answersOf(value).codes);
  }

  private partOf(source: SourceFile, name: string): Type | null {
    const made = exportOf(source);
    const parts = made && this.checker.getTypeAtLocation(made);
    const part = parts && this.checker.getPropertyOfType(parts, name);
    return part ? this.checker.getTypeOfSymbol(part) : null;
  }

  /** What a name stands for: a function, or the expression that makes its value. */
  private valueOf(symbol: Name | undefined): Node | null {
    const own = symbol && symbol.flags & SymbolFlags.Alias ? this.checker.getAliasedSymbol(symbol) : symbol;
    const declaration = own?.valueDeclaration?.resolve() as Node | undefined;
    if (!declaration || isRun(declaration)) return declaration ?? null;
    if (is.isShorthandPropertyAssignment(declaration)) {
      return this.valueOf(this.checker.getShorthandAssignmentValueSymbol(declaration));
    }
    const value = (declaration as { initializer?: Expression }).initializer;
    if (!value) return null;
    const name = is.isPropertyAccessExpression(value) ? value.name : value;
    return (is.isIdentifier(name) && this.valueOf(this.checker.getSymbolAtLocation(name))) || value;
  }

  /** The arguments behind the player, from the checks of `takes` or from the function's own signature. */
  private argsOf(method: string, value: Node): string[] {
    const takes = [...callsIn(value)].find((call) => nameOf(call).getText() === 'takes');
    const maker = !takes && is.isCallExpression(value) && this.valueOf(this.checker.getSymbolAtLocation(nameOf(value)));
    if (maker && inFeatures(maker)) return this.argsOf(method, maker);
    const [checks, run] = takes?.arguments ?? [null, value];
    const found = run && is.isIdentifier(run) ? this.valueOf(this.checker.getSymbolAtLocation(run)) : run;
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

  private answersOf(value: Node): Pick<Method, 'codes' | 'laterCodes'> {
    const codes = [...this.codesOf(value)].sort(([a], [b]) => a - b);
    const far = Math.max(NEAR, Math.min(...codes.map(([, steps]) => steps)));
    return {
      codes: codes.flatMap(([code, steps]) => (steps <= far ? code : [])),
      laterCodes: codes.flatMap(([code, steps]) => (steps > far ? code : [])),
    };
  }

  /** The codes that a function sends, each with the number of functions in between. */
  private codesOf(body: Node): Map<number, number> {
    const known = this.sent.get(body);
    if (known) return known;
    const found = new Map<number, number>();
    this.sent.set(body, found);
    const senders: Node[] = [];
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
      const first = call.arguments.flatMap((arg) =>
        is.isArrayLiteralExpression(arg) ? arg.elements.slice(0, 1) : arg,
      );
      if (SENDERS.test(name.getText()))
        senders.push(...first.slice(0, 3).map((one) => this.rules.get(endOf(one)) ?? one));
    }
    for (const type of senders.length ? this.checker.getTypeAtLocation(senders) : []) {
      for (const one of type.isUnionType() ? type.getTypes() : [type]) {
        if (one.isNumberLiteralType() && this.codes.has(one.value)) found.set(one.value, 0);
      }
    }
    const symbols = names.length ? this.checker.getSymbolAtLocation(names.filter(is.isIdentifier)) : [];
    const values = [...new Set(symbols)].map((symbol) => this.valueOf(symbol));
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
