import type { Command } from './Command';

export type Ctor<T> = new (...args: any[]) => T;

/** A value as the last argument: it may be left out only where its type allows `undefined`. */
export type Given<T> = undefined extends T ? [value?: T] : [value: T];

/** A call that has failed. `text` is what the player was told; it is empty where the connection was lost. */
export interface Refusal {
  object: string;
  method: string;
  text: string;
}

/**
 * Each notification with the type of its data; `undefined` where it has none. Whoever raises one declares it in his own file:
 *
 *     declare module '@/core/mvc' {
 *       interface Notifications {
 *         MAIL_DELETE_SUCC: number[];
 *       }
 *     }
 */
export interface Notifications {
  /** What `isSettled` says has changed: a first choice of the player has gone out, or the last one is answered. */
  CHOICES_CHANGED: undefined;
  /** The player's data is loaded. */
  DATA_INIT: undefined;
  /** The player's data is forgotten, before another one logs in. */
  DATA_RESET: undefined;
  LOGOUT: undefined;
  /** A fight, a talk or a drama begins. What the player has asked for before comes once the function lets it. */
  STAGE_TAKEN: (command: Command) => boolean;
  /** The connection was lost, and the player is in play again. */
  RECONNECTED: undefined;
  REQUEST_REFUSED: Refusal;
  /** The services that come later have come, and have heard what the server had told them. */
  SERVICES_HERE: undefined;
}

export type NoticeName = keyof Notifications;

/** The names of those whose data is a `T`; without one, of those that need no data. */
export type NoticeOf<T = undefined> = { [N in NoticeName]: [T] extends [Notifications[N]] ? N : never }[NoticeName];

/** What the listener of a notification gets. */
export interface Notice<N extends NoticeName> {
  data: Notifications[N];
}

export type NoticeHandler<N extends NoticeName> = (notice: Notice<N>) => void;

/**
 * The server's half of the protocol: each code with the type of its payload; `null` where it has none. The service that
 * takes a code declares it in its own file, in the same way as a notification.
 */
export interface Answers {}

export type AnswerCode = keyof Answers;
