// All that a recipe may use: import { picture, figure, ... } from '#workshop'.

export * from './svg.mjs';
export * from './figures.mjs';
export * from './letters.mjs';
export * from './colours.mjs';
export * from './surfaces.mjs';
export * from './models.mjs';
export * from './isometric.mjs';
export * from './pieces.mjs';
export * from './furnishings.mjs';
export * from './animals.mjs';
export * from './fish.mjs';
export * from './vehicles.mjs';
export * from './variants.mjs';
export * from './words.mjs';
export * from './places/daylight.mjs';
export * from './places/woods.mjs';
export * from './places/stars.mjs';
export * from './places/horizons.mjs';
export * from './places/water.mjs';
export * from './places/fromabove.mjs';
export * from './places/indoors.mjs';
export * from './places/walls.mjs';
export * from './roads.mjs';
export * from './cliffs.mjs';
