/*
 * Opens the popups of the platform gifts, the official account and the game club by feature id.
 * Their commands take no argument, so the feature is dropped.
 */
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import {
  AlipayAddHomeInfoCmd,
  DySideBarCmd,
  GameClubSignCmd,
  HwCollectCmd,
  WeChatCmd,
  WxCollectCmd,
} from '../commands';

export const features: FeatureTable = {
  5025: () => AlipayAddHomeInfoCmd.start(),
  5026: () => DySideBarCmd.start(),
  5027: () => HwCollectCmd.start(),
  5028: () => WxCollectCmd.start(),
  5029: () => WeChatCmd.start(),
  31013: () => GameClubSignCmd.start(),
};
