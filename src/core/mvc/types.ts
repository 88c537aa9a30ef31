export type Ctor<T> = new (...args: any[]) => T;

/** Binds or unbinds a listener: the handler runs with the caller as receiver, and the same pair counts once. */
export type Bind = (caller: any, fn: (...args: any[]) => any) => void;

/** What the listener of a notification gets. */
export interface Notice {
  data?: any;
}

export type NoticeHandler = (notice: Notice) => void;
