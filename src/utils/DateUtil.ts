import { clock, type Fn, phoneTime } from '@/engine';
import { DAY, HOUR, MINUTE, SECOND, WEEK } from '@/utils/spans';
import { CallbackList } from './CallbackList';

/** 1 January 1970 was a Thursday; weeks start on Monday. */
const THURSDAY = 3 * DAY;

/** Set back by less, the clock was only ahead by what a message takes: what has begun doesn't begin a second time. */
const JOURNEY_AT_MOST = 10 * SECOND;

/** A stretch of server time with those who want to know when the next one begins. */
class Period {
  readonly callbacks: CallbackList;
  private last = Number.NaN;

  constructor(
    name: string,
    private readonly numberOf: (time: number) => number,
  ) {
    this.callbacks = new CallbackList(name);
  }

  start(now: number): void {
    this.last = this.numberOf(now);
  }

  /** After a long sleep several have passed, which is told once. */
  check(now: number): void {
    const current = this.numberOf(now);
    if (Number.isNaN(this.last)) this.last = current;
    if (current <= this.last) return;
    this.last = current;
    this.callbacks.run();
  }
}

/**
 * The server's clock, and everything that happens with it. All times are ms of server time;
 * days, weeks and months are those of the server's time zone, whatever the phone's own is.
 */
export class DateUtil {
  private static serverLead = 0;
  private static offset = -new Date().getTimezoneOffset() * MINUTE;
  private static synchronised = false;
  private static lastSecond = 0;

  private static readonly frames = new CallbackList('frame callback');
  private static readonly roleFrames = new CallbackList('role frame callback');
  private static readonly seconds = new CallbackList('second callback');
  private static readonly minutes = new Period('minute callback', (t) => Math.floor((t + DateUtil.offset) / MINUTE));
  private static readonly hours = new Period('hour callback', (t) => Math.floor((t + DateUtil.offset) / HOUR));
  private static readonly days = new Period('daily callback', (t) => DateUtil.getPassDays(t));
  private static readonly weeks = new Period('week callback', (t) => weekNumber(t, DateUtil.offset));

  /** Sets the clock at a handshake. `offset` is the server's time zone in ms east of UTC. */
  static init(localNow: number, serverTime: number, offset: number): void {
    const wasSetBack = serverTime < DateUtil.now() - JOURNEY_AT_MOST;
    DateUtil.serverLead = serverTime - localNow;
    DateUtil.offset = offset;
    // The phone's own date may be any: the step from it to the server's is no new day.
    if (DateUtil.synchronised && !wasSetBack) return;
    DateUtil.synchronised = true;
    for (const period of DateUtil.periods()) period.start(serverTime);
  }

  /** The operator's answers tell the time before the first handshake does. The phone's own clock may be any. */
  static foretell(time: number): void {
    if (DateUtil.synchronised || !time) return;
    DateUtil.serverLead = time - phoneTime();
    for (const period of DateUtil.periods()) period.start(time);
  }

  /** The server has told its time at some moment of the last `journey` ms. A clock that agrees with that stays as it is. */
  static correct(serverTime: number, journey: number): void {
    const now = DateUtil.now();
    const right = Math.min(Math.max(now, serverTime), serverTime + journey);
    if (right !== now) DateUtil.init(phoneTime(), right, DateUtil.offset);
  }

  /** Back to the moment before the start: tests begin here. */
  static reset(): void {
    DateUtil.synchronised = false;
  }

  /** Until somebody has told the time it is the phone's own. */
  static now(): number {
    return phoneTime() + DateUtil.serverLead;
  }

  /** One step of the game's clock: runs what is due. */
  static tick(): void {
    const now = DateUtil.now();
    const second = Math.floor(now / SECOND);
    if (second !== DateUtil.lastSecond) {
      DateUtil.lastSecond = second;
      // The new day first: what redraws each second should already see it.
      for (const period of DateUtil.periods()) period.check(now);
      DateUtil.seconds.run();
    }
    DateUtil.frames.run();
    DateUtil.roleFrames.run();
  }

  private static periods(): Period[] {
    return [DateUtil.days, DateUtil.weeks, DateUtil.hours, DateUtil.minutes];
  }

  /** Each second. */
  static onTimer(caller: unknown, fn: Fn): void {
    DateUtil.seconds.add(caller, fn);
  }

  static offTimer(caller: unknown, fn: Fn): void {
    DateUtil.seconds.remove(caller, fn);
  }

  /** Each step of the game's clock (40 ms). */
  static onFrame(caller: unknown, fn: Fn): void {
    DateUtil.frames.add(caller, fn);
  }

  static offFrame(caller: unknown, fn: Fn): void {
    DateUtil.frames.remove(caller, fn);
  }

  /** At the rate of walking roles, after the frame callbacks. */
  static onRoleFrame(caller: unknown, fn: Fn): void {
    DateUtil.roleFrames.add(caller, fn);
  }

  static onMinute(caller: unknown, fn: Fn): void {
    DateUtil.minutes.callbacks.add(caller, fn);
  }

  static onHour(caller: unknown, fn: Fn): void {
    DateUtil.hours.callbacks.add(caller, fn);
  }

  /** At the server's midnight, higher priority first. */
  static onDaily(caller: unknown, fn: Fn, priority = 0): void {
    DateUtil.days.callbacks.add(caller, fn, priority);
  }

  static offDaily(caller: unknown, fn: Fn): void {
    DateUtil.days.callbacks.remove(caller, fn);
  }

  /** When Monday begins. */
  static onWeek(caller: unknown, fn: Fn): void {
    DateUtil.weeks.callbacks.add(caller, fn);
  }

  static isToday(time: number): boolean {
    return DateUtil.checkSameDay(time, DateUtil.now());
  }

  static checkSameDay(a: number, b: number): boolean {
    return DateUtil.getPassDays(a) === DateUtil.getPassDays(b);
  }

  static checkSameWeek(a: number, b: number): boolean {
    return weekNumber(a, DateUtil.offset) === weekNumber(b, DateUtil.offset);
  }

  static checkSameMonth(a: number, b: number): boolean {
    return DateUtil.getMonthZero(a) === DateUtil.getMonthZero(b);
  }

  /** The midnight at which the time's day began. */
  static getDailyZero(time: number): number {
    return DateUtil.getPassDays(time) * DAY - DateUtil.offset;
  }

  /** How much of its day has passed at the time. */
  static getDailyTime(time: number): number {
    return time - DateUtil.getDailyZero(time);
  }

  /** The number of the time's day; the difference of two is a count of days. */
  static getPassDays(time: number): number {
    return Math.floor((time + DateUtil.offset) / DAY);
  }

  /** Whole days from the first time's day to the second one's. */
  static getOffsetOfTowDate(a: number, b: number): number {
    return DateUtil.getPassDays(b) - DateUtil.getPassDays(a);
  }

  /** The start of the n-th week after the time's own. */
  static getWeekZeroOffset(time: number, weeks: number): number {
    return (weekNumber(time, DateUtil.offset) + weeks) * WEEK - THURSDAY - DateUtil.offset;
  }

  /** 1 to 12. */
  static getMonth(time: number): number {
    return DateUtil.toServerDate(time).getUTCMonth() + 1;
  }

  /** The start of the time's month. */
  static getMonthZero(time: number): number {
    const date = DateUtil.toServerDate(time);
    return Date.UTC(date.getUTCFullYear(), date.getUTCMonth()) - DateUtil.offset;
  }

  /** A date as text: "{YYYY}" "{MM}" "{DD}" "{hh}" "{mm}" "{ss}", and without leading zeros "{M}" "{D}" "{h}" "{m}" "{s}". */
  static format(time: number, pattern: string): string {
    const date = DateUtil.toServerDate(time);
    return fill(pattern, {
      Y: date.getUTCFullYear(),
      M: date.getUTCMonth() + 1,
      D: date.getUTCDate(),
      h: date.getUTCHours(),
      m: date.getUTCMinutes(),
      s: date.getUTCSeconds(),
    });
  }

  /**
   * A duration as text: "{D}" "{h}" "{m}" "{s}", two digits with "{hh}" "{mm}" "{ss}".
   * The largest unit of the pattern holds all that is above it. A group in double braces, as "{{D}天}", is left out at 0.
   * `bareSeconds` also fills an "ss" without braces.
   */
  static formatTime(ms: number, pattern: string, bareSeconds = false, ..._more: boolean[]): string {
    let rest = Math.max(0, ms) || 0;
    const values: Record<string, number> = {};
    for (const [unit, size] of DURATIONS) {
      if (!pattern.includes(`{${unit}`)) continue;
      values[unit] = Math.floor(rest / size);
      rest %= size;
    }
    const text = fill(
      pattern.replace(/\{(\{([Dhms])\2?\}[^{}]*)\}/g, (_, group, unit) => (values[unit] ? group : '')),
      values,
    );
    return bareSeconds ? text.replace(/\bss/, pad(values.s ?? Math.floor(rest / SECOND))) : text;
  }

  /** Reads a date text of the server list, such as "2024-05-01 10:00:00", in the server's time zone. NaN when it is none. */
  static parse(text: string): number {
    const parts = /^\s*(\d{4})[-/.](\d{1,2})[-/.](\d{1,2})(?:[ T]+(\d{1,2}):(\d{1,2})(?::(\d{1,2}))?)?\s*$/.exec(text);
    if (!parts) return Date.parse(text);
    const [year, month, day, hour = 0, minute = 0, second = 0] = parts.slice(1).map((part) => Number(part ?? 0));
    return Date.UTC(year, month - 1, day, hour, minute, second) - DateUtil.offset;
  }

  /** A date whose UTC fields read as the server's local ones. */
  private static toServerDate(time: number): Date {
    return new Date(time + DateUtil.offset);
  }
}

const DURATIONS: [unit: string, ms: number][] = [
  ['D', DAY],
  ['h', HOUR],
  ['m', MINUTE],
  ['s', SECOND],
];

function weekNumber(time: number, offset: number): number {
  return Math.floor((time + offset + THURSDAY) / WEEK);
}

function fill(pattern: string, values: Record<string, number>): string {
  return pattern.replace(/\{([YMDhms])\1*\}/g, (placeholder, unit) => {
    const value = values[unit];
    if (value === undefined) return placeholder;
    return placeholder.length > 3 ? pad(value) : String(value);
  });
}

function pad(value: number): string {
  return String(value).padStart(2, '0');
}

clock.frameLoop(null, 1, DateUtil, DateUtil.tick);
