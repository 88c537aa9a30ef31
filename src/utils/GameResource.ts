import { DateUtil } from './DateUtil';

const WAN = 10_000;
const YI = 100_000_000;
const DIGITS = '零一二三四五六七八九';
const PLACES = ['', '十', '百', '千'];
const UNITS: [name: string, ms: number][] = [
  ['天', 86_400_000],
  ['小時', 3_600_000],
  ['分', 60_000],
  ['秒', 1000],
];
/** Every digit atlas holds the same characters, side by side. */
const ATLAS_CHARACTERS = '0123456789+-/:.,%x';

/** Texts made of patterns, numbers and durations, in the one form that all screens show. */
export class GameResource {
  static readonly FONT_NAME = 'body';
  static readonly SPACE = ' ';
  static readonly NEWLINE = '\n';

  static readonly NUM_LINKAGE = ATLAS_CHARACTERS;

  static readonly TEN_THOUSAND = 10_000;
  static readonly HUNDRED_THOUSAND = 100_000;
  static readonly TEN_MILLION = 10_000_000;
  /** The highest number that an input takes. */
  static readonly ONE_ZHAO = 1_000_000_000_000;

  /**
   * Fills "{0}", "{1}" … with the values; one without a value stays. A value that itself holds "{0}" is not filled again,
   * yet its tags count: what players wrote goes through `escapeText` first.
   */
  static fill(pattern: string, ...values: unknown[]): string {
    return pattern.replace(/\{(\d+)\}/g, (placeholder, i) => String(values[i] ?? placeholder));
  }

  /** "12.3萬" and "4.5億", rounded down; below `from` all digits. */
  static getLongNumber(value: number, from = GameResource.HUNDRED_THOUSAND): string {
    if (Math.abs(value) < from) return GameResource.getNumberText(value);
    if (Math.abs(value) >= YI) return `${shorten(value, YI)}億`;
    return Math.abs(value) >= WAN ? `${shorten(value, WAN)}萬` : GameResource.getNumberText(value);
  }

  /** Plain digits, so that an input can read them back. */
  static getNumberText(value: number | string): string {
    return String(Math.trunc(Number(value)) || 0);
  }

  /** "二十一" for 21, up to 9999. */
  static getCNDigits(value: number): string {
    if (value === 0) return DIGITS[0];
    const text = [...String(Math.trunc(value))]
      .map((digit, i, all) => (digit === '0' ? DIGITS[0] : DIGITS[Number(digit)] + PLACES[all.length - 1 - i]))
      .join('');
    return text.replace(/零+/g, '零').replace(/零$/, '').replace(/^一十/, '十');
  }

  /**
   * A text of at most `max` characters, the last one telling that some are left out. A name that is too long loses the number of
   * its server first.
   */
  static getShortStr(text: string, max = 9): string {
    if ([...text].length <= max) return text;
    const characters = [...GameResource.withoutServer(text)];
    return characters.length <= max ? characters.join('') : `${characters.slice(0, max - 1).join('')}…`;
  }

  /** "霽月" for "s12.霽月". */
  static withoutServer(name: string): string {
    return name.replace(/^s\d+\./i, '');
  }

  /** "2天3小時". A pattern takes it at "{0}", or the time itself at "{hh}", "{mm}", "{ss}". */
  static getRemainTime(ms: number, pattern = '{0}'): string {
    return GameResource.fill(DateUtil.formatTime(ms, pattern), GameResource.getFormatRemainTime(ms));
  }

  static getRemainTimeEmpty(ms: number): string {
    return ms > 0 ? GameResource.getFormatRemainTime(ms) : '';
  }

  /** The two largest units: "2天3小時", "5分", "8秒". */
  static getFormatRemainTime(ms: number): string {
    return joinUnits(ms, 2);
  }

  /** "2天3小時20分", seconds only within the last minute. */
  static getFormatTimeCN(ms: number): string {
    return joinUnits(ms, 3);
  }

  /** "2天03:20:05". */
  static getFormatTimeDMS(ms: number): string {
    return DateUtil.formatTime(ms, '{{D}天}{hh}:{mm}:{ss}');
  }

  /** "51:20:05". */
  static getFormatTime(ms: number): string {
    return DateUtil.formatTime(ms, '{hh}:{mm}:{ss}');
  }

  /** How long ago something happened. */
  static getFormatBeforeTime(ms: number): string {
    if (ms < 60_000) return '剛剛';
    return DateUtil.formatTime(ms, ms < 3_600_000 ? '{m}分鐘前' : ms < 86_400_000 ? '{h}小時前' : '{D}天前');
  }
}

/** One decimal at most, rounded towards 0. */
function shorten(value: number, unit: number): string {
  return String(Math.trunc(value / (unit / 10)) / 10);
}

/** Begins with the largest unit that isn't 0 and leaves out those after it that are. */
function joinUnits(ms: number, count: number): string {
  let rest = Math.max(0, ms) || 0;
  const first = UNITS.findIndex(([, size]) => rest >= size);
  if (first < 0) return '0秒';
  // Seconds are of interest only when there are no hours.
  const units = UNITS.slice(first, Math.min(first + count, first < 2 ? 3 : 4));
  return units
    .map(([name, size]) => {
      const value = Math.floor(rest / size);
      rest %= size;
      return value ? value + name : '';
    })
    .join('');
}
