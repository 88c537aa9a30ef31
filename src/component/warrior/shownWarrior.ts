import type { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import { WarriorTemplate } from '@/conf/warrior/WarriorTemplate';
import { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import { shownStars } from '@/model/meta/warrior/shownStars';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';

/** Everybody who has a hero's cell: heroes, their forms, templates of both, and fighters. */
export type WarriorSource = Warrior | WarriorFormState | WarriorFormTemplate | WarriorTemplate | FightWarrior | null;

/** What a cell shows of somebody. */
export interface ShownWarrior {
  head: number;
  color: number;
  /** 0: of a template. */
  level: number;
  star: number;
  starUrl: string;
  form: WarriorFormTemplate | null;
  /** The player has him. */
  isOwned: boolean;
}

const STAR = 'ui/custom/star_30.png';

export function showWarrior(source: WarriorSource): ShownWarrior | null {
  if (!source) return null;
  if (source instanceof Warrior) return ofForm(source.getForm());
  if (source instanceof WarriorFormState) return ofForm(source);
  if (source instanceof FightWarrior) {
    const { bodyAssets: head, level, star, awakenStage } = source;
    const { count, kind } = shownStars(star, awakenStage);
    const starUrl = `ui/custom/${kind}_30.png`;
    return {
      head,
      color: source.getColor(),
      level,
      star: count,
      starUrl,
      form: source.getFormTemplate(),
      isOwned: true,
    };
  }
  const form = source instanceof WarriorTemplate ? source.getInitFormTemplate() : source;
  return {
    head: form.actualAssets,
    color: form.initColor,
    level: 0,
    star: form.initStar,
    starUrl: STAR,
    form,
    isOwned: GameData.warriorData.getWarrior(form.warriorId)?.recruited ?? false,
  };
}

function ofForm(form: WarriorFormState): ShownWarrior {
  return {
    head: form.template.actualAssets,
    color: form.getColor(),
    level: form.warrior.recruited ? form.warrior.level : 0,
    star: form.getAwakenStar(),
    starUrl: form.getStarUrl(30),
    form: form.template,
    isOwned: form.warrior.recruited,
  };
}
