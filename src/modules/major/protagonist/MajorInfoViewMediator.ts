import { FeatureId } from '@/conf/feature/FeatureId';
import { AssetsUtil } from '@/media/AssetsUtil';
import { ArtifactContext } from '@/model/meta/artifact/ArtifactContext';
import { ElfContext } from '@/model/meta/elf/ElfContext';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { TabContext } from '@/model/meta/TabContext';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { AbstractPopupMediator } from '@/view';
import { ArtifactChildCmd, ElfCmd } from '../commands';
import { ELVES, type MajorInfoView } from './MajorInfoView';

/** What the screens behind the entries open with. */
const GROUNDS: [featureId: number, name: string][] = [
  [ELVES, 'elf_formation_bg.jpg'],
  [FeatureId.APPAREL, 'form_bg.jpg'],
  [FeatureId.ARTIFACTS, 'artifact_bg.jpg'],
  [FeatureId.RESONANCE, 'resonate_bg.jpg'],
];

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

  override preLoadAssets(): void {
    super.preLoadAssets();
    for (const [id, name] of GROUNDS) if (GameData.featureData.isFeatureOpen(id)) AssetsUtil.preLoadUIBg(name);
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
