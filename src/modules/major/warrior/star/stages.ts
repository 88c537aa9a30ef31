/** The stages of an awakening, by how many are finished. */
export const STAGE_NAMES = ['未覺醒', '人階', '地階', '天階'];
export const HEAVEN_STAGE = 3;

export const sealUrl = (stage: number, reached = true) => `ui/bg/awaken_seal_${stage}_${reached ? 'on' : 'off'}.png`;
