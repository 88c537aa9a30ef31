import type { Warrior } from '@/model/meta/warrior/Warrior';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import type { ShowcaseData } from './Showcase';

/** Banner and figure of a hero's form, for a `Showcase` or a `QualityBanner`. */
export function describeForm(form: WarriorFormState): ShowcaseData {
  const { name, elementType, initGrade, actualAssets } = form.template;
  return {
    name,
    color: form.getColor(),
    stars: { lit: form.getAwakenStar(), skin: form.getStarUrl(30) },
    element: elementType,
    legend: initGrade > 0,
    figure: { assets: actualAssets },
  };
}

/** The same with the stars that his card brings, whatever the player has made of him. */
export const describeCard = (form: WarriorFormState): ShowcaseData => ({
  ...describeForm(form),
  stars: { lit: form.template.initStar },
});

/** The same for the form that he is in, with his power. */
export const describeWarrior = (warrior: Warrior): ShowcaseData => ({
  ...describeForm(warrior.getForm()),
  power: warrior.getFc(),
});
