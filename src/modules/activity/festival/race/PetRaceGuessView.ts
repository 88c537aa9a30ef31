import { CurrencyView, RoleView, TooltipProxy, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { RacePetTemplate } from '@/conf/festival/RacePetTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { drawPicture, type PointerEvt, Rect, Stage, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { TICKET } from '@/model/service/activity/festival/PetRaceService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './PetRaceGuessView.layout';
import { PetRaceSkillItemView } from './PetRaceSkillItemView';

const RULE = 8502;
const BET_TYPE = 1;
const SLIDE_MS = 200;
const SWIPE = 100;
const FEET = 292;
const PODIUM = { width: 180, height: 101 };

export interface PetRaceGuessView extends Named<typeof layout> {}

/** One of the racing pets, which the player may bet on. Arrows and swipes bring the others. */
export class PetRaceGuessView extends AbstractPopup {
  static readonly TURN_LEFT = -1;

  racePetTemplate!: RacePetTemplate;
  private readonly petRaceData = GameData.petRaceData;
  private readonly role = new RoleView();
  private readonly skill = new PetRaceSkillItemView();
  private readonly ticket = new CurrencyView(true);
  private petIndex: number;
  private isTurning = false;
  private downX = 0;

  constructor(petId: number) {
    super(true);
    this.petIndex = Math.max(
      0,
      this.templates.findIndex(({ id }) => id === petId),
    );
  }

  private get templates(): readonly RacePetTemplate[] {
    return GameData.petRaceData.getRacePetTemplateList();
  }

  override createChildren(): void {
    super.createChildren();
    const { petRaceGuessBase: base, tweenPanel, role } = this;
    base.scrollRect = new Rect(0, 0, base.width, base.height);
    drawPicture(
      tweenPanel.graphics,
      'ui/petrace/pet_race_end_stage.png',
      (base.width - PODIUM.width) / 2,
      FEET - 30,
      PODIUM.width,
      PODIUM.height,
    );
    tweenPanel.addChild(role).pos(base.width / 2, FEET);
    role.hasShadow = role.showName = false;
    this.skillBox.addChild(this.skill);
    this.ticketBox.addChild(this.ticket).itemId = TICKET;
    this.leftBtn.on('click', this, this.turnPet, [PetRaceGuessView.TURN_LEFT]);
    this.rightBtn.on('click', this, this.turnPet, [1]);
    base.hitArea = new Rect(0, 0, base.width, base.height);
    base.on('mousedown', this, this.onTweenPanelDown);
    new TooltipProxy(this.guessTip, GameConfig.getRuleTemplate(RULE)?.content ?? '');
    this.petRaceData.onUpdate(this, this.draw);
    this.draw();
    this.drawPet();
  }

  /** The direction in which the pet leaves. Until the next one stands, arrows and swipes are ignored. */
  turnPet(direction: number): void {
    if (this.isTurning) return;
    this.isTurning = true;
    const half = this.petRaceGuessBase.width / 2;
    Tween.to(this.tweenPanel, { x: direction * half, alpha: 0 }, SLIDE_MS, undefined, () => this.turnEnd(direction));
  }

  private turnEnd(direction: number) {
    const { tweenPanel, templates } = this;
    this.petIndex = (this.petIndex + direction + templates.length) % templates.length;
    this.drawPet();
    tweenPanel.x = (-direction * this.petRaceGuessBase.width) / 2;
    Tween.to(tweenPanel, { x: 0, alpha: 1 }, SLIDE_MS, undefined, () => {
      this.isTurning = false;
    });
  }

  private onTweenPanelDown({ stageX }: PointerEvt) {
    this.downX = stageX;
    Stage.root.once('mouseup', this, this.onTweenPanelUp);
  }

  private onTweenPanelUp({ stageX }: PointerEvt) {
    const way = stageX - this.downX;
    if (!this.destroyed && Math.abs(way) > SWIPE) this.turnPet(Math.sign(way));
  }

  private draw() {
    this.bigForceBtn.disabled = this.petRaceData.betPetRaceId > 0;
    const stake = this.petRaceData.betTemplateMap[BET_TYPE]?.item;
    const icon = stake ? TextUtil.createImageText(AssetsUtil.getItemUrl(stake.id), '', 34, 34, 0, 0, 6) : '';
    writeIn(this.costBox, `${icon}×${stake?.num ?? 0}`, { on: 'dark', size: 24, bold: true, align: 'center' });
    writeIn(this.returnBox, '<#g>競猜無論勝利失敗本金都會全額返還<#n>', { size: 24, align: 'center' });
  }

  private drawPet() {
    const pet = this.templates[this.petIndex];
    const { joinCount = 0, oldWinRate = 0 } = this.petRaceData.racePetMap[pet.id] ?? {};
    this.racePetTemplate = pet;
    this.nameLabel.text = pet.name;
    const look = { bodyAssets: pet.assets, dir: 4, action: 'prepare', scale: 1.3 };
    this.role.setData(Object.assign(new RoleData(), look), true);
    this.skill.dataSource = this.petRaceData.buffTemplateMap[pet.skillId] ?? null;
    this.winChangeBg.visible = joinCount > 0;
    const rate = joinCount && oldWinRate ? `${((oldWinRate * 100) / joinCount).toFixed(1)}%` : '0%';
    const text = GameResource.fill('{0}歷史勝率：<#r>{1}<#n>', pet.name, rate);
    writeIn(this.winChangeBg, text, { size: 28, align: 'center' });
  }
}
