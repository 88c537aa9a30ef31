import { type Person, PersonRow } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import type { GuMuInfo } from '@/model/meta/gu/GuMuInfo';

/** Somebody with a gu mother: her level, her best quality and her mood. */
export abstract class GuMuRow extends PersonRow<GuMuInfo> {
  protected portray(info: GuMuInfo): Pick<Person, 'head' | 'name' | 'line' | 'online'> {
    const mood = info.getMoodTemplate();
    const best = GameConfig.getColorTemplate(info.getLevelTemplate()?.sureColor ?? 0);
    const { id, bodyAssets, avatar, avatarBox, name, online, level } = info;
    return {
      head: { profileId: id, bodyAssets, avatar, avatarBox },
      name,
      online,
      line: [
        '蠱母<#o>{0}<#n>級　<{1}>{2}色<#n>　<{3}>{4}<#n>',
        ...[level, best?.brightHexColor ?? '#c', best?.name ?? ''],
        ...[GameConfig.getColorTemplate(mood?.color ?? 0)?.brightHexColor ?? '#c', mood?.name ?? ''],
      ],
    };
  }
}
