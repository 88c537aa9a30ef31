import { CdContext, CdView, CurrencyView, StartCountDown, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, ink, onDark } from '@/component/layout/tokens';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { ClientConfig } from '@/conf/ClientConfig';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { RACE_GUESS } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { clock, drawPicture, type Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TRACK_LENGTH } from '@/model/meta/festival/race/motion';
import { FINISH_Y, RacePet } from '@/model/meta/festival/race/RacePet';
import { GameData } from '@/model/meta/GameData';
import { RACE_RUNS, type SilkBag, TICKET } from '@/model/service/activity/festival/PetRaceService';
import { DataUtil } from '@/utils/DataUtil';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { HOUR, MINUTE } from '@/utils/spans';
import { AbstractFullPopup } from '@/view';
import { PetRaceHeadView } from './PetRaceHeadView';
import { PetRaceRoleView } from './PetRaceRoleView';
import type layout from './PetRaceSceneView.layout';
import { PetRaceSilkBagView } from './PetRaceSilkBagView';
import { PetRaceBuffItemView } from './PetRaceSkillItemView';
import { timeToRace } from './raceTimes';

const MAP_HEIGHT = TRACK_LENGTH + FINISH_Y + 336;
const PIECE = { width: 720, height: 1580 };
const LINE = { width: 510, height: 51 };
const FLAG = { width: 130, height: 150 };
const START_Y = FINISH_Y + TRACK_LENGTH;
const LANES = [190, 360, 530];
const BAR = 548;
const ROW = 46;
const MEDAL = 38;
const BAR_HEIGHT = 106;
const SKILL_STEP = 124;
const HEAD_STEP = 170;
const SOON = 3000;
const BAG_GAP = 7440;
/** Bags fall from below the bar, between the ranks and the skills. */
const BAG = { top: 134, left: 190, right: 590 };

const twoDigits = (time: number, unit: number) => String(Math.max(0, Math.floor(time / unit))).padStart(2, '0');

export interface PetRaceSceneView extends Named<typeof layout> {}

/** The track. Between two races the pets wait under the clock, where the player may bet; in a race the camera follows one. */
export class PetRaceSceneView extends AbstractFullPopup {
  readonly petRaceData = GameData.petRaceData;
  readonly petRoleMap: Record<number, PetRaceRoleView> = {};
  readonly bagViewMap: Record<number, PetRaceSilkBagView> = {};
  skillCells: PetRaceBuffItemView[] = [];
  private heads: PetRaceHeadView[] = [];
  private readonly mapView = new Sprite();
  private readonly petLayer = new Sprite();
  private readonly count = new StartCountDown();
  private ranked = '';

  private get isRacing(): boolean {
    return GameData.areaActivityData.getAreaActivity(AreaActivityId.PET_RACE)?.stage === RACE_RUNS;
  }

  private get markers(): Image[] {
    return [this.player1, this.player2, this.player3];
  }

  override createChildren(): void {
    super.createChildren();
    this.placePanel.addChildren(this.mapView, this.petLayer);
    this.ticketBox.addChild(new CurrencyView(true)).itemId = TICKET;
    const guesses = new CdContext({
      cd: GameData.profile.getCd(CounterId.RACE_GUESSES),
      desc: '今日競猜次數：',
      showMax: false,
      fontColor: onDark.text,
      itemTemplateId: RACE_GUESS,
      iconTex: AssetsUtil.getItemUrl(RACE_GUESS),
    });
    const cdView = this.guessBox.addChild(new CdView(guesses));
    cdView.pos(-cdView.width / 2, 0);
    this.addChild(this.count).mouseEnabled = false;
    this.drawBar();
    for (const id of [FeatureId.RACE_QUESTS, FeatureId.RACE_SHOP])
      GameData.featureData.getFeature(id).onUpdate(this, this.onUpdateRed);
    this.onUpdateRed();
  }

  override layout(): void {
    super.layout();
    this.count.pos(ClientConfig.width / 2, ClientConfig.height * 0.42);
    this.initMap();
    this.initData();
  }

  /** A few pictures: the canvas cuts off what lies beside the stage. */
  initMap(): void {
    const { mapList } = this.petRaceData;
    const { graphics } = this.mapView;
    const { width, height } = PIECE;
    graphics.clear();
    for (let i = 0, y = MAP_HEIGHT; y > 0 && mapList.length; i++) {
      y -= height - 1;
      drawPicture(graphics, AssetsUtil.getPetRaceMapUrl(`map_${mapList[i % mapList.length]}.jpg`), 0, y, width, height);
    }
    const line = AssetsUtil.getPetRaceMapUrl('start_line.png');
    const x = (width - LINE.width) / 2;
    drawPicture(graphics, line, x, START_Y - LINE.height, LINE.width, LINE.height);
    drawPicture(graphics, line, x, FINISH_Y, LINE.width, LINE.height);
    const flag = 'ui/petrace/end_point_flag.png';
    drawPicture(graphics, flag, width - FLAG.width, FINISH_Y - 15, FLAG.width, FLAG.height);
  }

  /** Lanes, heads and marks follow the order of the sheet, not that of the race. */
  initData(): void {
    const { petRaceData: data, petRoleMap } = this;
    for (const role of Object.values(petRoleMap)) role.destroy();
    for (const id of Object.keys(petRoleMap)) delete petRoleMap[+id];
    for (const cell of [...this.skillCells, ...this.heads]) cell.destroy();
    const pets = data.getRacePetTemplateList().flatMap(({ id }) => data.racePetMap[id] ?? []);
    for (const [i, pet] of pets.entries()) {
      pet.checkPos();
      petRoleMap[pet.templateId] = this.petLayer.addChild(new PetRaceRoleView(pet, LANES[i]));
      this.markers[i].skin = `ui/petrace/player_${pet.templateId}.png`;
    }
    this.heads = pets.map((pet, i) => this.petBg.addChild(new PetRaceHeadView(pet)).pos(i * HEAD_STEP, 0));
    this.skillCells = data.getShowBuffTemplateList().map((buff, i) => {
      const cell = this.skillList.addChild(new PetRaceBuffItemView()).pos(0, i * SKILL_STEP);
      cell.dataSource = buff;
      return cell;
    });
    const own = pets.find(({ templateId }) => templateId === data.betPetRaceId);
    this.followPet(own ?? pets.find((pet) => pet.hasFlag(RacePet.FOLLOWED)) ?? pets[0]);
    this.activityUpdate();
  }

  followPet(followed: RacePet | undefined): void {
    for (const pet of this.petRaceData.racePetList) pet.setFlag(RacePet.FOLLOWED, pet === followed);
    if (followed) this.centerRacePetPanel(followed);
  }

  /** The waiting look or the racing one. */
  activityUpdate(): void {
    const { isRacing } = this;
    const waiting = [this.titleBox, this.clockBox, this.shopBtn, this.questBtn, this.guessBtn, this.hintLabel];
    const racing = [this.barBg, this.rankBox, this.petBg, this.skillBg];
    for (const part of waiting) part.visible = !isRacing;
    for (const part of racing) part.visible = isRacing;
    this.bagView.visible = false;
    this.count.stop();
    clock.clear(this, this, this.checkPetPos);
    DateUtil.offTimer(this, this.onTime);
    DateUtil.offTimer(this, this.silkBagOnTime);
    for (const role of Object.values(this.petRoleMap)) {
      role.changeAction(isRacing && !role.pet.finishTime ? 'run' : 'stand', isRacing ? 4 : 8);
    }
    if (isRacing) {
      clock.eachFrame(this, this, this.checkPetPos);
      DateUtil.onTimer(this, this.silkBagOnTime);
      this.silkBagOnTime();
    } else {
      for (const id of Object.keys(this.bagViewMap)) this.removeBag(+id);
      DateUtil.onTimer(this, this.onTime);
      this.onTime();
    }
    this.checkPetPos();
  }

  /** Runs with each picture of the display, so that pets and camera move smoothly. */
  checkPetPos(): void {
    const { petRoleMap, markers, heads } = this;
    for (const [i, { pet, bar }] of heads.entries()) {
      pet.checkPos();
      const role = petRoleMap[pet.templateId];
      role.y = pet.y;
      if (pet.finishTime && role.petRole.action === 'run') role.changeAction('prepare');
      markers[i].x = 46 + (pet.lastMoveY / TRACK_LENGTH) * BAR;
      bar.refreshSpeed(pet.currentSpeed);
      this.centerRacePetPanel(pet);
    }
    this.checkRank();
    if (!this.isRacing) clock.clear(this, this, this.checkPetPos);
  }

  /** The first three as they run now. */
  checkRank(): void {
    const { racePetList } = this.petRaceData;
    racePetList.sort((a, b) => b.lastMoveY - a.lastMoveY || a.finishTime - b.finishTime);
    const order = racePetList.map(({ templateId }) => templateId).join();
    if (order === this.ranked) return;
    this.ranked = order;
    const { graphics } = this.rankView;
    graphics.clear();
    for (const [i, pet] of racePetList.slice(0, 3).entries()) {
      const y = 6 + i * ROW;
      TextureUtil.drawSkin(graphics, (['medal1', 'medal2', 'medal3'] as const)[i], 14, y + 4, MEDAL, MEDAL);
      graphics.fillText(pet.getTemplate().name, 66, y + ROW / 2, {
        font: 'title',
        size: 28,
        color: '#FFF',
        stroke: i === 1 ? '#3B517B' : '#BC4511',
        valign: 'middle',
      });
    }
  }

  /** Only the pet that the camera follows moves it. */
  centerRacePetPanel(pet: RacePet): void {
    if (!pet.hasFlag(RacePet.FOLLOWED)) return;
    const { height } = ClientConfig;
    this.placePanel.y = -Math.max(0, Math.min(MAP_HEIGHT - height, pet.y - height / 2));
  }

  onTime(): void {
    const rest = timeToRace();
    if (rest > SOON) {
      this.count.stop();
      this.clockBox.visible = true;
      this.timeLabel.text = [
        twoDigits(rest % (24 * HOUR), HOUR),
        twoDigits(rest % HOUR, MINUTE),
        twoDigits(rest % MINUTE, 1000),
      ].join('：');
    } else if (rest > 0) {
      const digit = Math.floor(rest / 1000);
      this.clockBox.visible = false;
      this.count.show(digit);
      if (!digit) DateUtil.offTimer(this, this.onTime);
    }
  }

  silkBagOnTime(): void {
    const { betPetRaceId, racePetList } = this.petRaceData;
    const falls = betPetRaceId > 0 && racePetList.some(({ finishTime }) => !finishTime);
    this.bagView.visible = falls;
    if (!falls) {
      DateUtil.offTimer(this, this.silkBagOnTime);
      return;
    }
    const gap = ConstantTemplate.getIntValue(BAG_GAP);
    const seconds = Math.floor((DateUtil.now() % HOUR) / 1000);
    const text = GameResource.fill('<#g>{0}s<#n>後掉落', gap - (seconds % gap));
    writeIn(this.bagTextBox, text, { on: 'dark', size: 20, align: 'center' });
  }

  /** It falls over the screen, not over the track. */
  addSilkBagView(bag: SilkBag): void {
    const { WIDTH, HEIGHT } = PetRaceSilkBagView;
    this.removeBag(bag.id);
    const view = this.addChild(new PetRaceSilkBagView());
    view.pos(DataUtil.random(BAG.left, BAG.right - WIDTH), BAG.top);
    view.setData(bag, ClientConfig.height - BAR_HEIGHT - HEIGHT);
    this.bagViewMap[bag.id] = view;
    view.show();
  }

  removeBag(id: number): void {
    this.bagViewMap[id]?.destroy();
    delete this.bagViewMap[id];
  }

  onUpdateRed(): void {
    const { featureData } = GameData;
    showRedDot(this.questBtn, featureData.getFeature(FeatureId.RACE_QUESTS).displayTipNum > 0);
    showRedDot(this.shopBtn, featureData.getFeature(FeatureId.RACE_SHOP).displayTipNum > 0);
  }

  private drawBar() {
    const { graphics } = this.barView;
    graphics.drawLine(0, 0, BAR, 0, ink[900], 12);
    graphics.drawLine(0, 0, BAR, 0, gold[300], 7);
    for (const x of [0, BAR]) graphics.drawCircle(x, 0, 9, onDark.text, ink[900], 3);
  }
}
