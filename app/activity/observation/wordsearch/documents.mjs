// Adds the hidden words to the data document, a list for each initial, and writes their copyright notice.

import { readFileSync } from 'node:fs';
import { dictionary, everydayWords } from '#workshop';

const document = readFileSync(new URL('wordsearch_data.xml', import.meta.url), 'utf8');

const words = everydayWords(),
    lists = [...new Set(words.map(([initial]) => initial))].map(
        initial =>
            `    <words key="${initial.toUpperCase()}">${words.filter(word => word.startsWith(initial)).join(', ')}</words>`,
    );

const noticeFile = 'dictionary-copyright.txt';

export default {
    [noticeFile]: dictionary(words)[noticeFile],
    'wordsearch_data.xml': document.replace(
        '</data>',
        `  <vocabulary>\n${lists.join('\n')}\n  </vocabulary>\n</data>`,
    ),
};
