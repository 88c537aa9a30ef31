/*
 * Adds the skip button to the flight's view, in its type alone.
 */
import type { Named } from '@/component/layout';
import type { skipButton } from '../preLoginPage';
import { AirWarView } from './AirWarView';

export interface PreAirWarView extends Named<ReturnType<typeof skipButton>> {}

export class PreAirWarView extends AirWarView {}
