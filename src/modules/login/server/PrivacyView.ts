import { ClientConfig } from '@/conf/ClientConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import { PageView } from './PageView';

export class PrivacyView extends PageView {
  protected override get pages(): string[] {
    const { loginType, privacyImageCount } = ClientConfig;
    return Array.from({ length: privacyImageCount }, (_, i) => AssetsUtil.getPrivacyUrl(loginType, i + 1));
  }
}
