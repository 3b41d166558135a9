/** On phones the font files are part of the installed app. */
export function registerFonts() {}
