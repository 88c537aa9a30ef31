import { Command } from '@/core/mvc';
import type { Callback } from '@/engine';
import type { ArtifactContext } from '@/model/meta/ArtifactContext';
import type { ElfContext } from '@/model/meta/ElfContext';
import type { FavorInfoContext } from '@/model/meta/FavorInfoContext';
import type { FeatureTable } from '@/model/meta/FeatureTable';
import type { GuContext } from '@/model/meta/GuContext';
import type { ShopGroupContext } from '@/model/meta/ShopGroupContext';
import type { TabContext } from '@/model/meta/TabContext';
import type { WarriorInfoContext } from '@/model/meta/WarriorInfoContext';

interface RecruitContext {
  warriorId: number;
  handler?: Callback;
  boneMode: number;
  formId: number;
  showReset: boolean;
}

/** Screens of the heroes and what makes them stronger. */
abstract class MajorCommand<C = any> extends Command<C> {
  static override readonly module = 'major';
}

export class ArtifactChildCmd extends MajorCommand<ArtifactContext> {}
export class CareerShopCmd extends MajorCommand<ShopGroupContext> {}
export class ElfCmd extends MajorCommand<ElfContext> {}
export class EquipExploreResultBuyCmd extends MajorCommand {}
export class FavorCmd extends MajorCommand {}
export class FavorInfoCmd extends MajorCommand<FavorInfoContext> {}
export class FishGameCmd extends MajorCommand {}
export class GuCmd extends MajorCommand<GuContext> {}
export class HunterGameCmd extends MajorCommand {}
export class MajorCmd extends MajorCommand {}
export class PartnerCmd extends MajorCommand {}
export class ShareFirstCmd extends MajorCommand {}
export class ShareNodeCmd extends MajorCommand {}
export class WarriorFormCmd extends MajorCommand {}
export class WarriorInfoCmd extends MajorCommand<WarriorInfoContext> {}
export class WarriorLotteryEnterCmd extends MajorCommand<TabContext> {}
export class WarriorLotteryResultCmd extends MajorCommand {}
export class WarriorPreviewCmd extends MajorCommand {}
export class WarriorRecruitCmd extends MajorCommand<RecruitContext> {
  static override start(warriorId: number, handler?: Callback, boneMode = 0, formId = 0, showReset = false) {
    super.start({ warriorId, handler, boneMode, formId, showReset } satisfies RecruitContext);
  }
}

export const features: FeatureTable = {
  1003: () => MajorCmd.start(),
  1004: () => PartnerCmd.start(),
};
