/*
 * Samples the bones screen as it opens, after the check, and after the photo and dialogue buttons.
 * Each sets the debug flag first, without which the guarded screen would not open.
 */
import { ClientConfig } from '@/conf/ClientConfig';
import type { Samples } from '../../../../test/sample';
import { DebugBoneShowCmd } from '../commands';

const setUp = () => void (ClientConfig.debug = true);

export default {
  forms: { setUp, open: DebugBoneShowCmd },
  check: { setUp, open: DebugBoneShowCmd, taps: ['checkBtn'] },
  hero: { setUp, open: DebugBoneShowCmd, taps: ['warriorPhotoInfoBtn', 1500] },
  talk: { setUp, open: DebugBoneShowCmd, taps: ['talkBtn', 2500] },
} satisfies Samples;
