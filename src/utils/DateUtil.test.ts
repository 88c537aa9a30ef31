/*
 * Moves a faked phone clock and checks what `DateUtil` then tells and whom it calls, then how it
 * writes durations. Its state lives in static fields, so the hooks load a fresh copy for each
 * test. Time goes by through `pass`, which also ticks by hand. Tests that need the server's time
 * set it with `init`; the others run on the phone's own.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { DAY, HOUR } from '@/utils/spans';

/**
 * Added to UTC, which makes 16:00 UTC on 2 May the midnight that begins 3 May.
 */
const TAIPEI = 8 * HOUR;
/** 3 May 2024, a Friday, midnight in Taipei. */
const FRIDAY = Date.UTC(2024, 4, 2, 16);

/**
 * Only the types are taken here: a static import would keep one copy, with its clock and
 * callbacks, for all tests.
 */
let DateUtil: typeof import('./DateUtil').DateUtil;
let setFaultSink: typeof import('@/engine').setFaultSink;

beforeEach(async () => {
  // A phone in another zone than the server's
  vi.stubEnv('TZ', 'America/Los_Angeles');
  vi.useFakeTimers({ now: FRIDAY - DAY, toFake: ['Date', 'performance'] });
  // Must come before both imports, so that `setFaultSink` belongs to the same new engine that
  // `DateUtil` reports to.
  vi.resetModules();
  ({ setFaultSink } = await import('@/engine'));
  ({ DateUtil } = await import('./DateUtil'));
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

/**
 * One jump and one tick, however long the time: midnights skipped on the way are seen together.
 */
function pass(ms: number) {
  vi.advanceTimersByTime(ms);
  DateUtil.tick();
}

describe('the server clock', () => {
  it("brings the new day once at the server's midnight, by priority, also after two days of sleep", () => {
    const calls: string[] = [];
    DateUtil.onDaily(null, () => calls.push('others'));
    // Registered second but called first, because of its priority.
    DateUtil.onDaily(null, () => calls.push('profile'), 2 ** 31 - 1);
    DateUtil.init(Date.now(), FRIDAY - 2000, TAIPEI);
    DateUtil.tick();
    pass(1000);
    expect(calls).toEqual([]);
    expect(DateUtil.isToday(FRIDAY - 1)).toBe(true);
    pass(1000);
    expect(DateUtil.isToday(FRIDAY - 1)).toBe(false);
    expect(calls).toEqual(['profile', 'others']);
    pass(2 * DAY);
    // Two midnights went by in one tick, which adds one call for each of the two callbacks: 2 + 2.
    expect(calls).toHaveLength(4);
  });

  it.each([
    ['a moment, and midnight has been', 3000, 2000, 0],
    ['a day, and the next midnight counts again', DAY, DAY + 1000, 1],
  ])('is set back by %s', (_, back, wait, days) => {
    DateUtil.init(Date.now(), FRIDAY - 1000, TAIPEI);
    pass(2000);
    const newDay = vi.fn();
    DateUtil.onDaily(null, newDay);
    // The clock stands at FRIDAY + 1000. Back by 3 s is within the tolerated 10 s, so Friday stays
    // counted and reaching midnight again calls nobody. Back by a day restarts the periods on
    // Thursday, so Friday's midnight is new.
    DateUtil.init(Date.now(), DateUtil.now() - back, TAIPEI);
    pass(wait);
    expect(newDay).toHaveBeenCalledTimes(days);
  });

  it('goes on whatever the player does to the clock of his phone', () => {
    DateUtil.init(Date.now(), FRIDAY - HOUR, TAIPEI);
    const newDay = vi.fn();
    DateUtil.onDaily(null, newDay);
    for (const step of [-HOUR, 2 * DAY]) {
      vi.setSystemTime(Date.now() + step);
      pass(1000);
    }
    // Only the two passed seconds count; the jumps of the phone's date neither move the server
    // clock nor bring a day.
    expect([DateUtil.now(), newDay.mock.calls.length]).toEqual([FRIDAY - HOUR + 2000, 0]);
    pass(HOUR);
    expect(newDay).toHaveBeenCalledTimes(1);
  });

  it('tells whole ms, since the server takes no others', () => {
    DateUtil.init(Date.now(), FRIDAY, TAIPEI);
    // Rounding would give 1001; the fraction has to be cut.
    pass(1000.6);
    expect(DateUtil.now()).toBe(FRIDAY + 1000);
  });

  it.each([
    ['a little ahead, as of an answer that was slow', -300, 500, 0],
    ['behind, since the phone has slept', 8 * HOUR, 500, 8 * HOUR],
    ['ahead by more than the answer took', -5000, 500, -4500],
  ])('hears the time of the server with each answer: %s', (_, told, journey, moved) => {
    DateUtil.init(Date.now(), FRIDAY, TAIPEI);
    // The right time lies between the told one and `journey` later, and the clock moves just to
    // the nearer end. Told -300 with 500 allows -300 to 200, so 0 stays; told -5000 allows up to
    // -4500.
    DateUtil.correct(FRIDAY + told, journey);
    expect(DateUtil.now()).toBe(FRIDAY + moved);
  });

  it("starts weeks on Monday and counts days by the server's date", () => {
    DateUtil.init(Date.now(), FRIDAY, TAIPEI);
    const monday = FRIDAY + 3 * DAY;
    expect(DateUtil.getWeekZeroOffset(FRIDAY, 1)).toBe(monday);
    expect(DateUtil.checkSameWeek(monday - 1, FRIDAY)).toBe(true);
    expect(DateUtil.checkSameWeek(monday, FRIDAY)).toBe(false);
    // Two minutes apart, yet on both sides of midnight, hence one day.
    expect(DateUtil.getOffsetOfTowDate(FRIDAY - 60_000, FRIDAY + 60_000)).toBe(1);
    expect(DateUtil.getMonthZero(FRIDAY)).toBe(FRIDAY - 2 * DAY);
    expect(DateUtil.parse('2024-05-03 00:00:00')).toBe(FRIDAY);
    expect(DateUtil.format(FRIDAY + 9 * HOUR, '{YYYY}.{MM}.{DD} {M}月{D}日{h}點 {hh}:{mm}')).toBe(
      '2024.05.03 5月3日9點 09:00',
    );
  });

  it('calls each second, not for callers that are gone, and on after a failure', () => {
    const calls: string[] = [];
    const view = { destroyed: false };
    setFaultSink(() => calls.push('fault'));
    // Registered first, so that the calls after it prove that its failure doesn't end the run.
    DateUtil.onTimer(null, () => {
      throw new Error('broken screen');
    });
    DateUtil.onTimer(view, () => calls.push('view'));
    DateUtil.onTimer(null, () => calls.push('game'));
    pass(1000);
    view.destroyed = true;
    // Still within the same second, so this tick calls nobody; the next 600 ms complete it.
    pass(400);
    pass(600);
    expect(calls).toEqual(['fault', 'view', 'game', 'fault', 'game']);
  });

  it('keeps no view that waited for midnight and closed before it', () => {
    for (let i = 0; i < 5; i++) {
      const view = { destroyed: false };
      DateUtil.onDaily(view, () => {});
      view.destroyed = true;
    }
    // No tick runs here, so the closed views can leave only when the next one registers. The fifth
    // has none after it and remains.
    expect(DateUtil['days'].callbacks['entries'].filter(({ caller }) => caller).length).toBe(1);
  });
});

// 90,061,000 ms are 1 day, 1 hour, 1 minute and 1 second. Without "{D}" the day goes into the
// hours, 24 + 1 = 25; a numbered placeholder such as "{0}" stays for a later fill.
it.each([
  [90_061_000, '{{D}天}{hh}:{mm}:{ss}', '1天01:01:01'],
  [3_661_000, '{{D}天}{hh}:{mm}:{ss}', '01:01:01'],
  [90_061_000, '{hh}:{mm}:{ss}', '25:01:01'],
  [3_661_000, '{mm}:{ss}', '61:01'],
  [90_061_000, '{{D}天}{{h}小時}', '1天1小時'],
  [90_061_000, '<#g>{hh}:{mm}:{ss}<#n>在{0}發現了{1}', '<#g>25:01:01<#n>在{0}發現了{1}'],
  [-5, '{mm}:{ss}', '00:00'],
  [1_800_000, '吆喝時長累計最多{m}分鐘', '吆喝時長累計最多30分鐘'],
])('writes a duration of %d ms as %s', (ms, pattern, text) => {
  expect(DateUtil.formatTime(ms, pattern)).toBe(text);
});

it('fills a bare "ss" when it is asked to', () => {
  // The pattern has no unit in braces, so the seconds come from the whole duration.
  expect(DateUtil.formatTime(3000, 'ss秒後繼續', true)).toBe('03秒後繼續');
  expect(DateUtil.formatTime(3000, 'ss秒後繼續')).toBe('ss秒後繼續');
});
