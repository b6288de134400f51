import { at, picture, sunPatch, wall } from '#workshop';

export const MissingBlockAssets = {
    wall: picture(1280, 960, [wall({ tone: '#1c5cab' }), at(690, 130, sunPatch('#b8d8ff'))]),
};
