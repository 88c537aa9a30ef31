import { ClientConfig } from '@/conf/ClientConfig';
import { ServerData } from '@/model/meta/account/ServerData';
import { ServerInfo } from '@/model/meta/account/ServerInfo';
import { ServerPage } from '@/model/meta/account/ServerPage';
import { ownField, SECRET_FIELDS } from './plainData';

/** Names and numbers, joined by dots or in brackets: `model.questsData.questsDic[10001].status`. */
const PATH = /^\w+(\.[\w$]+|\[[\w$-]+\])*$/;
const INHERITED = ['__proto__', 'prototype', 'constructor'];
/** Settings that are no texts, and still say where the login goes or who may look into it. */
const FIXED_SETTINGS = ['ssl', 'port', 'sslPort', 'debugPlatform'];

interface Place {
  /** From the root to the object that holds the value. */
  holders: object[];
  name: string;
  field: PropertyDescriptor;
}

/** Reads and writes the client's state by a path. Only data is reached that an object has itself. */
export class ModelUtil {
  /** Where paths begin, by their first name. */
  static readonly MODEL_DATA_MAP = new Map<string, object>();

  /** Undefined where the path leads nowhere. */
  static parseModel(path: unknown): unknown {
    if (typeof path !== 'string') return undefined;
    return ModelUtil.MODEL_DATA_MAP.get(path.trim()) ?? find(path)?.field.value;
  }

  /** Gives the new value; undefined when nothing was written. */
  static editModel(path: unknown, value: unknown): unknown {
    const place = typeof path === 'string' ? find(path) : null;
    if (!place?.field.writable || value === undefined || leadsLogin(place, value)) return undefined;
    const holder = place.holders.at(-1)!;
    Reflect.set(holder, place.name, value);
    if ('update' in holder && typeof holder.update === 'function') holder.update();
    return value;
  }
}

function find(path: string): Place | null {
  if (!PATH.test(path.trim())) return null;
  const [root, ...names] = path.match(/[\w$-]+/g)!;
  let value: unknown = ModelUtil.MODEL_DATA_MAP.get(root);
  let place: Place | null = null;
  const holders: object[] = [];
  for (const name of names) {
    const field = ownField(value, name);
    if (!field || INHERITED.includes(name) || SECRET_FIELDS.has(name)) return null;
    holders.push(value as object);
    place = { holders, name, field };
    value = field.value;
  }
  return place;
}

/** Whoever could change an address could have the token sent to him, or a script of his own loaded. */
function leadsLogin({ holders, name, field: { value } }: Place, newValue: unknown): boolean {
  if (holders[0] === ClientConfig) {
    const isSwitch = holders.length === 1 && (typeof value === 'boolean' || typeof value === 'number');
    // Numbers are filled into addresses: a text in the place of one could lead anywhere.
    return !isSwitch || typeof newValue !== typeof value || FIXED_SETTINGS.includes(name);
  }
  return [...holders, value].some((one) => [ServerData, ServerPage, ServerInfo].some((kind) => one instanceof kind));
}
