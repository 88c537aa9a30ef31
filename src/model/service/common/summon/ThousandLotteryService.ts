import { PROPS } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { type Answers, Service } from '@/core/mvc';
import { AlertContext, AlertView, type Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { HeldRecord, Item } from '@/model/meta/item/Item';
import {
  BOX_GROUND,
  isAdvanced,
  LATEST,
  THOUSAND_BOX,
  ThousandLottery,
  timeLeftOf,
} from '@/model/meta/summon/ThousandLottery';
import { WarriorLotteryResultContext as Result } from '@/model/meta/summon/WarriorLotteryResultContext';
import { WarriorLotteryResultCmd } from '@/modules/activity/commands';
import { WarriorRecruitCmd } from '@/modules/major/commands';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import { REMOTE, WarriorLotteryService } from './WarriorLotteryService';

const EXPIRY_PROMPT = 1008;
const WARNS_WITHIN = 3 * DAY;
const ALERT_SECONDS = 10;

declare module '@/core/mvc' {
  interface Answers {
    2240: HeldRecord; // the box after a draw
    2241: HeldRecord; // the box after a result was saved
    2242: { id: number; awardItems: Goods[] };
  }
  interface Notifications {
    WARRIOR_LOTTERY_THOUSAND_RECEIVE: undefined;
  }
}

/** The thousand box: a hundred ten-draws, of which the player keeps one. */
export class ThousandLotteryService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(2240, this.setThousandLotteryResult);
    this.onRpc(2241, this.setSaveLotteryResult);
    this.onRpc(2242, this.setSelectThousandAward);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.itemData.getItemPack(PROPS).onUpdate(this, this.checkBoxesLeft);
    this.checkThousandLottery();
  }

  thousandLottery(box: Item): void {
    this.rpcOnce(REMOTE, 'thousandLottery', [box.id]);
  }

  /** Keeps the latest result as plan 1 or 2, once the player has seen it. */
  saveLotteryResult(box: Item, pos: number): void {
    if (!this.isAsked('thousandLottery', box.id)) this.rpcLast(REMOTE, 'saveLotteryResult', [box.id, pos]);
  }

  /** Takes the latest result or a plan. The box is gone then. */
  selectThousandLotteryAward(box: Item, pos: number): void {
    if (!this.isAsked('thousandLottery', box.id)) this.rpcOnce(REMOTE, 'selectThousandLotteryAward', [box.id, pos]);
  }

  /** Deals the latest result of a box, if it has one. */
  showThousandResult(box: Item): void {
    const awards = ThousandLottery.of(box).getAwards(LATEST);
    if (!awards.length) return;
    const again = () => this.thousandLottery(box);
    const context = new Result(awards, Result.TYPE_THOUSAND, Result.TEN_DRAW, again, BOX_GROUND);
    context.thousandLottery = box;
    WarriorLotteryResultCmd.start(context);
  }

  /** Puts up a prompt for the first box that will soon expire. */
  checkThousandLottery(): void {
    const { itemData, promptData } = GameData;
    const boxes = itemData.getItemPack(PROPS).getItemListByTemplateId(THOUSAND_BOX);
    const box = boxes.find((one) => timeLeftOf(one) < WARNS_WITHIN);
    if (box) promptData.addPrompt(EXPIRY_PROMPT, () => this.thousandLotteryAlert(timeLeftOf(box)));
    else promptData.removePrompt(EXPIRY_PROMPT);
  }

  /** Uses the cards from `index` on. Good heroes and new ones present themselves, one after another. */
  showWarriorRecruit(awardList: readonly AwardItem[], index = 0): void {
    const award = awardList[index];
    if (!award) return;
    const card = award.getTemplate();
    const next = () => this.showWarriorRecruit(awardList, index + 1);
    const isShown =
      card.isWarriorCard() && (isAdvanced(award) || !GameData.warriorData.getWarrior(card.target)?.recruited);
    this.getService(WarriorLotteryService).useDrawnCard(award.id);
    if (isShown) WarriorRecruitCmd.start(card.target, next);
    else next();
  }

  /** The prompt goes with the last box. */
  private checkBoxesLeft() {
    if (!GameData.itemData.getItemNum(THOUSAND_BOX)) GameData.promptData.removePrompt(EXPIRY_PROMPT);
  }

  private thousandLotteryAlert(timeLeft: number) {
    const days = DateUtil.formatTime(timeLeft + DAY, '{D}天');
    const text = GameResource.fill('<#o>千機寶匣<#n>還有<#r>{0}<#n>到期<br>請儘快使用獲得高品質夥伴哦！', days);
    const news = new AlertContext(text, null, null, 'center');
    news.countDown = ALERT_SECONDS;
    AlertView.alert(news);
    GameData.promptData.removePrompt(EXPIRY_PROMPT);
  }

  private setThousandLotteryResult(record: HeldRecord) {
    this.answered('thousandLottery', record.id);
    const box = updateBox(record);
    if (box) this.showThousandResult(box);
  }

  private setSaveLotteryResult(record: HeldRecord) {
    this.answeredUpTo('saveLotteryResult', ([id]) => id === record.id);
    updateBox(record);
  }

  private setSelectThousandAward({ id, awardItems }: Answers[2242]) {
    this.answered('selectThousandLotteryAward', id);
    this.notify('WARRIOR_LOTTERY_THOUSAND_RECEIVE');
    this.showWarriorRecruit(AwardItem.generate(awardItems));
  }
}

function updateBox(record: HeldRecord): Item | null {
  const box = GameData.itemData.getItemById(record.id);
  box?.change(record);
  return box;
}
