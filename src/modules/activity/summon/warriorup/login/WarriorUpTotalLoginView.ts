import { ActivityHead, AwardStrip, Sparkles, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import type { WarriorUpLoginTemplate } from '@/conf/summon/summon';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { HeadHero } from '../HeadHero';
import { heroOf } from '../targets';
import type layout from './WarriorUpTotalLoginView.layout';
import { WarriorUpTotalLoginViewItem } from './WarriorUpTotalLoginViewItem';

const IN_FIRST_LINE = 4;
const GAP = 17;
const LIGHTS = { x: 320, y: -260, width: 380, height: 220, number: 14 };
const BUTTONS = { unreached: '未達成', due: '領取', received: '已領取' };

export interface WarriorUpTotalLoginView extends Named<typeof layout> {}

/** An award for each day of the event on which the player has logged in. The first that waits is chosen at the beginning. */
export class WarriorUpTotalLoginView extends AbstractFullPopup {
  selectedAward: WarriorUpLoginTemplate | null = null;
  private readonly cells: WarriorUpTotalLoginViewItem[] = [];
  private readonly preview = new AwardStrip(88, 'center');

  constructor(readonly upType: WarriorUpType) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { upType, awardPreviewList, preview } = this;
    const picture = AssetsUtil.getUIBgUrl(`warriorup${upType.templateId}/warrior_up_total_login_bg.jpg`);
    const head = this.headBox.addChild(new ActivityHead({ picture, title: '累計登入', mark: '登', across: true }));
    head.setTime(upType.getActivity()?.stopTime ?? 0);
    head.scene.addChild(Sparkles.shop(LIGHTS));
    this.headBox.addChild(new HeadHero()).show(heroOf(upType.getTypeInfoList()[0]));
    awardPreviewList.addChild(preview).width = awardPreviewList.width;
    const awards = upType.totalLoginAwardList;
    this.addLine(awards.slice(0, IN_FIRST_LINE), this.fourAwardList);
    this.addLine(awards.slice(IN_FIRST_LINE), this.threeAwardList);
    follow(this, upType, this.draw);
    const next = awards.find((award) => upType.getLoginState(award) === 'due');
    this.setSelectedAward(next ?? awards.find((award) => upType.getLoginState(award) === 'unreached') ?? awards[0]);
  }

  setSelectedAward(award: WarriorUpLoginTemplate | null): void {
    this.selectedAward = award;
    for (const cell of this.cells) cell.selected = cell.dataSource === award;
    this.draw();
  }

  private addLine(awards: readonly WarriorUpLoginTemplate[], box: typeof this.fourAwardList): void {
    for (const [i, award] of awards.entries()) {
      const cell = box.addChild(new WarriorUpTotalLoginViewItem());
      const step = cell.width + GAP;
      cell.pos((box.width - awards.length * step + GAP) / 2 + i * step, 0).dataSource = award;
      this.cells.push(cell);
    }
  }

  private draw(): void {
    const { selectedAward, receiveBtn } = this;
    if (!selectedAward) return;
    const state = this.upType.getLoginState(selectedAward);
    const day = GameResource.getCNDigits(selectedAward.days);
    this.dayLabel.text = GameResource.fill('第{0}天獎勵', day);
    this.preview.setAwards(selectedAward.awardItems, state === 'unreached' ? 'none' : state);
    receiveBtn.label = BUTTONS[state];
    receiveBtn.disabled = state !== 'due';
    showRedDot(receiveBtn, state === 'due');
  }
}
