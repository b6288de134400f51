// Makes main/policy.xml, the catalogue of all activities, from catalogue.mjs and the activities' data
// documents. If these have faults, lists them and fails.
//
//     node app/activity/policy.mjs ASSETS

import * as fs from 'node:fs';
import * as path from 'node:path';
import { createHash } from 'node:crypto';
import { fileURLToPath } from 'node:url';
import { ACTIVITIES, SAVED_NAMES, LAST_IN_FIT_TEST, CATCHPHRASES, PROTOTYPES, TEXTS } from './catalogue.mjs';

const SOURCE_FOLDER = fileURLToPath(new URL('.', import.meta.url));
const DAY_COUNT = 31;
const GAMES_PER_DAY = 5;
const SOUNDS = ['select', 'correct', 'wrong', 'success', 'fail', 'shuffle'].map(type => `sound_${type}`);

const faults = [];

const ENTITIES = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'" };
const unescaped = text => text.replace(/&(\w+);/g, (entity, name) => ENTITIES[name] ?? entity);

// Returns the elements of that name in a data document as objects of their attributes and their `content`.
const readElements = (xml, name) =>
    [...xml.matchAll(new RegExp(`<${name}(\\s[^>]*?)?(?:/>|>(.*?)</${name}>)`, 'gs'))].map(
        ([, attributes = '', content = '']) => ({
            ...Object.fromEntries(
                [...attributes.matchAll(/([\w-]+)\s*=\s*(["'])(.*?)\2/gs)].map(([, key, , value]) => [
                    key,
                    unescaped(value),
                ]),
            ),
            content,
        }),
    );

function readActivity({ no, category, name, folder }, assets) {
    const className = `${folder.replace('/', '.')}.${name}`;
    const activityAssets = path.join(assets, folder);
    const dataFile = path.join(activityAssets, `${name.toLowerCase()}_data.xml`);
    const complain = fault => faults.push(`${folder}: ${fault}`);
    const source = path.join(SOURCE_FOLDER, folder, `${name}.cpp`);
    if (!fs.existsSync(source)) return complain(`there is no ${name}.cpp.`);
    if (!fs.readFileSync(source, 'utf8').includes(`"${className}"`))
        complain(`${name}.cpp doesn't register "${className}".`);
    const isPrototype = PROTOTYPES.includes(name); // needs no how-to-play
    if (!fs.existsSync(path.join(activityAssets, `${name}Assets.xml`)))
        complain(`there is no atlas ${name}Assets.`);
    if (!fs.existsSync(dataFile)) return complain(`there is no ${path.basename(dataFile)}.`);

    const xml = fs.readFileSync(dataFile, 'utf8').replace(/<!--.*?-->/gs, '');
    const [about = {}] = readElements(xml, 'activity');
    const fullscore = Number(readElements(xml, 'fullscore')[0]?.content);
    if (!about.nickname) complain('its data document has no nickname.');
    if (about.gamename?.replace(/\s/g, '') !== (SAVED_NAMES[name] ?? name))
        complain(`its gamename must give the key ${SAVED_NAMES[name] ?? name}.`);
    if (ACTIVITIES[no - 1]?.name !== name) complain(`the catalogue gives it the number ${no} out of turn.`);
    if (about.category !== (category === 'space' ? 'space perception' : category))
        complain(`its data document says the category "${about.category}".`);
    if (!(Number.isInteger(fullscore) && fullscore > 0))
        complain('its full score is no positive whole number.');
    const instructions = readElements(xml, 'instruction').filter(({ language }) => language === 'en-US');
    if (!isPrototype && !instructions.some(({ content }) => content.includes('<message')))
        complain('its how-to-play has no messages in "en-US".');
    const sounds = readElements(xml, 'sound');
    for (const type of SOUNDS)
        if (!sounds.some(sound => sound.type === type)) complain(`nothing is bound to ${type}.`);
    for (const { id, exclusive } of sounds)
        if (
            !fs.existsSync(
                path.join(exclusive === undefined ? path.join(assets, 'sound') : activityAssets, `${id}.wav`),
            )
        )
            complain(`there is no sound ${id}.`);

    const locales = readElements(about.content ?? '', 'locale').map(({ language, nickname }) => ({
        language,
        nickname,
    }));
    const data = `asset=${name}Assets&data=${name.toLowerCase()}_data`;
    const key = SAVED_NAMES[name];
    return { no, category, name: about.nickname, className, ...(key && { key }), fullscore, data, locales };
}

// Chooses five games for each day, of different categories if there are enough. Games chosen least often so
// far come first, and among these the ones chosen longest ago.
function curriculumOf(activities) {
    const history = new Map(activities.map(({ no }) => [no, { times: 0, day: -1 }]));
    return Array.from({ length: DAY_COUNT }, (_, day) => {
        const today = [];
        while (today.length < GAMES_PER_DAY && activities.length) {
            const sortKey = ({ no, category }) => [
                today.filter(other => other.no === no).length,
                today.filter(other => other.category === category).length,
                history.get(no).times,
                history.get(no).day,
                no,
            ];
            const [next] = activities
                .map(activity => ({ activity, sortKey: sortKey(activity) }))
                .sort(
                    (a, b) =>
                        a.sortKey.map((part, i) => part - b.sortKey[i]).find(difference => difference) ?? 0,
                );
            today.push(next.activity);
            history.set(next.activity.no, { times: history.get(next.activity.no).times + 1, day });
        }
        return today.map(({ no }) => no);
    });
}

const escaped = text => String(text).replace(/[&<>"]/g, found => `&#${found.charCodeAt(0)};`);
const element = (name, attributes, content = '') =>
    `<${name}` +
    Object.entries(attributes)
        .map(([key, value]) => ` ${key}="${escaped(value)}"`)
        .join('') +
    (content ? `>${content}</${name}>` : '/>');
const lines = parts => (parts.length ? `\n${parts.join('\n')}\n` : '');

// Returns the element with a screen's texts, their translations and the screen's messages.
function textsOf(name, { locales = {}, messages = [], ...texts }) {
    const translations = Object.entries(locales).map(([language, translated]) =>
        element('locale', { language, ...translated }),
    );
    const messageElements = messages.map(({ captions, ...attributes }) =>
        element(
            'message',
            attributes,
            captions.map(caption => element('caption', {}, escaped(caption))).join(''),
        ),
    );
    return element(name, texts, [...translations, ...messageElements].join(''));
}

function policyOf(activities) {
    const finished = activities.filter(({ className }) => !PROTOTYPES.includes(className.split('.').pop()));
    const fitTest = finished.filter(({ no }) => no <= LAST_IN_FIT_TEST);
    const content = lines([
        element('ui', {}, lines(Object.entries(TEXTS).map(([name, texts]) => textsOf(name, texts)))),
        element(
            'source',
            {},
            lines(
                activities.map(({ category, locales, ...attributes }) =>
                    element(
                        'activity',
                        attributes,
                        locales.map(locale => element('locale', locale)).join(''),
                    ),
                ),
            ),
        ),
        element(
            'curriculum',
            { days: DAY_COUNT },
            lines(curriculumOf(finished).map(day => element('day', {}, day.join(',')))),
        ),
        element('calendar', {}),
        element('badges', {}),
        element('fittest', {}, lines(fitTest.map(({ no, data }) => element('activity', { no, data })))),
        element('guide', {}, lines(CATCHPHRASES.map(text => element('catchphrase', {}, escaped(text))))),
        element('allgames', {}, activities.map(({ no }) => no).join(',')),
    ]);
    // When the version changes, the app chooses the games for the rest of the player's month again.
    const version = createHash('sha256').update(content).digest('hex').slice(0, 12);
    return `<?xml version="1.0" encoding="utf-8"?>\n${element('data', { version }, content)}\n`;
}

const [assets] = process.argv.slice(2);
const activities = ACTIVITIES.map(activity => readActivity(activity, assets)).filter(Boolean);
if (faults.length) {
    console.error(faults.join('\n'));
    process.exit(1);
}
const file = path.join(assets, 'main', 'policy.xml');
const policy = policyOf(activities);
if (!fs.existsSync(file) || fs.readFileSync(file, 'utf8') !== policy) fs.writeFileSync(file, policy);
