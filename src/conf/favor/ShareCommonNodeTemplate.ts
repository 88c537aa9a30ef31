import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import { ArrayUtil } from '@/utils/ArrayUtil';

/** What a share looks like at any other moment. */
export class ShareCommonNodeTemplate extends Template {
  id = 0;
  title = '';
  imageUrl = '';

  static getRandomTemplate(): ShareCommonNodeTemplate {
    return ArrayUtil.getRandom(GameConfig.getSheetList('shareCommonNode', 'id')) ?? new ShareCommonNodeTemplate();
  }
}
