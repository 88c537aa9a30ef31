export { type Picture, Texture, TextureSource } from './Texture';
