import { ActivityHead, AwardBoxBar, type BoxStop, RecordLines, type RichLine, TooltipProxy } from '@/component';
import type { Named } from '@/component/layout';
import type { ClanDonateScoreTemplate } from '@/conf/clan/ClanDonateScoreTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { CLAN_MERIT } from '@/conf/goods';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Clan } from '@/model/meta/clan/Clan';
import type { ClanDonate } from '@/model/meta/clan/ClanDonate';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import type layout from './ClanWelfareDonateView.layout';
import { ClanWelfareDonateViewItem } from './ClanWelfareDonateViewItem';

const RULE = 1302;
const SCORE_RULE = 4008;

export interface ScoreStop extends BoxStop {
  box: ClanDonateScoreTemplate;
}

export interface ClanWelfareDonateView extends Named<typeof layout> {}

/** Today's donations, and the boxes that the score of all members opens. A tap on a box raises "E_CLICK" with its stop. */
export class ClanWelfareDonateView extends AbstractFullPopup {
  readonly boxBar = new AwardBoxBar<ScoreStop>({ length: 540 });
  private readonly records = new RecordLines({ empty: '當前暫無捐獻記錄', width: 564 });

  constructor(readonly clan: Clan) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const picture = AssetsUtil.getClanBgUrl('donate.jpg');
    this.headBox.addChild(
      new ActivityHead({ picture, pictureFoot: 760, title: '捐獻', mark: '福', rule: RULE, currency: CLAN_MERIT }),
    );
    this.recordBox.addChild(this.records);
    this.barBox.addChild(this.boxBar);
    this.listView.itemRender = ClanWelfareDonateViewItem;
    new TooltipProxy(this.scoreView, GameConfig.getRuleTemplate(SCORE_RULE)?.content);
    this.clan.onUpdate(this, this.draw);
    this.draw();
  }

  drawRecord(): void {
    const { donateList } = this.clan;
    if (donateList) this.records.setData(donateList.map(lineOf));
  }

  /** Slides the newest donation in. */
  addSacrificeText(): void {
    const newest = this.clan.donateList?.at(-1);
    if (newest) this.records.add(lineOf(newest));
  }

  private draw(): void {
    const { clan } = this;
    this.listView.array = GameConfig.getSheetList('clanDonate', 'id');
    this.scoreLabel.text = clan.donateLevel ? String(clan.donateScore) : '';
    this.boxBar.setData(clan.donateScore, clan.getDonateBoxes().map(stopOf));
  }
}

function stopOf(box: ClanDonateScoreTemplate): ScoreStop {
  const state = GameData.clanData.getBoxState(box);
  const isReached = state === 'reached';
  return { box, need: box.score, award: box.awards[0], state: isReached ? 'closed' : state, answers: isReached };
}

function lineOf({ level, profileName }: ClanDonate): RichLine {
  const template = GameConfig.getClanDonateTemplate(level);
  return ['<#o>{0}<#n>進行了<#p>{1}<#n>，積分+{2}', profileName, template?.name ?? '', template?.getScore() ?? 0];
}
