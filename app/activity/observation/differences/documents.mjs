// Adds the positions of the things in each scene to the data document.

import { readFileSync } from 'node:fs';
import { layoutOf } from '#workshop';
import * as scenes from './pictures.mjs';

const document = readFileSync(new URL('differences_data.xml', import.meta.url), 'utf8');

export default { 'differences_data.xml': document.replace('</data>', `${layoutOf(scenes)}\n</data>`) };
