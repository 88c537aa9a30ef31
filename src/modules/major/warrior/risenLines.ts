import type { AttrLine } from '@/component';
import { PropertyConstants } from '@/conf/PropertyConstants';

type Values<Key extends string> = Record<Key, number> | null;

/** A line for each attribute, with its value before and after a level. Null has none of them. */
export const risenLines = <Key extends string>(
  keys: readonly Key[],
  before: Values<Key>,
  after: Values<Key>,
): AttrLine[] =>
  keys.map((key) => ({
    name: PropertyConstants.getShortTitle(key),
    value: before?.[key] ?? 0,
    next: after?.[key] ?? 0,
  }));
