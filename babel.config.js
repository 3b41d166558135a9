module.exports = (api) => {
  // A module runs when something of it is used: the bundler's `inlineRequires` leaves out default imports. Unit tests load
  // at once what they import, since some of it registers itself.
  const options = api.env('test') ? {} : { lazyImports: () => true, disableImportExportTransform: false };
  return { presets: [['babel-preset-expo', options]] };
};
