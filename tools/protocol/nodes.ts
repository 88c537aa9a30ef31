// How the protocol's readers find their way through the sources.
import type { CallExpression, Expression, NewExpression, Node, SourceFile } from 'typescript/ast';
import * as is from 'typescript/ast/is';
import { type Checker, type Symbol as Name, SignatureKind, SymbolFlags, type Type } from 'typescript/sync';

export type Run = Node & { parameters: readonly Node[] };

export const isRun = (node: Node): node is Run =>
  is.isArrowFunction(node) ||
  is.isFunctionExpression(node) ||
  is.isFunctionDeclaration(node) ||
  is.isMethodDeclaration(node);

export const nameOf = ({ expression }: CallExpression | NewExpression): Node =>
  is.isPropertyAccessExpression(expression) ? expression.name : expression;

function* within(node: Node): Generator<Node> {
  yield node;
  const children: Node[] = [];
  node.forEachChild((child) => void children.push(child));
  for (const child of children) yield* within(child);
}

export function* callsIn(node: Node): Generator<CallExpression> {
  for (const one of within(node)) if (is.isCallExpression(one)) yield one;
}

/** The names, texts and numbers of which an expression is made. */
export function* leavesOf(node: Node): Generator<Node> {
  for (const one of within(node)) {
    if (is.isIdentifier(one) || is.isStringLiteral(one) || is.isNumericLiteral(one)) yield one;
  }
}

/** Where a name was made, also one that was imported. */
export function declarationOf(checker: Checker, symbol: Name | undefined): Node | undefined {
  const own = symbol && symbol.flags & SymbolFlags.Alias ? checker.getAliasedSymbol(symbol) : symbol;
  return own?.valueDeclaration?.resolve() as Node | undefined;
}

/** What a name stands for: a function, or the expression that makes its value. */
export function meaningOf(checker: Checker, symbol: Name | undefined): Node | null {
  const declaration = declarationOf(checker, symbol);
  if (!declaration || isRun(declaration)) return declaration ?? null;
  if (is.isShorthandPropertyAssignment(declaration)) {
    return meaningOf(checker, checker.getShorthandAssignmentValueSymbol(declaration));
  }
  const value = (declaration as { initializer?: Expression }).initializer;
  if (!value) return null;
  const name = is.isPropertyAccessExpression(value) ? value.name : value;
  return (is.isIdentifier(name) && meaningOf(checker, checker.getSymbolAtLocation(name))) || value;
}

/** The texts and numbers that each of these expressions may stand for, as far as its type tells. Asking for all at once is quick. */
export function literalsOfEach(checker: Checker, nodes: readonly Node[]): (string | number)[][] {
  if (!nodes.length) return [];
  return checker.getTypeAtLocation([...nodes]).map((one) => {
    const types = one.isUnionType() ? one.getTypes() : [one];
    return types.flatMap((type) => (type.isStringLiteralType() || type.isNumberLiteralType() ? type.value : []));
  });
}

export const literalsOf = (checker: Checker, nodes: readonly Node[]) => literalsOfEach(checker, nodes).flat();

/** What a file with a remote object hands to `remote`. */
export function exportOf(source: SourceFile): Node | null {
  const made = source.statements.find(is.isExportAssignment)?.expression;
  return (made && is.isCallExpression(made) && made.arguments[0]) || null;
}

/** One of its parts: `methods`, `areas`. */
export function partOf(checker: Checker, source: SourceFile, name: string): Type | null {
  const made = exportOf(source);
  const part = made && checker.getPropertyOfType(checker.getTypeAtLocation(made), name);
  return part ? checker.getTypeOfSymbol(part) : null;
}

/** They only say how a record follows from another type. */
const HELPERS = [
  '__type',
  '__object',
  'Fields',
  'RecordOf',
  'Partial',
  'Required',
  'Pick',
  'Omit',
  'Readonly',
  'Record',
];

/** What the client's objects hold beside the server's data: displays, rows of sheets, things of the browser. */
const CLIENTS = /\/src\/(engine|conf|view|component|modules)\//;
const BROWSERS = /\/node_modules\//;

export const isNamed = (symbol: Name | undefined): symbol is Name => !!symbol && !HELPERS.includes(symbol.name);

export const argumentsOf = (checker: Checker, type: Type): readonly Type[] =>
  checker.getTypeArguments(type as Parameters<Checker['getTypeArguments']>[0]);

const items = new WeakMap<Type, Type | null>();

/** What a list is made of. The same few types are asked about thousands of times. */
export function itemOf(checker: Checker, type: Type): Type | null {
  if (!items.has(type)) items.set(type, checker.isArrayType(type) ? argumentsOf(checker, type)[0]! : null);
  return items.get(type)!;
}

/** No message has such a thing. */
export function isClients(checker: Checker, type: Type): boolean {
  const item = itemOf(checker, type);
  if (item) return isClients(checker, item);
  if (!type.isObjectType() || type.isTupleType()) return false;
  const symbol = type.getSymbol();
  const path = symbol?.declarations[0]?.path ?? '';
  const isObject = !!symbol && !!(symbol.flags & SymbolFlags.Class) && CLIENTS.test(path);
  const isBrowsers = isNamed(symbol) && BROWSERS.test(path);
  return isObject || isBrowsers || checker.getSignaturesOfType(type, SignatureKind.Call).length > 0;
}
