/** Null where there is no page, such as in tests. */
const page = typeof document === 'undefined' ? null : document;

/** Sets a CSS variable for all style rules. Undefined restores the designed value. */
export function stylePage(name: `--${string}`, value: string | undefined): void {
  page?.documentElement.style.setProperty(name, value ?? '');
}

/** Sets the colour that the phone shows around the page. */
export function colourAroundPage(colour: string): void {
  page?.querySelector('meta[name="theme-color"]')?.setAttribute('content', colour);
}
