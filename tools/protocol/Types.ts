import type { Node } from 'typescript/ast';
import { type Checker, type Symbol as Name, SymbolFlags, type Type, TypeFlags } from 'typescript/sync';
import { argumentsOf, isClients, isNamed, itemOf } from './nodes';
import type { Sent } from './Sent';

/** A code of the protocol, or a field of a record. */
export interface Field {
  name: string;
  optional: boolean;
  type: string;
  comment: string;
}

export interface Shape {
  comment: string;
  fields: Field[];
}

/** Behind what it is for, a class of the client names what it announces. */
const OWN_EVENTS = /\s*\bEvents?: ".*$/s;

/** Writes types for a reader who has no code: a record by its name, and each record once with all its fields. */
export class Types {
  readonly shapes = new Map<string, Shape>();
  private readonly names = new Map<number, string>();

  constructor(
    private readonly checker: Checker,
    private readonly sent: Sent,
  ) {}

  textOf(type: Type): string {
    const { checker } = this;
    if (type.isUnionType()) return this.textOfUnion(type.getTypes());
    if (type.isLiteralType()) return JSON.stringify(type.value);
    if (type.isTupleType())
      return `[${argumentsOf(checker, type).map((one) => this.textOf(one))}]`.replaceAll(',', ', ');
    const entry = itemOf(checker, type);
    if (entry) {
      const item = this.textOf(entry);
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

  private fieldsOf(type: Type): Field[] {
    const symbols = this.checker.getPropertiesOfType(type);
    return symbols.flatMap((symbol) => (this.sent.has(type, symbol) && this.fieldOf(symbol)) || []);
  }

  /** Null for what no message has. */
  fieldOf(symbol: Name): Field | null {
    const type = this.checker.getTypeOfSymbol(symbol);
    if (isClients(this.checker, this.checker.getNonNullableType(type))) return null;
    const comments = [this.checker.getDocumentationCommentOfSymbol(symbol), commentBehind(symbol)];
    return {
      name: symbol.name,
      optional: !!(symbol.flags & SymbolFlags.Optional),
      type: this.textOf(type),
      comment: comments.filter(Boolean).join(' ').replace(/\s+/g, ' '),
    };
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
  private nameOf(type: Type): string {
    const known = this.names.get(type.id);
    if (known !== undefined) return known;
    const alias = type.getAliasSymbol();
    // "Fields<Inn>" is called after the inn.
    const symbol = [alias, type.getAliasTypeArguments()?.[0]?.getSymbol(), type.getSymbol()].find(isNamed);
    if (!symbol || !this.checker.getPropertiesOfType(type).length) return '';
    let name = symbol.name;
    for (let i = 2; this.shapes.has(name); i++) name = `${symbol.name}${i}`;
    const comment = this.checker.getDocumentationCommentOfSymbol(symbol).replace(OWN_EVENTS, '');
    const shape: Shape = { comment, fields: [] };
    this.names.set(type.id, name);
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
