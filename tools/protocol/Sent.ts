import type { SourceFile } from 'typescript/ast';
import * as is from 'typescript/ast/is';
import type { Checker, Type } from 'typescript/sync';
import { callsIn, literalsOf } from './nodes';
import type { Types } from './Types';

/**
 * Compares the records that the client declares with what the world's server sends. Many are objects of the client, which hold
 * more than any message: their other fields are no news for whoever writes a server.
 */
export class Sent {
  /** By records, the fields that some message has. */
  private readonly fields = new Map<string, Set<string>>();
  private readonly compared = new Set<string>();
  private readonly codes = new Set<string>();
  /** The server keeps some objects of the client as they are. What it never names of them it doesn't fill. */
  private readonly words = new Set<string>();

  constructor(
    private readonly checker: Checker,
    private readonly types: Types,
    private readonly payloads: Map<string, Type>,
    sources: SourceFile[],
  ) {
    for (const { text } of sources) for (const [word] of text.matchAll(/\w+/g)) this.words.add(word);
    for (const source of sources) this.learn(source);
  }

  /** Takes all that a file of the server sends: a code, and its payload behind it. */
  private learn(source: SourceFile): void {
    for (const { arguments: list } of callsIn(source)) {
      const args = list.flatMap((one) => (is.isArrayLiteralExpression(one) ? one.elements : one));
      for (const [i, arg] of args.slice(0, -1).entries()) {
        if (!is.isIdentifier(arg) && !is.isPropertyAccessExpression(arg) && !is.isNumericLiteral(arg)) continue;
        for (const code of literalsOf(this.checker, [arg]).map(String)) {
          const payload = this.payloads.get(code);
          if (!payload) continue;
          this.codes.add(code);
          this.compare(payload, this.checker.getTypeAtLocation(args[i + 1]!));
        }
      }
    }
  }

  /** Takes what each feature tells of the role. */
  learnAreas(given: Type[]): void {
    const areas = this.types.typeOf('AreaRecords');
    for (const type of given) this.compare(areas, type);
    const filled = new Set(given.flatMap((type) => this.checker.getPropertiesOfType(type).map(({ name }) => name)));
    const shape = this.types.shapes.get('AreaRecords')!;
    shape.fields = shape.fields.filter(({ name }) => filled.has(name));
  }

  /** Leaves out what is in no message. A code that nobody was seen to send may have all that it declares. */
  cleanRecords(): void {
    for (const [code, payload] of this.payloads) if (!this.codes.has(code)) this.compare(payload, payload);
    for (const [name, sent] of this.fields) {
      const shape = this.types.shapes.get(name);
      if (shape) shape.fields = shape.fields.filter((field) => sent.has(field.name) || !field.isState);
    }
  }

  compare(declared: Type, given: Type): void {
    const key = `${declared.id} ${given.id}`;
    if (this.compared.has(key) || this.types.isClients(declared)) return;
    this.compared.add(key);
    for (const own of partsOf(declared)) for (const one of partsOf(given)) this.compareOne(own, one);
  }

  private compareOne(declared: Type, given: Type): void {
    const { checker } = this;
    const [item, givenItem] = [declared, given].map((one) => this.types.itemOf(one));
    if (item && givenItem) this.compare(item, givenItem);
    if (item || !isRecord(declared) || !isRecord(given)) return;
    const name = this.types.nameOf(declared);
    const sent = this.fields.get(name) ?? new Set();
    this.fields.set(name, sent);
    const known = new Map(checker.getPropertiesOfType(given).map((one) => [one.name, checker.getTypeOfSymbol(one)]));
    const others = checker.getIndexInfosOfType(given)[0]?.valueType;
    for (const symbol of checker.getPropertiesOfType(declared)) {
      const type = known.get(symbol.name) ?? others;
      if (!type || !this.words.has(symbol.name)) continue;
      sent.add(symbol.name);
      this.compare(checker.getTypeOfSymbol(symbol), type);
    }
    for (const { valueType } of checker.getIndexInfosOfType(declared)) {
      for (const type of others ? [others] : known.values()) this.compare(valueType, type);
    }
  }
}

const isRecord = (type: Type) => type.isObjectType() || type.isIntersectionType();

const partsOf = (type: Type): readonly Type[] => (type.isUnionType() ? type.getTypes() : [type]);
