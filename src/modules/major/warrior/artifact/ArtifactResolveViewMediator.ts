import { ResolveViewMediator } from '@/component';
import type { Item } from '@/model/meta/item/Item';
import { ArtifactService } from '@/model/service/common/artifact/ArtifactService';

export class ArtifactResolveViewMediator extends ResolveViewMediator {
  protected readonly done = 'ARTIFACT_RESOLVE_SUCC';
  protected readonly nothing = '沒有可分解的仙器';

  protected resolve(_artifacts: Item[], ids: number[]): void {
    this.getService(ArtifactService).resolve(ids);
  }
}
