import { AbstractFullTabPopupMediator } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { PreLoadObj } from '@/media/PreLoadObj';
import type { ElfContext } from '@/model/meta/elf/ElfContext';
import { ElfTreasureData } from '@/model/meta/elf/ElfTreasureData';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { type ElfCmd, ElfTreasureLevelCmd } from '../commands';
import { ElfView } from './ElfView';

const GROUNDS: Record<number, string> = {
  1900101: 'elf_formation_bg.jpg',
  1900103: 'elf_star_bg.jpg',
  1900104: 'elf_resolve_bg.jpg',
  1900105: 'elf_treasure_bg.jpg',
};

declare module '@/core/mvc' {
  interface Notifications {
    /** The feature whose tab the open screen is to show. */
    ELF_OPEN_ELF_RECEIVE: number;
  }
}

export class ElfViewMediator extends AbstractFullTabPopupMediator<ElfView, ElfCmd> {
  override closeWhenFullPopup = false;

  override onRegister(): void {
    const { context } = this.command;
    GameData.elfData.selectElfItem = context?.targetElf ?? null;
    super.onRegister();
    this.openBeyondTab(context);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ELF_OPEN_ELF_RECEIVE', this.onOpenTab);
  }

  override onStartAgain(context: ElfContext | undefined): void {
    if (!context) return;
    const { currentFeature } = this.view;
    if (context.targetElf) GameData.elfData.selectElfItem = context.targetElf;
    this.notify('ELF_OPEN_ELF_RECEIVE', context.featureId);
    if (context.targetElf && currentFeature === this.view.currentFeature) this.createTabView();
    this.openBeyondTab(context);
  }

  override onRemove(): void {
    GameData.elfData.selectElfItem = null;
    super.onRemove();
  }

  override onFeatureSelected(feature: Feature): void {
    if (ElfView.isBarred(feature)) TipsView.showAlert('獲取禦靈後開啟');
    else super.onFeatureSelected(feature);
  }

  override getUIBgUrl(featureId: number): PreLoadObj | null {
    const level = featureId === FeatureId.ELF_TREASURE ? GameData.profile.elfTreasureLevel : 0;
    const ground = level > 0 ? `elf_treasure_bg_${level}.jpg` : GROUNDS[featureId];
    return ground ? PreLoadObj.create(AssetsUtil.getUIBgUrl(ground), this.view) : null;
  }

  private onOpenTab({ data }: Notice<'ELF_OPEN_ELF_RECEIVE'>): void {
    const tab = ElfView.tabOf(data);
    if (tab?.open) this.onFeatureSelected(tab);
  }

  /** Advanced tracking is a popup over its tab. It opens only now, or this screen would close it. */
  private openBeyondTab(context: ElfContext | undefined): void {
    if (context?.featureId === ElfTreasureData.LEVEL_FEATURE) ElfTreasureLevelCmd.start();
  }
}
