const files: Record<string, string> = {
  'Urbanist-Bold': require('#/assets/fonts/Urbanist-Bold.ttf'),
  'Urbanist-SemiBold': require('#/assets/fonts/Urbanist-SemiBold.ttf'),
  'Urbanist-Medium': require('#/assets/fonts/Urbanist-Medium.ttf'),
  'Urbanist-Regular': require('#/assets/fonts/Urbanist-Regular.ttf'),
  'GreatVibes-Regular': require('#/assets/fonts/GreatVibes-Regular.ttf'),
};

/** Makes the app's fonts known to the page. The browser loads a file when the first text needs it. */
export function registerFonts() {
  for (const [name, file] of Object.entries(files))
    document.fonts.add(new FontFace(name, `url("${file}")`, { display: 'swap' }));
}
