import { ElfContext } from '@/model/meta/elf/ElfContext';
import { ElfTreasureData } from '@/model/meta/elf/ElfTreasureData';
import { ElfCmd } from '@/modules/major/commands';
import { AbstractPopupMediator } from '@/view';
import type { ElfTreasureLevelResultView } from './ElfTreasureLevelResultView';

export class ElfTreasureLevelResultViewMediator extends AbstractPopupMediator<ElfTreasureLevelResultView> {
  /** It leads on to the popup of advanced tracking, over its tab; but not when something else takes its place. */
  override closeHandler(): void {
    super.closeHandler();
    ElfCmd.start(new ElfContext(ElfTreasureData.LEVEL_FEATURE));
  }
}
