export type { SoundChannel } from './SoundChannel';
export { sound } from './SoundPlayer';
