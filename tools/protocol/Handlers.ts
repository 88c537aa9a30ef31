import type { Node, SourceFile } from 'typescript/ast';
import * as is from 'typescript/ast/is';
import type { Checker } from 'typescript/sync';
import { callsIn, leavesOf, literalsOf, meaningOf, nameOf } from './nodes';

/**
 * Reads from the client which codes end a call. Their handlers say `answered` with its method, or raise a notification with
 * which a service does so, or for which `holdButton` waits.
 */
export class Handlers {
  /** By methods, and by notifications. */
  private readonly codes = new Map<string, number[]>();
  private readonly notices = new Map<string, string[]>();
  /** Calls that aren't made again until they have ended, as "mailRO.attach". */
  readonly waiting = new Set<string>();

  constructor(private readonly checker: Checker) {}

  learn(source: SourceFile): void {
    for (const call of callsIn(source)) {
      const name = nameOf(call).getText();
      const [first, second, third] = call.arguments;
      if (!first || !second) continue;
      if (name === 'onRpc') add(this.codes, this.endedBy(second, true), literalsOf(this.checker, [first]).map(Number));
      if (['rpcOnce', 'rpcStep', 'rpcLast', 'rpcToOpen'].includes(name)) {
        for (const remote of this.textsOf([first])) {
          for (const method of this.textsOf([second])) this.waiting.add(`${remote}.${method}`);
        }
      }
      if (name === 'onNotify') add(this.notices, this.endedBy(second, false), this.textsOf([first]));
      if (name === 'holdButton' && third) add(this.notices, this.textsOf([second]), this.textsOf([third]));
    }
  }

  /** All that may end a method of this name, whichever remote object has it. */
  endsOf(method: string): number[] {
    return [method, ...(this.notices.get(method) ?? [])].flatMap((name) => this.codes.get(name) ?? []);
  }

  /**
   * `forgets`: a call that the handler forgets has ended, too. `told`: what the handler's own functions are called with, which may be
   * the name of the method.
   */
  private endedBy(handler: Node, forgets: boolean, told: readonly Node[] = [], path: Node[] = []): string[] {
    const run = is.isPropertyAccessExpression(handler) ? this.meaningOf(handler.name) : handler;
    if (!run || path.includes(run)) return [];
    return [...callsIn(run)].flatMap((call) => {
      const name = nameOf(call).getText();
      const named = call.arguments.slice(0, 1);
      if (name === 'notify') return this.textsOf(named);
      if (name === 'forgetAsked' && forgets) return this.textsOf(call.arguments);
      if (['answered', 'answeredFirst', 'answeredUpTo', 'answeredWish'].includes(name)) {
        const ways = [named.flatMap((one) => [...leavesOf(one)]), named.flatMap((one) => this.loopOver(one)), told];
        return ways.map((one) => this.textsOf(one)).find(({ length }) => length) ?? [];
      }
      const isOwn = is.isPropertyAccessExpression(call.expression) && call.expression.expression.getText() === 'this';
      return isOwn ? this.endedBy(call.expression, forgets, call.arguments, [...path, run]) : [];
    });
  }

  private textsOf(nodes: readonly Node[]): string[] {
    return literalsOf(this.checker, nodes).filter((one) => typeof one === 'string');
  }

  /** `for (const method of ['equip', 'unequip']) this.answered(method)` */
  private loopOver(name: Node): Node[] {
    const loop = this.checker.getSymbolAtLocation(name)?.valueDeclaration?.resolve()?.parent?.parent;
    if (!loop || !is.isForOfStatement(loop)) return [];
    const list = is.isIdentifier(loop.expression) ? this.meaningOf(loop.expression) : loop.expression;
    return list ? [...leavesOf(list)] : [];
  }

  private meaningOf(name: Node): Node | null {
    return meaningOf(this.checker, this.checker.getSymbolAtLocation(name));
  }
}

function add<T>(map: Map<string, T[]>, names: string[], values: T[]): void {
  for (const name of names) map.set(name, [...(map.get(name) ?? []), ...values]);
}
