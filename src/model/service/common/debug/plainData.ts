import { ClientConfig } from '@/conf/ClientConfig';
import { EventNode } from '@/engine';
import { GameData } from '@/model/meta/GameData';

/** Fields that let whoever knows them into the player's account. */
export const SECRET_FIELDS: ReadonlySet<string> = new Set([
  'token',
  'access_token',
  'pwd',
  'superToken',
  'quicklyLoginKey',
  'loginParam',
  '__sdkUserInfo',
]);

const DEEPEST = 6;
/** As JSON. With its marks and what is put around it, an answer stays below 256 kB. */
const MOST_BYTES = 250_000;
/** A shorter password stands in many harmless texts. */
const TELLING_LENGTH = 8;

const CUT = '[cut: too large]';
const TOO_DEEP = '[too deep]';
const REPEATED = '[repeated]';
const SECRET = '[secret]';

/** A copy of anything that may leave the device: data alone, no secret, and neither too deep nor too large. */
export function plainData(value: unknown): unknown {
  return new Copy().of(value, 0);
}

/** What is told of something that has failed. */
export function faultData(fault: unknown): { msg: string; stack: string } {
  return fault instanceof Error ? { msg: fault.message, stack: fault.stack ?? '' } : { msg: String(fault), stack: '' };
}

/** Runs no getter, and finds nothing that is inherited. */
export function ownField(holder: unknown, name: string): PropertyDescriptor | null {
  const field = Object(holder) === holder ? Object.getOwnPropertyDescriptor(holder, name) : undefined;
  return field && 'value' in field && typeof field.value !== 'function' ? field : null;
}

class Copy {
  private room = MOST_BYTES;
  private readonly seen = new Set<unknown>();
  /** They also lie where no name tells of them, as in the field into which the password was typed. */
  private readonly secrets = [
    ClientConfig.pwd,
    ClientConfig.userInfo?.token,
    ClientConfig.superData?.superToken,
    GameData.quicklyLoginKey,
  ].filter((secret): secret is string => !!secret);

  of(value: unknown, depth: number): unknown {
    if (typeof value === 'string') return this.text(value);
    if (typeof value === 'number' || typeof value === 'boolean') return this.count(value);
    if (Object(value) !== value) return this.count(null);
    if (this.seen.has(value)) return this.count(REPEATED);
    if (depth >= DEEPEST) return this.count(TOO_DEEP);
    this.seen.add(value);
    this.count([]);
    if (ArrayBuffer.isView(value)) return this.count(`[${value.byteLength} bytes]`);
    if (Array.isArray(value) || value instanceof Set) return this.list(value, depth + 1);
    return this.record(value as object, depth + 1);
  }

  private list(values: Iterable<unknown>, depth: number) {
    const copy: unknown[] = [];
    for (const value of values) {
      if (this.room <= 0) return [...copy, CUT];
      copy.push(this.of(typeof value === 'function' ? null : value, depth));
    }
    return copy;
  }

  private record(holder: object, depth: number) {
    const fields: [string, unknown][] = [];
    for (const name of Object.keys(holder)) {
      const field = ownField(holder, name);
      // Those who listen to data are the screens, with all that they show.
      const isListeners = name === 'listeners' && holder instanceof EventNode;
      if (field?.value === undefined || isListeners || SECRET_FIELDS.has(name)) continue;
      if (this.room <= 0) return Object.fromEntries([...fields, [CUT, true]]);
      fields.push([this.text(name), this.of(field.value, depth)]);
    }
    return Object.fromEntries(fields);
  }

  private text(text: string): string {
    const tells = (secret: string) => (secret.length < TELLING_LENGTH ? text === secret : text.includes(secret));
    if (this.secrets.some(tells)) return this.count(SECRET);
    const bytes = bytesOf(text);
    if (bytes <= this.room) {
      this.room -= bytes + 1;
      return text;
    }
    // No character takes more than six bytes.
    const start = text.slice(0, Math.max(0, this.room / 6));
    this.room = 0;
    return start + CUT;
  }

  /** With the comma or colon behind it. */
  private count<T>(value: T): T {
    this.room -= JSON.stringify(value).length + 1;
    return value;
  }
}

/** At most, as JSON. Encoding each text would take most of the time of a long list. */
function bytesOf(text: string): number {
  const json = JSON.stringify(text);
  let bytes = json.length;
  for (let i = 0; i < json.length; i++) if (json.charCodeAt(i) > 0x7f) bytes += 2;
  return bytes;
}
