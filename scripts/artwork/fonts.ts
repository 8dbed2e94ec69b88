import { join } from 'node:path';

/** Texts in drawings take the app's own fonts, so that the pictures come out alike on every machine. */
process.env.FONTCONFIG_FILE = join(__dirname, 'fonts.conf');
