import { expect, it } from 'vitest';
import { lookOf } from '../../art/look';
import { forms, sexOf } from './heroes';

const WOMAN = 2;

it('draws no heroine with a beard', () => {
  const bearded = forms.filter(({ assets }) => ['elder', 'rough'].includes(lookOf(assets).face));
  expect(bearded.filter(({ warriorId }) => sexOf(warriorId) === WOMAN)).toEqual([]);
});
