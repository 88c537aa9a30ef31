import type { CallExpression, Expression, Node, SourceFile } from 'typescript/ast';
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
}

type Run = Node & { parameters: readonly Node[] };

/** Whoever sends something names its code first, or behind those who hear it. */
const SENDERS = /^(push|send|refuse|tell\w*)$/;

/** What a method sends through more functions than that, it sends only by the way. */
const NEAR = 3;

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

function* callsIn(node: Node): Generator<CallExpression> {
  if (is.isCallExpression(node)) yield node;
  const children: Node[] = [];
  node.forEachChild((child) => void children.push(child));
  for (const child of children) yield* callsIn(child);
}

/** Reads from the world's server what each remote method takes and what it sends back. */
export class Calls {
  private readonly sent = new Map<Node, Map<number, number>>();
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
      const names = list.elements.map((one) => /(\w+)$/.exec(one.getText())?.[1] ?? '');
      this.hints.set(method.text, names);
    }
  }

  /** The methods of a file with a remote object. */
  methodsOf(source: SourceFile): Method[] {
    return ['methods', 'entrance'].flatMap((part) => {
      const table = this.partOf(source, part);
      if (!table) return [];
      return this.checker.getPropertiesOfType(table).map((symbol) => {
        const value = this.valueOf(symbol);
        if (!value) return { name: symbol.name, args: [], codes: [], laterCodes: [] };
        return { name: symbol.name, args: this.argsOf(symbol.name, value), ...this.answersOf(value) };
      });
    });
  }

  /** The parts of the role's record that a file fills. */
  areasOf(source: SourceFile): string[] {
    const areas = this.partOf(source, 'areas');
    const [gather] = areas ? this.checker.getSignaturesOfType(areas, SignatureKind.Call) : [];
    return gather ? this.checker.getPropertiesOfType(gather.getReturnType()).map(({ name }) => name) : [];
  }

  /** What a file sends because a player has done something elsewhere. */
  codesForDeeds(source: SourceFile): number[] {
    const hooks = [...callsIn(source)]
      .filter((call) => nameOf(call).getText() === 'on')
      .flatMap((call) => call.arguments.filter(is.isObjectLiteralExpression))
      .map((table) => this.checker.getTypeAtLocation(table));
    return [this.partOf(source, 'deeds') ?? [], hooks]
      .flat()
      .flatMap((table) => this.checker.getPropertiesOfType(table))
      .flatMap((symbol) => (MOMENTS.test(symbol.name) ? [] : (this.valueOf(symbol) ?? [])))
      .flatMap((value) => this.answersOf(value).codes);
  }

  private partOf(source: SourceFile, name: string): Type | null {
    const made = source.statements.find(is.isExportAssignment)?.expression;
    const parts = made && is.isCallExpression(made) && made.arguments[0];
    const part = parts && this.checker.getPropertyOfType(this.checker.getTypeAtLocation(parts), name);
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
    for (const call of callsIn(body)) {
      const name = nameOf(call);
      names.push(name, ...call.arguments.filter(is.isIdentifier));
      // What a shop or a prize list does when it has given something stands where it was made.
      if (is.isPropertyAccessExpression(call.expression)) names.push(call.expression.expression);
      const first = call.arguments.flatMap((arg) =>
        is.isArrayLiteralExpression(arg) ? arg.elements.slice(0, 1) : arg,
      );
      if (SENDERS.test(name.getText())) senders.push(...first.slice(0, 3));
    }
    for (const type of senders.length ? this.checker.getTypeAtLocation(senders) : []) {
      for (const one of type.isUnionType() ? type.getTypes() : [type]) {
        if (one.isNumberLiteralType() && this.codes.has(one.value)) found.set(one.value, 0);
      }
    }
    const symbols = names.length ? this.checker.getSymbolAtLocation(names.filter(is.isIdentifier)) : [];
    for (const symbol of new Set(symbols)) {
      const value = this.valueOf(symbol);
      if (!value || value === body || !inFeatures(value)) continue;
      if (!isRun(value) && !is.isNewExpression(value)) continue;
      for (const [code, steps] of this.codesOf(value)) {
        found.set(code, Math.min(steps + 1, found.get(code) ?? steps + 1));
      }
    }
    return found;
  }
}
