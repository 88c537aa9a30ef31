export type { FigureAction, FigureFile, FigureKey, FigurePart } from './clip/FigureFile';
export { Dispatcher } from './event/Dispatcher';
export { EventNode } from './event/EventNode';
export { reportFault, setFaultSink } from './event/fault';
export { type Callback, type Fn, Handler, runCallback } from './event/Handler';
export type { AtlasFile, AtlasFrame } from './loader/AtlasFile';
export { type Picture, Texture, TextureSource } from './texture/Texture';
export { Clock, clock, type Owner, TICK_MS } from './time/Clock';
