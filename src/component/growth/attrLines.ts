import { onPaper } from '@/component/layout/tokens';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { AttrLine } from './AttrRows';

/** Some things raise either attack at once. */
const KEYS = ['att', ...PropertyConstants.DEFAULT_PROP_LIST];

const pick = (record: object | null) => PropertyConstants.pick(record ?? {}, KEYS);

/** A line for each attribute that either record has. With `next`, each says what it will be. */
export function attrLines(record: object | null, next: object | null = null): AttrLine[] {
  const [now, then] = [pick(record), pick(next)];
  return Object.keys(pick({ ...now, ...then })).map((key) => {
    const write = (value = 0) => `+${PropertyConstants.getFormatValue(key, value)}`;
    return { name: PropertyConstants.getShortTitle(key), value: write(now[key]), next: next && write(then[key]) };
  });
}

/** The attributes of a record in one tagged line. */
export function attrText(record: object, color = onPaper.good): string {
  return PropertyConstants.getValueDescList(record, Object.keys(pick(record)), 0, ' +', color).join('　');
}
