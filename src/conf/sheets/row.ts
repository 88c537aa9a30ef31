/*
 * Builds getters for sheets whose records stay untyped, looked up by one to three keys.
 */
import { type Getter, type Key, sheet } from '../Sheet';
import { Template } from '../Template';

/** A record with whatever columns its sheet has. */
class Row extends Template {
  [column: string]: any;
}

export function row(id?: string): Getter<any, [id: Key]>;
export function row(first: string, second: string): Getter<any, [first: Key, second: Key]>;
export function row(first: string, second: string, third: string): Getter<any, [first: Key, second: Key, third: Key]>;
export function row(...keys: any[]): Getter<any, any[]> {
  // Called without keys, it passes none on, so `sheet` applies its own default.
  return (sheet as any)(() => Row, ...keys);
}
