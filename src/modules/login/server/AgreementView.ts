import { ClientConfig } from '@/conf/ClientConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import { PageView } from './PageView';

export class AgreementView extends PageView {
  protected override get pages(): string[] {
    const { loginType, agreementImageCount } = ClientConfig;
    return Array.from({ length: agreementImageCount }, (_, i) => AssetsUtil.getAgreementUrl(loginType, i + 1));
  }
}
