import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { ButtonTab } from '@/component/tab/ButtonTab';
import { ButtonTabData } from '@/component/tab/ButtonTabData';
import { ButtonTabDataList } from '@/component/tab/ButtonTabDataList';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import type { Notice, ServerData } from '@/model/meta/account/ServerData';
import { StringUtil } from '@/utils/StringUtil';
import { AbstractPopup } from '@/view';
import type layout from './NoticeView.layout';

const NO_TITLE = '遊戲公告';

export interface NoticeView extends Named<typeof layout> {}

/** What the operator tells before the login, one tab each. */
export class NoticeView extends AbstractPopup {
  private readonly text = TextUtil.createHtmlDivElement(24, true, onPaper.text);
  private readonly tabs: ButtonTabDataList<number>;

  constructor(
    private readonly data: ServerData,
    easing = false,
  ) {
    super(easing);
    const notices = [...data.notices].sort((a, b) => a.sortId - b.sortId || b.id - a.id);
    this.tabs = new ButtonTabDataList(notices.map(makeTab));
  }

  override createChildren(): void {
    super.createChildren();
    const { text, textPanel, tabList, okBtn, banner } = this;
    banner.skin = AssetsUtil.getLoginBg();
    text.style.leading = 8;
    text.style.wordsOnly = true;
    text.style.width = textPanel.width;
    textPanel.addChild(text);
    tabList.itemRender = ButtonTab;
    tabList.array = this.tabs.itemList;
    okBtn.on('click', this, this.onClose);
    if (this.tabs.itemList.length) this.selectTab(this.tabs.itemList[0]);
  }

  selectTab(tab: ButtonTabData<number>): void {
    if (tab === this.tabs.selected) return;
    this.tabs.select(tab);
    this.text.innerHTML = TextUtil.parse(
      this.data.getServerNoticeById(tab.data)?.content ?? '',
      null,
      TextUtil.colorBrightMap,
    );
    this.textPanel.refresh();
    this.textPanel.scrollTo(0, 0);
  }
}

function makeTab({ id, title }: Notice): ButtonTabData<number> {
  const tab = new ButtonTabData(StringUtil.isBlank(title) ? NO_TITLE : title, id, 160, 62);
  tab.fontSize = 22;
  return tab;
}
