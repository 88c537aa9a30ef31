import { SDKManager } from '@/utils/SDKManager';
import type { MergeActivityCmd } from '../commands';
import { CommonActivityViewMediator } from '../shared/CommonActivityViewMediator';
import type { MergeActivityView } from './MergeActivityView';

export class MergeActivityViewMediator extends CommonActivityViewMediator<MergeActivityView, MergeActivityCmd> {
  override hideRes = true;

  override onRegister(): void {
    SDKManager.trackSdkActivity();
    super.onRegister();
  }
}
