import { expect, it } from 'vitest';
import { beardOf } from '../../art/head';
import { lookOf } from '../../art/look';
import { firstForms, forms, sexOf } from './heroes';

const WOMAN = 2;

it('gives each hero a head that nobody else has', () => {
  const heads = firstForms.map(({ assets }) => lookOf(assets).hair);
  expect(firstForms.filter((_, i) => heads.indexOf(heads[i]) < i).map(({ hero }) => hero)).toEqual([]);
});

it('draws no heroine with a beard', () => {
  const bearded = forms.filter(({ assets }) => beardOf(lookOf(assets)));
  expect(bearded.filter(({ warriorId }) => sexOf(warriorId) === WOMAN)).toEqual([]);
});
