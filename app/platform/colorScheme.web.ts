/** The look of what the browser draws for the page: scroll bars, menus, pickers. */
export const setColorScheme = (scheme: 'light' | 'dark') => {
  document.documentElement.style.colorScheme = scheme;
};
