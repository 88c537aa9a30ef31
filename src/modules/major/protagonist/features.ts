import { Facade } from '@/core/mvc';
import type { Feature } from '@/model/meta/feature/Feature';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { TabContext } from '@/model/meta/TabContext';
import { MajorCmd, WarriorTitleCmd } from '../commands';

/** His other features have screens of their own. */
export const MAJOR_TABS = [100301, 100302, 100303];

declare module '@/core/mvc' {
  interface Notifications {
    /** The tab that the protagonist's screen is to show, if it is open. */
    OPEN_MAJOR: Feature;
  }
}

function openMajor(feature: Feature): void {
  if (!MAJOR_TABS.includes(feature.id)) {
    MajorCmd.start();
    return;
  }
  Facade.notify('OPEN_MAJOR', feature);
  MajorCmd.start(new TabContext(feature));
}

export const features: FeatureTable = {
  1003: openMajor,
  100304: () => WarriorTitleCmd.start(),
};
