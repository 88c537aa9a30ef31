import { AbstractFullTabPopupMediator } from '@/component';
import type { Command } from '@/core/mvc';
import type { Feature } from '@/model/meta/feature/Feature';
import type { CareerFrameView } from './CareerFrameView';

/** Drives the frame of a career. */
export class CareerFrameViewMediator<
  V extends CareerFrameView,
  K extends Command<Feature | undefined>,
> extends AbstractFullTabPopupMediator<V, K> {}
