import { dictionary, everydayWords } from '#workshop';

export default dictionary(everydayWords());
