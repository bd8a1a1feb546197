import { FALLBACK_COVER } from '../../ui/cover';

const GREY =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' width='1' height='1'%3E%3Cpath fill='%23333' d='M0 0h1v1H0z'/%3E%3C/svg%3E";

const OFFLINE = 'Offline';

/**
 * Replaces pictures that fail to load: first by a grey square, then by the fallback cover. This is the only code that
 * changes elements owned by a component. It first gives the component a moment to react itself, and undoes its changes
 * when another picture is set.
 */
export function answerFailedPictures(page: Document): void {
  const fallback = new URL(FALLBACK_COVER, page.baseURI).href;
  page.addEventListener('error', ({ target }) => isPicture(target) && cover(target, fallback), {
    capture: true,
  });
  page.addEventListener('load', ({ target }) => isPicture(target) && uncover(target, fallback), {
    capture: true,
  });
}

const isPicture = (target: EventTarget | null): target is HTMLImageElement =>
  target instanceof HTMLImageElement;

function cover(picture: HTMLImageElement, fallback: string): void {
  const failed = picture.src;
  if (picture.alt !== OFFLINE) picture.dataset.offline = picture.alt;
  picture.alt = OFFLINE;
  picture.src = GREY;
  if (failed === fallback) return;
  setTimeout(() => {
    if (picture.isConnected && picture.src === GREY) picture.src = fallback;
  });
}

function uncover(picture: HTMLImageElement, fallback: string): void {
  const { offline } = picture.dataset;
  if (offline === undefined || picture.src === GREY || picture.src === fallback) return;
  if (picture.alt === OFFLINE) picture.alt = offline;
  delete picture.dataset.offline;
}
