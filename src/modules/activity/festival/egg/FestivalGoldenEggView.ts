import type { BoxStop } from '@/component';
import {
  AwardBoxBar,
  AwardStrip,
  CLAIM_TOOLTIP_DELAY,
  CountDownView,
  CurrencyView,
  ItemView,
  showRedDot,
  swing,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { TooltipProxy } from '@/component/tooltip/TooltipProxy';
import { ActivityId } from '@/conf/activity/ActivityId';
import { ClientConfig } from '@/conf/ClientConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { TipsView } from '@/core/ui';
import { Ease, Image, Sprite, Tween } from '@/engine';
import { GoldenEggStage } from '@/model/meta/festival/GoldenEgg';
import { GoldenEggs } from '@/model/meta/festival/GoldenEggs';
import { GameData } from '@/model/meta/GameData';
import type { SmashedEgg } from '@/model/service/activity/festival/FestivalEggService';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { EGG, FestivalGoldenEggItem } from './FestivalGoldenEggItem';
import type layout from './FestivalGoldenEggView.layout';
import { FestivalGoldenStageTooltip } from './FestivalGoldenStageTooltip';

const EGG_SPACEX = 36;
const SPECIALS = { number: 4, cell: 80 };
/** In ms: from an award to the other eggs, and from theirs to new ones. */
const REST = { others: 500, renewal: 1000 };
const WHITE_MS = 700;
/** More of them scroll. */
const STAGES_IN_SIGHT = 5;
/** What swings at either end of the board: each part hangs from the one before, and turns by so many degrees. */
const STRING = [
  { width: 84, height: 116, degrees: 4.7 },
  { width: 56, height: 76, degrees: 0.6 },
  { width: 40, height: 80, degrees: 4.7 },
];
/** From the board's middle, and how much larger they are on the tallest stage. */
const STRINGS = { ends: [-128, 128], growth: 0.5 };
const PLUS = 44;

interface StageStop extends BoxStop {
  stage: GoldenEggStage;
}

export interface FestivalGoldenEggView extends Named<typeof layout> {}

/** Three eggs on a table, one of which the player smashes; then there are three new ones. */
export class FestivalGoldenEggView extends AbstractFullPopup {
  /** From a result until the new eggs stand there. */
  locking = false;
  private readonly eggs = [1, 2, 3].map((index) => new FestivalGoldenEggItem(index));
  private readonly typeView = new ItemView();
  private readonly plus = new Image(skinUrl('plus'));
  private readonly specialList = new AwardStrip(SPECIALS.cell);
  private readonly stageBar = new AwardBoxBar<StageStop>({
    length: 644,
    shows: this.record.getGoldenEggStageList().length > STAGES_IN_SIGHT ? 'scrolling' : 'all',
    badge: '已砸',
  });
  private readonly tooltips = new Map<Sprite, TooltipProxy>();
  private readonly white = new Sprite();
  /** The player hasn't seen yet what it has brought. */
  private unshown: SmashedEgg | null = null;

  override createChildren(): void {
    super.createChildren();
    const activity = GameData.activityData.getActivity(ActivityId.FESTIVAL_EGG);
    const time = this.timeBox.addChild(new CountDownView());
    if (activity?.isRunning()) time.setData(activity.stopTime, '<#82FF30>{0}<#n>後結束');
    this.itemBox.addChild(new CurrencyView()).itemId = GoldenEggStage.HAMMER;
    for (const [i, egg] of this.eggs.entries()) this.eggBox.addChild(egg).x = i * (EGG.width + EGG_SPACEX);
    this.typeView.tooltipDelay = CLAIM_TOOLTIP_DELAY;
    this.typeBox.addChildren(this.typeView, this.plus.size(PLUS, PLUS).pos(PLUS / 2, PLUS / 2));
    this.specialBox.addChild(this.specialList).width = this.specialBox.width;
    this.stageBox.addChild(this.stageBar);
    writeIn(this.remindBox, '每達成1個階段贈送<#o>1次彩蛋<#n>獎勵', { size: 21, color: onPaper.text });
    this.skipBox.selected = this.record.goldenEggSkip;
    this.skipBox.on('change', this, () => {
      this.record.goldenEggSkip = this.skipBox.selected;
    });
    for (const end of STRINGS.ends) this.hangString(end);
    this.addChild(this.white).mouseEnabled = false;
    this.on('E_SHOW_WHITE', this, this.onShowWhite);
    this.record.onUpdate(this, this.draw);
    this.record.onFlagChange(this, this.drawTip);
    this.draw();
    this.drawTip();
  }

  override layout(): void {
    super.layout();
    for (const string of this.strings.children) string.scale(1 + STRINGS.growth * ClientConfig.heightShare);
  }

  /** What a smash has brought: first in the egg that was tapped, then in the others. */
  setAward(result: SmashedEgg): void {
    const { index, targetAward, otherAwards, rateCount } = result;
    const tapped = this.eggs[index - 1];
    this.locking = true;
    this.unshown = result;
    TipsView.hideGuideTip();
    this.eggBox.addChild(tapped);
    tapped.showBoom(AwardItem.createBy(targetAward.id, targetAward.num), rateCount, true, () => {
      this.unshown = null;
      this.timerOnce(REST.others, this, this.showOtherAward, [tapped, AwardItem.generate(otherAwards)]);
    });
  }

  /** The player won't see it any more, since the page closes. */
  takeUnshown(): SmashedEgg | null {
    const { unshown } = this;
    this.unshown = null;
    return unshown;
  }

  private hangString(x: number): void {
    let end = this.strings.addChild(new Sprite()).pos(x, 0);
    STRING.forEach(({ width, height, degrees }, i) => {
      const part = end.addChild(new Image(`ui/festival/egg_string_${i + 1}.png`));
      part.size(width, height).pivot(width / 2, 0);
      swing(part, degrees);
      end = part.addChild(new Sprite()).pos(width / 2, height);
    });
  }

  private get record() {
    return GameData.festivalData.eggs;
  }

  private showOtherAward(tapped: FestivalGoldenEggItem, awards: AwardItem[]): void {
    const others = this.eggs.filter((egg) => egg !== tapped);
    const renew = () => this.timerOnce(REST.renewal, this, this.refreshEggView);
    for (const [i, egg] of others.entries()) egg.showBoom(awards[i], 0, false, i === others.length - 1 ? renew : null);
  }

  /** All three at once, and with them what has changed meanwhile. */
  private refreshEggView(): void {
    const [first, ...others] = this.eggs;
    for (const egg of others) egg.refreshEggNewView(() => {});
    first.refreshEggNewView(() => {
      this.locking = false;
      this.draw();
    });
  }

  /** Everything as it stands now, unless an egg is just being smashed. */
  private draw(): void {
    const { record, eggs, typeView, specialList } = this;
    const stage = record.getCurrGoldenEggStage();
    const type = record.goldenEggMap[record.goldenEggAwardType];
    if (this.locking) return;
    for (const egg of eggs) egg.setData(stage, record.isSpecialEggDue);
    this.promptBox.visible = !!stage && !stage.specialOpen;
    typeView.showCell = !type;
    typeView.dataSource = type ? AwardItem.createBy(type.itemId, 1) : null;
    this.typeLabel.text = type ? GameResource.fill('蛋中之物 {0}', type.range) : '蛋中之物';
    this.switchBtn.label = type ? '更換' : '選擇';
    this.switchBtn.visible = !!stage && !stage.specialOpen && !record.isSpecialEggDue;
    this.plus.visible = !type && this.switchBtn.visible;
    specialList.setAwards(AwardItem.generate(stage?.showAwards.slice(0, SPECIALS.number) ?? []));
    this.drawProgress();
    this.showOpenEggGuide();
  }

  private drawProgress(): void {
    const { record, stageBar, tooltips } = this;
    const stops = record.getGoldenEggStageList().map((stage): StageStop => {
      const { specialLimit: need, specialOpen, eggStage } = stage;
      return {
        stage,
        need,
        state: specialOpen ? 'taken' : stage.isSpecialDue(record.goldenEggCount) ? 'due' : 'closed',
        picture: `ui/festival/special_egg_small${specialOpen ? '_break' : ''}.png`,
        title: GameResource.fill('第{0}階段', eggStage),
        label: GameResource.fill('{0}次', need),
      };
    });
    stageBar.setData(record.goldenEggCount, stops);
    for (const { stage } of stops) {
      const box = stageBar.boxOf((stop) => stop.stage === stage);
      if (!box) continue;
      const tooltip = tooltips.get(box) ?? new TooltipProxy(box, null, FestivalGoldenStageTooltip);
      tooltip.toolTipData = { data: stage, showStage: false };
      tooltips.set(box, tooltip);
    }
  }

  private drawTip(): void {
    showRedDot(this.giftBtn, this.record.hasFlag(GoldenEggs.FLAG_GIFT));
    showRedDot(this.questsBtn, this.record.hasFlag(GoldenEggs.FLAG_QUESTS));
  }

  /** A hand points at the middle egg as long as one can be smashed. */
  private showOpenEggGuide(): void {
    const { record, eggs } = this;
    const stage = record.getCurrGoldenEggStage();
    const canOpen =
      !!stage &&
      !stage.specialOpen &&
      record.goldenEggAwardType > 0 &&
      GameData.itemData.getItemNum(GoldenEggStage.HAMMER) >= stage.consumeNum;
    if (canOpen) TipsView.showGuideTip(eggs[1]);
    else TipsView.hideGuideTip();
  }

  /** A special egg has broken. */
  private onShowWhite(): void {
    const { white } = this;
    if (!this.unshown?.special) return;
    white.graphics.clear();
    white.graphics.drawRect(0, 0, this.width, ClientConfig.designHeightMax, '#FFFFFF');
    white.alpha = 0.9;
    Tween.to(white, { alpha: 0 }, WHITE_MS, Ease.linear, () => white.graphics.clear());
  }
}
