export const HEAVEN_STAGE = 3;

export const sealUrl = (stage: number, reached = true) => `ui/bg/awaken_seal_${stage}_${reached ? 'on' : 'off'}.png`;
