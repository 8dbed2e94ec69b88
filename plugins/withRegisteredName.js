const { withAppDelegate, withMainActivity } = require('expo/config-plugins');
const { name } = require('../src/app/appName.json');

/** Puts `name` where newly generated native projects expect a root component called "main". */
function replaceMain(contents, before, file) {
  if (contents.includes(`${before}"${name}"`)) return contents;
  const found = `${before}"main"`;
  if (!contents.includes(found)) {
    throw new Error(`${file} no longer names the root component as ${found}`);
  }
  return contents.replace(found, `${before}"${name}"`);
}

module.exports = function withRegisteredName(config) {
  const android = withMainActivity(config, (project) => {
    const { modResults } = project;
    modResults.contents = replaceMain(
      modResults.contents,
      'getMainComponentName(): String = ',
      'MainActivity',
    );
    return project;
  });
  return withAppDelegate(android, (project) => {
    const { modResults } = project;
    modResults.contents = replaceMain(modResults.contents, 'withModuleName: ', 'AppDelegate');
    return project;
  });
};
