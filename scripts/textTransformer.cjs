const upstream = require('@expo/metro-config/babel-transformer');

/** Scripts that run inside a page of their own: a module that imports one gets its text. */
const isPageScript = (file) => /[\\/]pdfjs-dist[\\/].*\.mjs$/.test(file);

/** Written in plain letters, so that a phone keeps one byte for each. */
const textOf = (script) =>
  script.replace(/[^\0-\x7f]/g, (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`);

module.exports = {
  ...upstream,
  transform: (file) =>
    upstream.transform(
      isPageScript(file.filename)
        ? { ...file, src: `module.exports = ${JSON.stringify(textOf(file.src))};` }
        : file,
    ),
};
