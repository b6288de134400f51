// All that a recipe may use: import { picture, figure, ... } from '#workshop'.

export * from './svg.mjs';
export * from './figures.mjs';
export * from './letters.mjs';
