import { ItemView, type Person, PersonRow, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Swop } from '@/model/meta/activity/Swop';
import type { SwopHelp } from '@/model/meta/activity/swopRules';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './SwopExchangeView.layout';
import { SwopOfferRow } from './SwopOfferRow';

const CELL = 66;

const nameOf = (id: number) => GameConfig.getItemTemplate(id)?.name ?? '';

/** What somebody asks for. Raises "E_TO_EXCHANGE" with the request. */
class SwopExchangeViewRecord extends PersonRow<SwopHelp> {
  protected override readonly events = { accept: 'E_TO_EXCHANGE' };
  /** What he offers, and what he lacks. */
  private readonly blessings = [0, 1].map((i) => this.addChild(new ItemView(CELL, CELL - 6)).pos(332 + i * 88, 23));

  protected describe({ profileId, profileName, useId, needId }: SwopHelp): Person {
    return {
      name: profileId === GameData.profile.id ? `${profileName}（我）` : profileName,
      line: ['想用<#o>{0}<#n>交換<#o>{1}<#n>', nameOf(useId), nameOf(needId)],
      accept: { label: '交換', pays: true },
    };
  }

  protected override draw(person: Person): void {
    super.draw(person);
    const { useId, needId } = this.dataSource!;
    for (const [i, id] of [useId, needId].entries()) {
      this.blessings[i].showNum = false;
      this.blessings[i].dataSource = AwardItem.createBy(id, 1);
    }
  }
}

export interface SwopExchangeView extends Named<typeof layout> {}

/** Offers one of the player's blessings for the one that he lacks, and shows what others ask for. */
export class SwopExchangeView extends AbstractPopup {
  constructor(
    readonly swop: Swop,
    readonly currId: number,
  ) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const prompt = GameResource.fill('請選擇你用來交換<#o>{0}<#n>的福字', nameOf(this.currId));
    writeIn(this.promptBox, prompt, { size: 24, align: 'center' });
    this.listView.itemRender = SwopOfferRow;
    this.listView.array = this.swop.blessings.filter((id) => id !== this.currId);
    this.recordList.itemRender = SwopExchangeViewRecord;
    this.swop.onUpdate(this, this.refresh);
    this.refresh();
  }

  private refresh(): void {
    const { helps } = this.swop;
    this.recordList.array = helps;
    this.nothingView.visible = !helps.length;
  }
}
