/** The build lowers syntax only: this adds the functions that the game uses and the web views of old phones lack. */
export function addMissingBuiltIns(page: object) {
  // Not enumerable, like the real ones, else they would turn up in every for-in.
  const add = (owner: object, name: string, value: unknown) => {
    if (!(name in owner)) Object.defineProperty(owner, name, { value, writable: true, configurable: true });
  };
  type Test = (item: unknown, index: number, list: unknown[]) => unknown;

  add(page, 'globalThis', page);
  add(page, 'queueMicrotask', (step: () => void) => void Promise.resolve().then(step));
  add(Object, 'hasOwn', (owner: object, key: PropertyKey) => !!Object.getOwnPropertyDescriptor(owner, key));
  add(Object, 'fromEntries', (entries: Iterable<[PropertyKey, unknown]>) => {
    const record = {};
    for (const [key, value] of entries) {
      Object.defineProperty(record, key, { value, writable: true, configurable: true, enumerable: true });
    }
    return record;
  });
  for (const owner of [Array.prototype, String.prototype, Object.getPrototypeOf(Uint8Array.prototype)]) {
    add(owner, 'at', function (this: ArrayLike<unknown>, index: number) {
      const whole = Math.trunc(index) || 0;
      return this[whole < 0 ? this.length + whole : whole];
    });
  }
  add(Array.prototype, 'findLastIndex', function (this: unknown[], test: Test) {
    let index = this.length - 1;
    while (index >= 0 && !test(this[index], index, this)) index--;
    return index;
  });
  add(Array.prototype, 'findLast', function (this: unknown[], test: Test) {
    return this[this.findLastIndex(test)];
  });
  const changes = { toReversed: 'reverse', toSorted: 'sort', toSpliced: 'splice' } as const;
  for (const [name, change] of Object.entries(changes)) {
    add(Array.prototype, name, function (this: unknown[], ...args: unknown[]) {
      const copy: any = Array.from(this);
      copy[change](...args);
      return copy;
    });
  }
  add(Array.prototype, 'with', function (this: unknown[], index: number, value: unknown) {
    return this.toSpliced(index, 1, value);
  });
  add(String.prototype, 'replaceAll', function (this: string, find: string | RegExp, by: string) {
    const pattern = typeof find === 'string' ? new RegExp(find.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'), 'g') : find;
    return this.replace(pattern, by);
  });
  add(String.prototype, 'matchAll', function* (this: string, pattern: RegExp) {
    const own = new RegExp(pattern);
    for (let match = own.exec(this); match; match = own.exec(this)) {
      if (!match[0]) own.lastIndex++;
      yield match;
    }
  });
}
