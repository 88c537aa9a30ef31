import { type Claim, ClaimRow } from '@/component';
import type { ElementTier } from '@/model/meta/trial/ElementTier';
import { GameResource } from '@/utils/GameResource';

/** A tier with a big award. */
export class ElementAwardPreViewItem extends ClaimRow<ElementTier> {
  protected override readonly events = { claim: 'E_ELEMENT_PATH', go: 'E_ELEMENT_PATH' };

  protected describe(tier: ElementTier): Claim {
    return {
      awards: tier.getTemplate().passAwardItems,
      text: GameResource.fill('通關<#o>第{0}層<#n>', tier.templateId),
      state: tier.receivePass ? 'received' : 'go',
    };
  }
}
