/** Rules also run where there is no page: in tests, and while a career is generated. */
const page = typeof document === 'undefined' ? null : document;

/** A value that all style rules can use, such as `--name`; without one they do as designed. */
export function stylePage(name: `--${string}`, value: string | undefined): void {
  page?.documentElement.style.setProperty(name, value ?? '');
}

/** The colour that the phone shows around the page. */
export function colourAroundPage(colour: string): void {
  page?.querySelector('meta[name="theme-color"]')?.setAttribute('content', colour);
}
