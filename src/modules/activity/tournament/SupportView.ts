import { dressTitle, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import type { SupportTypeTemplate } from '@/conf/tournament/tournament';
import { TextUtil } from '@/media/TextUtil';
import type { TournamentData } from '@/model/meta/tournament/TournamentData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type { SupportContext } from '../commands';
import type layout from './SupportView.layout';
import { SupportViewItem } from './SupportViewItem';

export type Option = Omit<SupportTypeTemplate, 'count'>;

const [FREE, PAID] = [1, 2];
const CHEER = 1;

export interface SupportView extends Named<typeof layout> {}

/** Two ways to back a finalist, free and for jade, with what each brings in the end. */
export abstract class SupportView extends AbstractPopup {
  protected abstract readonly data: TournamentData;
  /** On the free button and the other one, while the champion is guessed. */
  protected readonly guessLabels = ['免費競猜', '靈玉競猜'];

  constructor(readonly support: SupportContext) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.itemList.itemRender = SupportViewItem;
    this.draw();
  }

  get playerId(): number {
    return this.support.id;
  }

  get isCheer(): boolean {
    return this.support.type === CHEER;
  }

  getOption(isPaid: boolean): Option | undefined {
    return this.getOptions().find(({ id }) => id === (isPaid ? PAID : FREE));
  }

  protected abstract getOptions(): Option[];

  private draw(): void {
    const { isCheer, freeBtn, consumeBtn } = this;
    const finalist = this.data.getFinalist(this.playerId);
    const name = finalist ? TextUtil.escape(finalist.name) : '';
    const text = isCheer ? '為<#o>{0}<#n>助威' : '你認為<#o>{0}<#n>將是本屆冠軍';
    dressTitle(this, isCheer ? '助威支持' : '冠軍競猜');
    writeIn(this.nameBox, GameResource.fill(text, name), { font: 'title', size: 26, align: 'center' });
    this.itemList.array = this.getOptions();
    if (!isCheer) [freeBtn.label, consumeBtn.label] = this.guessLabels;
    const [price] = this.getOption(true)?.consumeItem ?? [];
    const cost = price ? TextUtil.getSmallPriceText(price.num, price.id, onPaper.number) : '';
    writeIn(this.txtView, cost, { size: 24, align: 'center' });
  }
}
