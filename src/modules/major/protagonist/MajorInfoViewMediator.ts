import { FeatureId } from '@/conf/feature/FeatureId';
import { ArtifactContext } from '@/model/meta/artifact/ArtifactContext';
import { ElfContext } from '@/model/meta/elf/ElfContext';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { TabContext } from '@/model/meta/TabContext';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { AbstractPopupMediator } from '@/view';
import { ArtifactChildCmd, ElfCmd } from '../commands';
import { ELVES, type MajorInfoView } from './MajorInfoView';

export class MajorInfoViewMediator extends AbstractPopupMediator<MajorInfoView> {
  /** It would lie on the hero's title. */
  override hideTopChat = true;

  override onRegister(): void {
    super.onRegister();
    this.view.on('FEATURE_SELECTED', this, this.openFeature);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('PROFILE_UPDATE', () => this.view.draw());
  }

  private openFeature({ id }: Feature): void {
    if (id === ELVES) ElfCmd.start(new ElfContext());
    else if (id === FeatureId.ARTIFACTS) {
      ArtifactChildCmd.start(
        new ArtifactContext(new TabContext(GameData.featureData.getFeature(FeatureId.ARTIFACT_WEARING))),
      );
    } else this.getService(FeatureService).openFeature(id);
  }
}
