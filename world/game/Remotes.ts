import type { Claim } from './claims';
import { subjectOf } from './folder';
import type { Remote } from './remote';

type TableName = {
  [Name in keyof Remote]-?: NonNullable<Remote[Name]> extends Function | unknown[] ? never : Name;
}[keyof Remote];

type Entry<Name extends TableName> = NonNullable<Remote[Name]>[keyof NonNullable<Remote[Name]>];

type Part<Name extends keyof Remote> =
  NonNullable<Remote[Name]> extends (infer One)[] ? One : NonNullable<Remote[Name]>;

export interface RemoteFile {
  /** Below `features/`. */
  file: string;
  area: string;
  object: string;
  remote: Remote;
}

/** Tables whose names need only differ within one remote object. */
const OF_ONE_OBJECT = ['methods', 'entrance'];

/** No tables: any number of features may have the same names there. */
const FOR_ALL = ['deeds'];

/** All that the features add to the server, joined. */
export class Remotes {
  readonly files: RemoteFile[];

  private readonly tables = new Map<string, Map<string, unknown>>();
  private readonly lists = new Map<keyof Remote, readonly unknown[]>();

  constructor(byFile: Record<string, Remote>) {
    this.files = Object.entries(byFile).map(([file, remote]) => {
      return { file, area: file.split('/')[0], object: subjectOf(file), remote };
    });
    for (const { table, key, entry } of this.entries()) {
      this.tables.set(table, (this.tables.get(table) ?? new Map()).set(key, entry));
    }
  }

  /** What a client may call, by name: `remotes.callsOf('mailRO', 'methods').get('attach')`. */
  callsOf<Name extends 'methods' | 'entrance'>(object: string, kind: Name): ReadonlyMap<string, Entry<Name>> {
    return (this.tables.get(`${object} ${kind}`) ?? new Map()) as Map<string, Entry<Name>>;
  }

  /** The entry of a table, whichever feature has it: `remotes.find('valueItems', id)`. */
  find<Name extends TableName>(table: Name, key: number | string): Entry<Name> | undefined {
    return this.tables.get(table)?.get(String(key)) as Entry<Name> | undefined;
  }

  /** What each feature that has one says under a name. Lists are joined. */
  all<Name extends keyof Remote>(name: Name): readonly Part<Name>[] {
    let list = this.lists.get(name);
    if (!list) {
      list = this.files.flatMap(({ remote }): unknown[] | unknown => remote[name] ?? []);
      this.lists.set(name, list);
    }
    return list as Part<Name>[];
  }

  get claims(): Claim[] {
    return [...this.entries()].map(({ table, key, file }) => [`${table} ${key}`, file]);
  }

  private *entries() {
    for (const { file, object, remote } of this.files) {
      for (const [name, part] of Object.entries(remote)) {
        if (typeof part !== 'object' || Array.isArray(part) || FOR_ALL.includes(name)) continue;
        const table = OF_ONE_OBJECT.includes(name) ? `${object} ${name}` : name;
        for (const [key, entry] of Object.entries(part)) yield { table, key, entry, file };
      }
    }
  }
}
