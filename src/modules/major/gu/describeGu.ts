import type { ShowcaseData } from '@/component';
import type { Figure } from '@/component/growth/ShowcaseFigure';
import { GameConfig } from '@/conf/GameConfig';
import type { GuTemplate } from '@/conf/gu/gu';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Gu } from '@/model/meta/gu/Gu';

/** Alive where it has joints, else its picture. */
export function figureOf({ id, assetsId }: GuTemplate): Figure {
  const assets = GameConfig.getAssetsTemplate(assetsId);
  if (GameUtil.useBones(assets)) return { assets: assetsId };
  const scale = (assets?.bonesConfig.offsetMap.guInfo?.scale ?? 100) / 100;
  return { url: AssetsUtil.getGuBodyUrl(id), scale };
}

/** The gu mother with these assets. */
export function motherFigure(assetsId: number): Figure {
  const isAlive = GameUtil.useBones(GameConfig.getAssetsTemplate(assetsId));
  return isAlive ? { assets: assetsId } : { url: AssetsUtil.getGuMuSoulUrl(assetsId), floats: true };
}

/** A gu as a `Showcase` shows it. */
export function describeGu(gu: Gu): ShowcaseData {
  const template = gu.getTemplate();
  const { name, color } = template;
  return {
    name,
    color,
    stars: { lit: gu.star, total: gu.getTopStar() },
    power: gu.getFc(),
    figure: figureOf(template),
  };
}
