import { CountPopup } from '@/component';
import { GameResource } from '@/utils/GameResource';
import type { BountyPass } from './BountyPass';

/** How many levels the player wants for jade, and what they bring him. */
export class BattlePassLevelBuyView extends CountPopup {
  constructor(readonly pass: BountyPass) {
    const data = pass.getData();
    super({
      title: '購買等級',
      of: data,
      max: () => data.levelsLeft,
      price: (count) => data.getLevelPrice(count),
      text: (count) => GameResource.fill('升至<#o>{0}級<#n>，可領取以下獎勵', pass.getState().level + count),
      awards: (count) => pass.getLevelAwards(count),
    });
  }
}
