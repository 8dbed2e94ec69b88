/*
 * Runs the game's picture makers over lists of names and checks the SVG text that they return,
 * without rendering it.
 */
import { badgePicture } from './badgePictures';
import { badges } from './catalogue';
import { medalPicture, medalsPicture } from './medalPictures';
import { prizePicture, roomPicture } from './roomPictures';
import { rooms } from './rooms';
import { missionPicture, scenePicture } from './scenePictures';
import { subjects } from './subjects';

const scenes = Object.keys(subjects);
/**
 * Halls and cups are four each and go by a room's place in the list, so a fifth room would look
 * like the first and fail the check for differing pictures.
 */
const roomIds = rooms.slice(0, 4).map(({ id }) => id);

test.each([
  ['badges', badgePicture, badges.map(({ item_id }) => item_id.replaceAll('-', ''))],
  ['medals', medalPicture, ['one', 'another']],
  ['counted medals', medalsPicture, ['medal0', 'medal12', 'medal']],
  ['choices', scenePicture, scenes],
  ['missions', missionPicture, scenes],
  ['rooms', roomPicture, roomIds],
  ['prizes', prizePicture, [...roomIds, 'shirt', 'signedShirt', 'ball', 'scarf', 'dinner']],
])(
  '%s differ, define every fill that they name, need no font and are light enough for a list',
  (_, draw, names) => {
    const pictures = names.map(draw);
    expect(new Set(pictures).size).toBe(names.length);
    for (const picture of pictures) {
      // A fill used as url(#name) has to come with id="name" in the same picture.
      const named = [...picture.matchAll(/url\(#(\w+)\)/g)].map((match) => `id="${match[1]}"`);
      expect(named.filter((id) => !picture.includes(id))).toEqual([]);
      expect(/undefined|NaN|<text/.exec(picture)).toBeNull();
      expect(picture.length).toBeLessThan(20_000);
    }
  },
);
