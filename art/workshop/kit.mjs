// All that a recipe may use: import { picture, figure, ... } from '#workshop'.

export * from './svg.mjs';
export * from './figures.mjs';
export * from './letters.mjs';
export * from './colours.mjs';
export * from './surfaces.mjs';
export * from './landscapes.mjs';
export * from './daylight.mjs';
export * from './outdoors.mjs';
export * from './indoors.mjs';
export * from './lands.mjs';
export * from './fromabove.mjs';
export * from './walls.mjs';
export * from './models.mjs';
export * from './isometric.mjs';
export * from './pieces.mjs';
export * from './animals.mjs';
export * from './vehicles.mjs';
export * from './words.mjs';
