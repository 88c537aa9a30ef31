import { Command } from '@/core/mvc';
import type { Callback } from '@/engine';
import type { FeatureTable } from '@/model/meta/FeatureTable';
import type { TabContext } from '@/model/meta/TabContext';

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

export class ArtifactChildCmd extends MajorCommand {}
export class CareerShopCmd extends MajorCommand {}
export class ElfCmd extends MajorCommand {}
export class EquipExploreResultBuyCmd extends MajorCommand {}
export class FavorCmd extends MajorCommand {}
export class FavorInfoCmd extends MajorCommand {}
export class FishGameCmd extends MajorCommand {}
export class GuCmd extends MajorCommand {}
export class HunterGameCmd extends MajorCommand {}
export class MajorCmd extends MajorCommand {}
export class PartnerCmd extends MajorCommand {}
export class ShareFirstCmd extends MajorCommand {}
export class ShareNodeCmd extends MajorCommand {}
export class WarriorFormCmd extends MajorCommand {}
export class WarriorInfoCmd extends MajorCommand {}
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
