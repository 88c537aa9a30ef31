import { ArrayUtil } from '@/utils/ArrayUtil';
import { GameConfig } from '../GameConfig';
import { Template } from '../Template';

/** What a share looks like at any other moment. */
export class ShareCommonNodeTemplate extends Template {
  id = 0;
  title = '';
  imageUrl = '';

  static getRandomTemplate(): ShareCommonNodeTemplate {
    return ArrayUtil.getRandom(GameConfig.getSheetList('shareCommonNode', 'id')) ?? new ShareCommonNodeTemplate();
  }
}
