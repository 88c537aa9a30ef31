import { ElfContext } from '@/model/meta/elf/ElfContext';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { ElfCmd, ElfTreasureLevelCmd } from '../commands';

export const features: FeatureTable = {
  19001: ({ id }) => ElfCmd.start(new ElfContext(id)),
  19001051: () => ElfTreasureLevelCmd.start(),
};
