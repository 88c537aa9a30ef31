import { RankPage, type RankPageOptions } from '@/component';
import type { Named } from '@/component/layout';
import { AbstractFullPopup } from '@/view';
import type layout from './ClanRankTabView.layout';

const [WIDTH, HEIGHT] = [652, 1012];

// biome-ignore lint/correctness/noUnusedVariables: it must be declared as the class is
export interface ClanRankTabView<Source> extends Named<typeof layout> {}

/** A rank of clans or members, or what its places bring, as the page of a tab. */
export abstract class ClanRankTabView<Source> extends AbstractFullPopup {
  readonly page: RankPage<Source>;

  constructor(options: Omit<RankPageOptions<Source>, 'height' | 'width'>) {
    super();
    this.page = new RankPage({ ...options, width: WIDTH, height: HEIGHT });
  }

  override createChildren(): void {
    super.createChildren();
    this.pageBox.addChild(this.page);
  }
}
