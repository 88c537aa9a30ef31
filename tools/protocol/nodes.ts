// How the protocol's readers find their way through the sources.
import type { CallExpression, Expression, NewExpression, Node } from 'typescript/ast';
import * as is from 'typescript/ast/is';
import { type Checker, type Symbol as Name, SymbolFlags } from 'typescript/sync';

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

/** The texts and numbers that expressions may stand for, as far as their types tell. */
export function literalsOf(checker: Checker, nodes: readonly Node[]): (string | number)[] {
  if (!nodes.length) return [];
  const types = checker
    .getTypeAtLocation([...nodes])
    .flatMap((type) => (type.isUnionType() ? type.getTypes() : [type]));
  return types.flatMap((type) => (type.isStringLiteralType() || type.isNumberLiteralType() ? type.value : []));
}
