import { homeScreens } from './homeScreens';
import { openingForms } from './openingForms';
import { type Samples, showSamples } from './stage';

declare const require: {
  context(
    folder: string,
    deep: boolean,
    files: RegExp,
  ): { keys(): string[]; (file: string): { default: Samples } };
};

/** Every sample of the app, as "Component/Sample". */
const files = require.context('../../app', true, /\.sample\.tsx$/);
const samples = files.keys().flatMap((file) => {
  const component = file.replace(/^.*\/(.+)\.sample\.tsx$/, '$1');
  return Object.entries(files(file).default).map(([name, sample]) => [`${component}/${name}`, sample]);
});
showSamples({ ...Object.fromEntries(samples), ...openingForms, ...homeScreens });
