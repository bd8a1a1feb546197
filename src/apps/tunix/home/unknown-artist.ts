import { initials } from '../../../ui/initials';

/** A portrait for artists without a picture: a head in the dark, with their initials. */
export const unknownArtist = (name: string): string =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200"><path fill="#1b181f" d="M0 0h200v200H0z"/><g fill="#4b4453"><circle cx="100" cy="74" r="38"/><path d="M22 200c0-50 34-74 78-74s78 24 78 74z"/></g><text x="100" y="188" text-anchor="middle" font-family="Arial" font-weight="800" font-size="40" fill="#f8f3ea">${initials(name)}</text></svg>`,
  )}`;
