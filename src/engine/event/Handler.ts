export type Fn = (...args: any[]) => any;

/** A callback with its receiver and first arguments. Wherever a handler is taken, a plain function is taken too. */
export class Handler {
  constructor(
    public caller: any,
    private fn: Fn | null,
    private args: any[] | undefined,
    private once: boolean,
  ) {}

  static create(caller: any, fn: Fn, args?: any[], once = false): Handler {
    return new Handler(caller, fn, args, once);
  }

  run(): any {
    return this.call(this.args ?? []);
  }

  /** Adds the given value behind the bound arguments; a list is spread. */
  runWith(data: any): any {
    const more = Array.isArray(data) ? data : data === undefined ? [] : [data];
    return this.call(this.args ? this.args.concat(more) : more);
  }

  /** It has had its one call, or whoever waited for it was destroyed meanwhile. */
  get isDropped(): boolean {
    return !this.fn || this.caller?.destroyed === true;
  }

  recover(): void {
    this.fn = null;
    this.caller = null;
  }

  private call(args: any[]): any {
    const { fn, caller } = this;
    if (!fn) return undefined;
    if (this.once) this.recover();
    return fn.apply(caller, args);
  }
}

export type Callback = Handler | Fn | null | undefined;

/** Runs a handler or a function with further values. */
export function runCallback(callback: Callback, ...values: any[]): any {
  if (!callback) return undefined;
  return callback instanceof Handler ? callback.runWith(values) : callback(...values);
}

/** Loads, tweens and clips don't call back to a destroyed view. */
export function isDropped(callback: Callback): boolean {
  return callback instanceof Handler && callback.isDropped;
}
