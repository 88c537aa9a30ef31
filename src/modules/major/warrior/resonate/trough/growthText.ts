import type { Warrior } from '@/model/meta/warrior/Warrior';
import { GameResource } from '@/utils/GameResource';

/** A talent level and a level of cultivation as two tagged texts. `color` is the letter of a tag. */
export const growthTexts = (
  { talentLevel, fosterLevel }: Pick<Warrior, 'talentLevel' | 'fosterLevel'>,
  color = 'g',
) => [
  GameResource.fill('天賦<#{0}>{1}級<#n>', color, talentLevel),
  GameResource.fill('修煉<#{0}>{1}層<#n>', color, fosterLevel + 1),
];
