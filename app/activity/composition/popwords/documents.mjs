import { allWords, dictionary } from '#workshop';

export default dictionary(allWords());
