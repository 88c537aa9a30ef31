import type { Node } from 'typescript/ast';
import * as is from 'typescript/ast/is';
import { type Checker, type Symbol as Name, SignatureKind, SymbolFlags, type Type, TypeFlags } from 'typescript/sync';

/** A code of the protocol, or a field of a record. */
export interface Field {
  name: string;
  optional: boolean;
  type: string;
  comment: string;
  /** A class of the client has it, which may hold more than the server sends. */
  isState: boolean;
}

export interface Shape {
  comment: string;
  fields: Field[];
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

const isNamed = (symbol: Name | undefined): symbol is Name => !!symbol && !HELPERS.includes(symbol.name);

/** Writes types for a reader who has no code: a record by its name, and each record once with all its fields. */
export class Types {
  readonly shapes = new Map<string, Shape>();
  private readonly names = new Map<number, string>();
  private readonly named = new Map<string, Type>();

  constructor(private readonly checker: Checker) {}

  textOf(type: Type): string {
    const { checker } = this;
    if (type.isUnionType()) return this.textOfUnion(type.getTypes());
    if (type.isLiteralType()) return JSON.stringify(type.value);
    if (type.isTupleType()) return `[${this.argumentsOf(type).map((one) => this.textOf(one))}]`.replaceAll(',', ', ');
    if (checker.isArrayType(type)) {
      const item = this.textOf(this.argumentsOf(type)[0]!);
      return / \| /.test(item) && !/^[{[]/.test(item) ? `(${item})[]` : `${item}[]`;
    }
    if (!type.isObjectType() && !type.isIntersectionType()) return checker.typeToString(type);
    const name = this.nameOf(type);
    if (name) return name;
    const fields = this.fieldsOf(type).map(({ name, optional, type }) => `${name}${optional ? '?' : ''}: ${type}`);
    const others = checker.getIndexInfosOfType(type).map(({ keyType, valueType }) => {
      return `[${this.textOf(keyType)}]: ${this.textOf(valueType)}`;
    });
    return `{ ${[...fields, ...others].join('; ')} }`;
  }

  fieldsOf(type: Type): Field[] {
    return this.checker.getPropertiesOfType(type).flatMap((symbol) => this.fieldOf(symbol) ?? []);
  }

  /** Null for what no message has: methods, values that the client works out, and what it keeps for itself. */
  fieldOf(symbol: Name): Field | null {
    if (symbol.flags & (SymbolFlags.Method | SymbolFlags.Accessor)) return null;
    const type = this.checker.getTypeOfSymbol(symbol);
    if (this.isClients(this.checker.getNonNullableType(type))) return null;
    const comments = [this.checker.getDocumentationCommentOfSymbol(symbol), commentBehind(symbol)];
    return {
      name: symbol.name,
      optional: !!(symbol.flags & SymbolFlags.Optional),
      type: this.textOf(type),
      comment: comments.filter(Boolean).join(' ').replace(/\s+/g, ' '),
      isState:
        !!symbol.declarations[0]?.resolve()?.parent && is.isClassDeclaration(symbol.declarations[0].resolve()!.parent!),
    };
  }

  /** No message has such a thing. */
  isClients(type: Type): boolean {
    if (this.checker.isArrayType(type)) return this.isClients(this.argumentsOf(type)[0]!);
    if (!type.isObjectType() || type.isTupleType()) return false;
    const symbol = type.getSymbol();
    const path = symbol?.declarations[0]?.path ?? '';
    const isObject = !!symbol && !!(symbol.flags & SymbolFlags.Class) && CLIENTS.test(path);
    const isBrowsers = isNamed(symbol) && BROWSERS.test(path);
    return isObject || isBrowsers || this.checker.getSignaturesOfType(type, SignatureKind.Call).length > 0;
  }

  /** What a list is made of. */
  itemOf(type: Type): Type | null {
    return this.checker.isArrayType(type) ? this.argumentsOf(type)[0]! : null;
  }

  private argumentsOf(type: Type): readonly Type[] {
    return this.checker.getTypeArguments(type as Parameters<Checker['getTypeArguments']>[0]);
  }

  private textOfUnion(types: readonly Type[]): string {
    const texts = types.filter(({ flags }) => !(flags & TypeFlags.Undefined)).map((type) => this.textOf(type));
    const isFlag = texts.includes('true') && texts.includes('false');
    const rest = isFlag ? ['boolean', ...texts.filter((text) => !/^(true|false)$/.test(text))] : texts;
    return [...new Set(rest)].sort((a, b) => Number(a === 'null') - Number(b === 'null')).join(' | ');
  }

  /** The records that these fields speak of, and those within them, in the order of the alphabet. */
  shapesOf(fields: Field[]): [name: string, shape: Shape][] {
    const found = new Set<string>();
    const search = (type: string) => {
      for (const [name] of type.matchAll(/\b[A-Z]\w+/g)) {
        if (found.has(name) || !this.shapes.has(name)) continue;
        found.add(name);
        for (const field of this.shapes.get(name)!.fields) search(field.type);
      }
    };
    for (const { type } of fields) search(type);
    return [...found].sort().map((name) => [name, this.shapes.get(name)!]);
  }

  /** Empty for a record that has no name of its own. */
  typeOf(name: string): Type {
    return this.named.get(name)!;
  }

  nameOf(type: Type): string {
    const known = this.names.get(type.id);
    if (known !== undefined) return known;
    const alias = type.getAliasSymbol();
    // "Fields<Inn>" is called after the inn.
    const symbol = [alias, type.getAliasTypeArguments()?.[0]?.getSymbol(), type.getSymbol()].find(isNamed);
    if (!symbol) return '';
    let name = symbol.name;
    for (let i = 2; this.shapes.has(name); i++) name = `${symbol.name}${i}`;
    const shape: Shape = { comment: this.checker.getDocumentationCommentOfSymbol(symbol), fields: [] };
    this.names.set(type.id, name);
    this.named.set(name, type);
    this.shapes.set(name, shape);
    shape.fields = this.fieldsOf(type);
    return name;
  }
}

/** Short comments stand behind their line. */
function commentBehind(symbol: Name): string {
  const node = symbol.valueDeclaration?.resolve() as Node | undefined;
  if (!node) return '';
  const { text } = node.getSourceFile();
  const line = text.slice(node.end, text.indexOf('\n', node.end));
  return /^[;,]?\s*\/\/ ?(.*)/.exec(line)?.[1] ?? '';
}
