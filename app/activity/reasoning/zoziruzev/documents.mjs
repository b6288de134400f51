// Adds the positions of the things in each painting to the data document.

import { readFileSync } from 'node:fs';
import { layoutOf } from '#workshop';
import * as scenes from './pictures.mjs';

const document = readFileSync(new URL('zoziruzev_data.xml', import.meta.url), 'utf8');

export default { 'zoziruzev_data.xml': document.replace('</data>', `${layoutOf(scenes)}\n</data>`) };
