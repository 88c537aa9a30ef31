import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { FloatingEntry } from './FloatingEntry';

it('takes taps on its picture and on all of its name', () => {
  const entry = new FloatingEntry(
    'ui/contest/button_daily.png',
    '登入獎勵',
    FeatureId.CONTEST_LOGINS,
    200,
    0,
    () => {},
  );
  const isHit = (y: number) => entry.findHit(100, y) === entry;
  expect([5, 180, 220, 230].map(isHit)).toEqual([true, true, true, false]);
});
