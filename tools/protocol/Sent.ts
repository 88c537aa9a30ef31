import type { Node, SourceFile } from 'typescript/ast';
import * as is from 'typescript/ast/is';
import { type Checker, type Symbol as Name, SignatureKind, type Type, TypeFlags } from 'typescript/sync';
import { callsIn, isClients, itemOf, literalsOfEach, partOf } from './nodes';

/** The code of the role, with what each feature tells of it. */
const ROLE = '1008';

/**
 * Compares the records that the client declares with what the world's server sends. Many are objects of the client, which hold
 * more than any message: their other fields are no news for whoever writes a server.
 */
export class Sent {
  /** By the ids of records, the fields that some message has. */
  private readonly fields = new Map<number, Set<string>>();
  private readonly compared = new Set<string>();
  /** The server keeps some objects of the client as they are. What it never names of them it doesn't fill. */
  private readonly words = new Set<string>();
  /** What the features tell of the role, each in its own file: the message that brings it all says no more. */
  private readonly areas: number = 0;

  constructor(
    private readonly checker: Checker,
    payloads: Map<string, Type>,
    sources: SourceFile[],
    remotes: SourceFile[],
  ) {
    for (const { text } of sources) for (const [word] of text.matchAll(/\w+/g)) this.words.add(word);
    const areas = checker.getPropertyOfType(payloads.get(ROLE)!, 'areas')!;
    const declared = checker.getNonNullableType(checker.getTypeOfSymbol(areas));
    for (const source of remotes) {
      const gather = partOf(checker, source, 'areas');
      const [signature] = gather ? checker.getSignaturesOfType(gather, SignatureKind.Call) : [];
      if (signature) this.compare(declared, signature.getReturnType());
    }
    this.areas = declared.id;
    const codes = new Set(sources.flatMap((source) => this.learn(source, payloads)));
    // A code that nobody was seen to send may have all that it declares.
    for (const [code, payload] of payloads) if (!codes.has(code)) this.compare(payload, payload);
  }

  /** Whether a message may have this field of a record. What is declared for messages alone may always be in one. */
  has(record: Type, field: Name): boolean {
    const declarations = field.declarations.flatMap((one) => one.resolve() ?? []);
    if (declarations.length && declarations.every(isWorkedOut)) return false;
    const sent = this.fields.get(record.id) ?? this.words;
    return sent.has(field.name) || declarations.every(({ parent }) => isOfMessages(parent));
  }

  /** Takes all that a file of the server sends: a code, and its payload behind it. */
  private learn(source: SourceFile, payloads: Map<string, Type>): string[] {
    const pairs = [...callsIn(source)].flatMap(({ arguments: list }) => {
      const args = list.flatMap((one) => (is.isArrayLiteralExpression(one) ? one.elements : one));
      return args.slice(0, -1).flatMap((arg, i): [Node, Node][] => (mayBeCode(arg) ? [[arg, args[i + 1]!]] : []));
    });
    const literals = literalsOfEach(
      this.checker,
      pairs.map(([code]) => code),
    );
    return pairs.flatMap(([, payload], i) => {
      const codes = literals[i]!.map(String).filter((code) => payloads.has(code));
      for (const code of codes) this.compare(payloads.get(code)!, this.checker.getTypeAtLocation(payload));
      return codes;
    });
  }

  private compare(declared: Type, given: Type): void {
    const key = `${declared.id} ${given.id}`;
    if (this.compared.has(key) || isClients(this.checker, declared)) return;
    this.compared.add(key);
    for (const own of partsOf(declared)) for (const one of partsOf(given)) this.compareOne(own, one);
  }

  private compareOne(declared: Type, given: Type): void {
    const { checker } = this;
    const [item, givenItem] = [declared, given].map((one) => itemOf(checker, one));
    if (item && (givenItem || isOpen(given))) this.compare(item, givenItem ?? given);
    if (item || !isRecord(declared) || !(isRecord(given) || isOpen(given)) || declared.id === this.areas) return;
    const sent = this.fields.get(declared.id) ?? new Set();
    this.fields.set(declared.id, sent);
    const fields = checker.getPropertiesOfType(given);
    const types = checker.getTypeOfSymbol(fields);
    const known = new Map(fields.map(({ name }, i) => [name, types[i]!]));
    const others = isOpen(given) ? checker.getAnyType() : checker.getIndexInfosOfType(given)[0]?.valueType;
    const told = checker
      .getPropertiesOfType(declared)
      .filter(({ name }) => this.words.has(name) && (known.has(name) || others));
    const own = checker.getTypeOfSymbol(told);
    for (const [i, { name }] of told.entries()) {
      sent.add(name);
      this.compare(own[i]!, known.get(name) ?? others!);
    }
    for (const { valueType } of checker.getIndexInfosOfType(declared)) {
      for (const type of others ? [others] : known.values()) this.compare(valueType, type);
    }
  }
}

const mayBeCode = (node: Node) =>
  is.isIdentifier(node) || is.isPropertyAccessExpression(node) || is.isNumericLiteral(node);

/** Its type doesn't say all that it holds. */
const isOpen = (type: Type): boolean =>
  (type.flags & (TypeFlags.Any | TypeFlags.Unknown | TypeFlags.TypeParameter)) !== 0 ||
  (type.isIntersectionType() && type.getTypes().some(isOpen)) ||
  !!type.getAliasTypeArguments()?.some(({ flags }) => flags & TypeFlags.TypeParameter);

const isWorkedOut = (node: Node) => is.isMethodDeclaration(node) || is.isGetAccessorDeclaration(node);

const isOfMessages = (node: Node) => is.isInterfaceDeclaration(node) || is.isTypeLiteralNode(node);

const isRecord = (type: Type) => type.isObjectType() || type.isIntersectionType();

const partsOf = (type: Type): readonly Type[] => (type.isUnionType() ? type.getTypes() : [type]);
