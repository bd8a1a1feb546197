import { type Price, toPay } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import type { Project } from '../../../core/record/project';
import { sentence } from '../../../i18n/sentence';
import { projectWith } from '../../../music/catalog/find';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Cover } from '../../../ui/cover';
import { MainButton } from '../../../ui/main-button';
import { AGAIN, ce3CreateRemaster, cvtCreateAnniversaryEdition, tracksToMaster } from './again';
import { extendAlbum, extensionPrice } from './extended';
import type { OfferKind } from './offers';

export const priceOf = (kind: OfferKind): Price =>
  kind === 'deluxe' || kind === 'reissue' ? extensionPrice(kind) : AGAIN[kind].price;

interface Tool {
  title: string;
  text: (album: Project) => string;
  button: string;
  make: (id: number) => unknown;
}

const mastered = (album: Project): string => {
  const tracks = tracksToMaster(album).length;
  return tracks === 1 ? 'its track' : sentence`its ${tracks} tracks`;
};

const TOOLS: Record<OfferKind, Tool> = {
  deluxe: {
    title: 'Create Deluxe Edition',
    text: () =>
      'Create an unreleased deluxe project linked to the original album, ready for new bonus tracks.',
    button: 'CREATE DELUXE',
    make: (id) => extendAlbum('deluxe', id),
  },
  reissue: {
    title: 'Create Reissue',
    text: () => 'Re-release the album with one or two new tracks and a fresh single rollout.',
    button: 'CREATE REISSUE',
    make: (id) => extendAlbum('reissue', id),
  },
  remaster: {
    title: 'Create Remaster',
    text: (album) =>
      sentence`Clean up the old tapes and release a better-sounding edition with ${mastered(album)} right away.`,
    button: 'CREATE REMASTER',
    make: ce3CreateRemaster,
  },
  anniversary: {
    title: 'Create Anniversary Edition',
    text: (album) =>
      sentence`Celebrate a classic. You'll release a new edition with ${mastered(album)} right away, and people will go back to the original's biggest song.`,
    button: 'CREATE ANNIVERSARY EDITION',
    make: cvtCreateAnniversaryEdition,
  },
};

export const openEditionTool = (kind: OfferKind, id: number): void =>
  openSheet(TOOLS[kind].title, EditionTool, { kind, id });

function EditionTool({ kind, id }: { kind: OfferKind; id: number }) {
  const album = projectWith(id);
  if (!album) return null;
  const { text, button, make } = TOOLS[kind];
  const price = priceOf(kind);
  const create = () => {
    make(id);
    closeBottomSheet();
  };
  return (
    <div class="rests-first text-center">
      <Cover src={album.coverArt} size={148} class="mx-auto" />
      <p class="label mt-4">Original album</p>
      <p dir="auto" class="title mt-1 text-balance">
        {album.title || 'Untitled'}
      </p>
      <p class="mx-auto mt-2.5 max-w-[300px] text-balance text-ink-2">{text(album)}</p>
      <dl class="mt-4 mb-3 grid gap-2 rounded-tile bg-riser px-3.5 py-3">
        <div class="flex items-baseline justify-between">
          <dt class="small">Setup cost</dt>
          <dd class="figure text-[17px]">${formatCompact(price.cash ?? 0)}</dd>
        </div>
      </dl>
      <MainButton price={toPay(price)} onClick={create}>
        {button}
      </MainButton>
    </div>
  );
}
