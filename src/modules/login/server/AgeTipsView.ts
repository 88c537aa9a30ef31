import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { TextUtil } from '@/media/TextUtil';
import { AbstractPopup } from '@/view';
import type layout from './AgeTipsView.layout';

const TEXT = [
  '1、本遊戲是一款角色扮演類遊戲，適用於年滿16週歲及以上的用戶，建議未成年人在家長監護下使用遊戲產品。',
  '2、本遊戲以星槎世界為背景，含有適度的虛構內容，不會與現實生活相混淆。遊戲畫面色彩明快，配樂輕鬆活潑，玩法以觸控操作為主，並設有競技比拚，鼓勵玩家不斷提升自己。遊戲中有基於語音和文字的陌生人社交系統，其管理遵循相關法律法規。',
  '3、根據國家新聞出版署《關於防止未成年人沉迷網路遊戲的通知》和《關於進一步嚴格管理切實防止未成年人沉迷網路遊戲的通知》的要求，本遊戲設有用戶實名認證系統。未通過實名認證的用戶不能進入遊戲；認證為未成年人的用戶，僅可在週五、週六、週日和法定節假日的20:00至21:00進入遊戲。遊戲中部分玩法和道具需要付費，未成年人的付費受到限制：未滿12週歲的用戶不能付費；12週歲以上未滿16週歲的用戶，單次付費金額不得超過50元人民幣，每月累計付費金額不得超過200元人民幣；16週歲以上的未成年用戶，單次付費金額不得超過100元人民幣，每月累計付費金額不得超過400元人民幣。',
  '4、本遊戲以星槎世界為藍本，人物造型、音樂和服飾取材於中國傳統文化，有助於玩家感受傳統文化的魅力；組隊玩法需要玩家互相配合，有助於培養合作精神。',
].join('<br><br>');

export interface AgeTipsView extends Named<typeof layout> {}

/** For whom the game is meant, and what minors may do. */
export class AgeTipsView extends AbstractPopup {
  private readonly text = TextUtil.createHtmlDivElement(24, true, onPaper.text);

  override createChildren(): void {
    super.createChildren();
    const { text, textPanel } = this;
    text.style.leading = 8;
    text.style.width = textPanel.width;
    text.innerHTML = TextUtil.parse(TEXT);
    textPanel.addChild(text);
  }
}
