// What a remote method takes. Arguments come from outside, so each is checked once, here, and trusted afterwards.

export class BadArgument extends Error {}

export type Check<T> = (value: unknown) => T;

/** The types of a list of checks. */
export type Values<Checks extends Check<any>[]> = { [I in keyof Checks]: ReturnType<Checks[I]> };

const fail = (wanted: string): never => {
  throw new BadArgument(`not ${wanted}`);
};

export const int: Check<number> = (value) => (Number.isSafeInteger(value) ? (value as number) : fail('a whole number'));

/** How many: 1 or more. */
export const count: Check<number> = (value) => (int(value) > 0 ? (value as number) : fail('a count'));

export const number: Check<number> = (value) => (Number.isFinite(value) ? (value as number) : fail('a number'));

export const text: Check<string> = (value) =>
  typeof value === 'string' && value.length <= 2000 ? value : fail('a text');

/** Yes or no; the client sends some of them as 1 and 0. */
export const flag: Check<boolean> = (value) =>
  typeof value === 'boolean' || value === 0 || value === 1 ? Boolean(value) : fail('a flag');

export const listOf =
  <T>(check: Check<T>): Check<T[]> =>
  (value) =>
    Array.isArray(value) && value.length <= 1000 ? value.map(check) : fail('a list');

/** A table from numbers to values. */
export const mapOf =
  <T>(check: Check<T>): Check<Record<number, T>> =>
  (value) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return fail('a table');
    const entries = Object.entries(value);
    if (entries.length > 1000 || entries.some(([key]) => !/^\d+$/.test(key))) return fail('a table of numbers');
    return Object.fromEntries(entries.map(([key, one]) => [key, check(one)]));
  };

/** An argument that the client may leave out. */
export const optional =
  <T>(check: Check<T>, otherwise: T): Check<T> =>
  (value) =>
    value === undefined || value === null ? otherwise : check(value);

/** A record with at least these fields; others are dropped. */
export const record =
  <Fields extends Record<string, Check<any>>>(fields: Fields): Check<{ [K in keyof Fields]: ReturnType<Fields[K]> }> =>
  (value) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return fail('a record');
    const from = value as Record<string, unknown>;
    return Object.fromEntries(
      Object.entries(fields).map(([name, check]) => [name, check(Object.hasOwn(from, name) ? from[name] : undefined)]),
    ) as any;
  };
